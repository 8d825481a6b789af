import { StyleSheet, View } from 'react-native'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { within, type Id } from '@/utils/values'

/** Takes the room that is left in its row. `percent` may come with its sign, and may pass 100. */
export function ProgressBar({ percent }: { percent?: Id }) {
  const filled = within(0, parseFloat(String(percent)) || 0, 100)
  return (
    <View style={styles.bar}>
      <View style={[styles.filled, { width: `${filled}%` }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flex: 1, height: SW(22), borderRadius: SW(11), overflow: 'hidden', backgroundColor: color.progress_first },
  filled: { height: '100%', borderRadius: SW(11), backgroundColor: color.progress_two },
})
