import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { OutlinedPill } from '../buttons/small'
import { SectionTitle } from './SectionTitle'

interface Props {
  title?: string
  /** After the title, in smaller letters. */
  hint?: string
  /** A link beside the title. */
  more?: string
  onMore?(): void
  children?: ReactNode
}

/** A block of a detail, which a band sets off from what is above it. */
export const Section = ({ title, hint, more, onMore, children }: Props) => (
  <View style={styles.section}>
    {!!title && <SectionTitle leftTitle={title} hint={hint} rightTitle={more} jumpMore={more ? onMore : undefined} />}
    {children}
  </View>
)

export const SectionButton = (button: { title: string; onPress(): void }) => (
  <View style={styles.more}>
    <OutlinedPill {...button} tint={color.textGrayColorFirst} />
  </View>
)

const styles = StyleSheet.create({
  section: { borderTopWidth: SH(12), borderColor: color.inputBackground },
  more: { alignItems: 'center', paddingVertical: SW(28) },
})
