import { Children, type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SW } from '@/utils/ScreenUtils'
import { AfterPaint } from './AfterPaint'

/** Cards or pictures side by side, beyond the page's margins out to the screen's edges. */
export function Strip({ children }: { children: ReactNode }) {
  const cards = Children.toArray(children)
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {cards.slice(0, IN_VIEW)}
      {cards.length > IN_VIEW && <AfterPaint>{cards.slice(IN_VIEW)}</AfterPaint>}
    </ScrollView>
  )
}

/** So many fill the screen. The others come once it is drawn. */
const IN_VIEW = 6
const MARGIN = SW(30) // the page's
const styles = StyleSheet.create({
  strip: { marginHorizontal: -MARGIN },
  content: { gap: SW(20), paddingHorizontal: MARGIN },
})
