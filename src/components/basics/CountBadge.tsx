import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { color, CommonStyles } from '@/styles'
import { lineOf, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from './Text'

/** How much waits for the user, unless it is nothing. Its owner places it. */
export const CountBadge = ({ count, style }: { count?: Id; style?: StyleProp<TextStyle> }) =>
  Number(count) > 0 && (
    <Text numberOfLines={1} style={[CommonStyles.TextTenFontI, styles.badge, style]}>
      {count}
    </Text>
  )

const HEIGHT = SW(32)

const styles = StyleSheet.create({
  badge: {
    minWidth: HEIGHT,
    height: HEIGHT,
    paddingHorizontal: SW(8),
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: color.littleRed,
    lineHeight: lineOf(HEIGHT),
    textAlign: 'center',
  },
})
