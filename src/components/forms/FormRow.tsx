import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { FieldArea } from './FieldArea'
import { TitleWords } from './FormFieldTitle'

interface Props {
  /** A "*" before it marks what the server can't do without. */
  title: string
  /** The value: a text, a `TextField` or another control. */
  children?: ReactNode
  /** What stands at the row's end, such as a `RowLink`. */
  right?: ReactNode
}

/** A line of a form. A press anywhere on it leads into its field or, without one, opens its first picker. */
export const FormRow = ({ title, children, right }: Props) => (
  <FieldArea title={title} style={styles.row}>
    <TitleWords title={title} style={styles.title} />
    <View style={styles.value}>
      {isText(children) ? <Text style={[look.body, styles.text]}>{children}</Text> : children}
    </View>
    {right && <View style={styles.right}>{right}</View>}
  </FieldArea>
)

const isText = (value: ReactNode) => typeof value === 'string' || typeof value === 'number'

const styles = StyleSheet.create({
  row: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: SH(84),
    paddingVertical: SH(12),
  },
  title: { flexShrink: 0, minWidth: SW(190), maxWidth: '60%', paddingRight: SW(16) },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', minWidth: 0 },
  text: { flexShrink: 1 },
  right: { flexDirection: 'row', flexShrink: 0, marginLeft: SW(20) },
})
