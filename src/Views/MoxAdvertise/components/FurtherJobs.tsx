import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Section } from '@/components/basics/Section'
import { SW } from '@/utils/ScreenUtils'

/** The cards of further jobs, at the end of a detail. */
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
})
