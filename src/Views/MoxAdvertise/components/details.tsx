// What the pages of jobs, companies and talents are made of.
import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Paragraph } from '../../../components/basics/Placeholders'
import { Section } from '../../../components/basics/Section'
import { Text } from '../../../components/basics/Text'
import { Tag } from '../../../components/cards/listing'
import { color, look } from '../../../styles'
import { ST, SW } from '../../../utils/ScreenUtils'
import { listOf } from '../../../utils/values'

interface Heading {
  title?: string
  /** After the title, as "(选填)". */
  hint?: string
}

export const DetailSectionTitle = ({ title, hint }: Heading) => (
  <View style={styles.heading}>
    <View style={styles.tab} />
    <Text role="heading" style={look.heading}>
      {title}
      {!!hint && <Text style={styles.hint}> {hint}</Text>}
    </Text>
    <View style={styles.rule} />
  </View>
)

/** A part of such a page, under its heading. */
export const DetailPart = ({ ref, children, ...heading }: Heading & { ref?: Ref<View>; children?: ReactNode }) => (
  <View ref={ref} style={styles.part}>
    {!!heading.title && <DetailSectionTitle {...heading} />}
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

/** Benefits, each a word or two. */
export const Benefits = ({ texts }: { texts?: string[] }) => (
  <View style={styles.benefits}>
    {listOf(texts).map((text, i) => (
      <Tag key={i} style={styles.benefit}>
        {text}
      </Tag>
    ))}
  </View>
)

/** The cards of further jobs, at the end of such a page. */
export const FurtherJobs = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.further}>
    <Section title={title}>
      <View style={styles.cards}>{children}</View>
    </Section>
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
  heading: { flexDirection: 'row', alignItems: 'center', gap: SW(22), paddingRight: SW(30) },
  tab: {
    width: SW(12),
    height: ST(34),
    borderTopRightRadius: SW(8),
    borderBottomRightRadius: SW(8),
    backgroundColor: color.themeColor,
  },
  hint: { ...look.hint, fontWeight: '400' },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: color.borderGray },
  part: { gap: SW(20), paddingTop: SW(32) },
  content: { gap: SW(16), paddingHorizontal: SW(30) },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', paddingRight: SW(16) },
  fact: { ...look.body, lineHeight: ST(48) },
  label: { color: color.textGrayColorTwo },
  further: { marginTop: SW(36) },
  cards: { paddingHorizontal: SW(6) }, // with the cards' own padding these are the page's margins
  skeleton: { gap: SW(60), padding: SW(30) },
  benefits: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(16) },
  benefit: { maxWidth: '100%', paddingHorizontal: SW(20), fontSize: ST(24), lineHeight: ST(48) },
})
