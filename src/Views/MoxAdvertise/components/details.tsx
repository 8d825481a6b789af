// What the pages of jobs, companies and talents have beside a `DetailPart`.
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Section } from '../../../components/basics/Section'
import { Tag } from '../../../components/cards/listing'
import { ST, SW } from '../../../utils/ScreenUtils'
import { listOf } from '../../../utils/values'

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

const styles = StyleSheet.create({
  further: { marginTop: SW(36) },
  cards: { paddingHorizontal: SW(6) }, // with the cards' own padding these are the page's margins
  benefits: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(16) },
  benefit: { maxWidth: '100%', paddingHorizontal: SW(20), fontSize: ST(24), lineHeight: ST(48) },
})
