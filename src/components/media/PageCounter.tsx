import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

/** "2 / 5" over a carousel's pictures, where its style puts it. */
export const PageCounter = ({ index, count, style }: { index: number; count: number; style: StyleProp<ViewStyle> }) => (
  <View style={[styles.label, style]}>
    <Text style={[look.hint, styles.text]}>{`${index + 1} / ${count}`}</Text>
  </View>
)

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    paddingHorizontal: SW(20),
    paddingVertical: SW(6),
    borderRadius: SW(30),
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
    pointerEvents: 'none',
  },
  text: { color: color.white },
})
