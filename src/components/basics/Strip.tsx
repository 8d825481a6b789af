import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SW } from '../../utils/ScreenUtils'

/** Cards or pictures side by side, beyond the page's margins out to the screen's edges. */
export const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.content}
  >
    {children}
  </ScrollView>
)

const MARGIN = SW(30) // the page's
const styles = StyleSheet.create({
  strip: { marginHorizontal: -MARGIN },
  content: { gap: SW(20), paddingHorizontal: MARGIN },
})
