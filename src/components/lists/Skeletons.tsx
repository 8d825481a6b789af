import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { screenH } from '@/utils/ScreenUtils'

/** Fills the page with the shape of rows, as often as that takes. */
export function Skeletons({ children }: { children: ReactNode }) {
  const [more, setMore] = useState(0)
  return (
    <View style={styles.rest}>
      <View style={styles.rows}>
        <View onLayout={({ nativeEvent: { layout } }) => setMore(layout.height && Math.floor(screenH / layout.height))}>
          {children}
        </View>
        {Array.from({ length: more }, (_, i) => (
          <View key={i}>{children}</View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // Never less than a page: a list that begins anew below its header stays where it was scrolled to.
  rest: { flexGrow: 1, minHeight: screenH, overflow: 'hidden' },
  rows: { position: 'absolute', width: '100%' },
})
