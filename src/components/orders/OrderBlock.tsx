import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

/** A white card of an order's page. The page keeps the cards apart. */
export const OrderBlock = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.block}>
    {!!title && (
      <Text role="heading" style={[look.heading, styles.title]}>
        {title}
      </Text>
    )}
    {children}
  </View>
)

interface RowProps {
  label: string
  value?: ReactNode
  /** Of both, where they stand out. */
  ink?: string
  children?: ReactNode
}

/** A label at the left; at the right its value, or what `children` draw. */
export const BlockRow = ({ label, value, ink, children }: RowProps) => (
  <View style={styles.row}>
    <Text style={[look.secondary, styles.label, !children && styles.first, !!ink && { color: ink }]}>{label}</Text>
    <Text selectable style={[look.body, styles.value, !!ink && { color: ink }]}>
      {value}
    </Text>
    {children}
  </View>
)

/** Of the words in a `BlockRow`. */
export const rowText = { fontSize: ST(26), lineHeight: ST(40) }

const styles = StyleSheet.create({
  block: { marginHorizontal: SW(30), padding: SW(24), borderRadius: SW(16), backgroundColor: color.white },
  title: { marginBottom: SW(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(16), paddingVertical: SW(10) },
  label: { ...rowText, flexShrink: 0 },
  /** Beside the first line of a long value. */
  first: { alignSelf: 'flex-start' },
  /** A short one stands at the right, the lines of a long one begin below each other. */
  value: { ...rowText, flexShrink: 1, marginLeft: 'auto' },
})
