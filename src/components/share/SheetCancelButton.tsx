/*
 * Draws a cancel button that calls `cancelBtn` without the press event, so a callback with
 * optional parameters is not handed one by mistake. It dims while pressed and reacts SH(10) beyond
 * its edges.
 */
import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

/** The outlined pill at the foot of a bottom sheet. */
export const SheetCancelButton = ({ title, cancelBtn }: { title: string; cancelBtn(): void }) => (
  <Pressable
    role="button"
    hitSlop={SH(10)}
    style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    onPress={() => cancelBtn()}
  >
    <Text numberOfLines={1} style={look.link}>
      {title}
    </Text>
  </Pressable>
)

/**
 * The radius equals the height, which rounds both ends fully.
 */
const styles = StyleSheet.create({
  pill: {
    width: SW(320),
    height: SH(72),
    marginTop: SW(40),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: SH(72),
    borderColor: color.themeColor,
  },
  pressed: { opacity: 0.6 },
})
