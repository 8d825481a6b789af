/*
 * Draws a number in a red pill, and nothing at all for zero or less.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { color, look } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'

export const UnreadPill = ({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) =>
  count > 0 && (
    <View style={[styles.pill, style]}>
      <Text style={[look.time, styles.count]}>{count}</Text>
    </View>
  )

/**
 * The radius is half the height, so a short number sits in a circle. Padding takes 18 of the 34,
 * and digits wider than the other 16 stretch it.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: SW(34),
    height: SW(34),
    paddingHorizontal: SW(9),
    borderRadius: SW(17),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.littleRed,
  },
  count: { color: color.white },
})
