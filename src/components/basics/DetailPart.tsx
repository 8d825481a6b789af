import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { Paragraph } from './Placeholders'
import { SectionTitle } from './SectionTitle'
import { Text } from './Text'

interface Props {
  ref?: Ref<View>
  title?: string
  /** After the title, as "(选填)". */
  hint?: string
  /** Leads to more of it. */
  onMore?(): void
  children?: ReactNode
}

/** A part of a detail, under its heading. */
export const DetailPart = ({ ref, title, hint, onMore, children }: Props) => (
  <View ref={ref} style={title ? styles.titled : styles.part}>
    {!!title && <SectionTitle leftTitle={title} hint={hint} rightTitle="更多" jumpMore={onMore} />}
    <View style={styles.content}>{children}</View>
  </View>
)

/** A label and what is to be said there, as ["学历：", "大专"]. */
export type Fact = [label: string, value: unknown]

const isThere = (value: unknown) => ![undefined, null, false, ''].includes(value as string)

/** What isn't known is left out. In two columns each has one line. */
export const Facts = ({ facts, inColumns }: { facts: Fact[]; inColumns?: boolean }) => (
  <View style={inColumns && styles.columns}>
    {facts
      .filter(([, value]) => isThere(value))
      .map(([label, value]) => (
        <Text key={label} numberOfLines={inColumns ? 1 : undefined} style={[styles.fact, inColumns && styles.cell]}>
          <Text style={styles.label}>{label}</Text>
          {String(value)}
        </Text>
      ))}
  </View>
)

export const DetailSkeleton = () => (
  <View style={styles.skeleton}>
    <Paragraph widths={[60, 30, 80]} />
    <Paragraph widths={[30, 100]} />
    <Paragraph widths={[30, 100, 100, 100, 40]} />
  </View>
)

const styles = StyleSheet.create({
  titled: { paddingTop: SW(8) },
  part: { paddingTop: SW(32) },
  content: { gap: SW(16), paddingHorizontal: SW(30) },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', paddingRight: SW(16) },
  fact: { ...look.body, lineHeight: ST(48) },
  label: { color: color.textGrayColorTwo },
  skeleton: { gap: SW(60), padding: SW(30) },
})
