/*
 * Maps a list of buttons to pressables that share one row equally. Each button's look follows from
 * its data: a handler makes it active, a price switches it to two lines, and its place in the list
 * decides which corners are round. No state is kept, so the host changes a button by passing a new
 * list.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'

/**
 * Leaving out `price` gives one line in the pill's `size`. Any other value, 0 included, puts "￥0"
 * or the like above a smaller title, and `size` then has no effect.
 */
export interface JoinedButton {
  title: string
  /** Stands above the title. */
  price?: Id
  /** The theme's colour, or grey where there is nothing to do. */
  ground?: string
  ink?: string
  /**
   * Without it the button is disabled and turns grey, unless `ground` sets another colour.
   */
  onPress?(): void
}

interface Props {
  buttons: JoinedButton[]
  /** Of a title, in design units. */
  size?: number
  /** Gives the pill its width and height. */
  style: StyleProp<ViewStyle>
}

/** A pill that is cut into equal buttons, one or two as a rule. */
export const JoinedButtons = ({ buttons, size = 30, style }: Props) => (
  <View style={[styles.pill, style]}>
    {buttons.map(({ title, price, ground, ink = color.white, onPress }, place) => (
      <Pressable
        key={place}
        role="button"
        disabled={!onPress}
        hitSlop={TALLER}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: ground ?? (onPress ? color.themeColor : color.btnBorderColor) },
          place === 0 && styles.first,
          place === buttons.length - 1 && styles.last,
          pressed && styles.pressed,
        ]}
        onPress={() => onPress?.()}
      >
        {price !== undefined && (
          <Text numberOfLines={1} style={[styles.price, { color: ink }]}>
            ￥{price}
          </Text>
        )}
        <Text
          numberOfLines={1}
          style={[price === undefined ? [styles.title, { fontSize: ST(size) }] : styles.underPrice, { color: ink }]}
        >
          {title}
        </Text>
      </Pressable>
    ))}
  </View>
)

/**
 * Reaches only up and down, since sideways the reach would overlap the neighbouring button.
 */
const TALLER = { top: SH(14), bottom: SH(14) }
/**
 * Rounds the outer corners only. A single button is both first and last, so it gets all four; of
 * two, each gets its outer side.
 */
const ROUND = SH(40)

const styles = StyleSheet.create({
  pill: { flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: SW(6) },
  first: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
  last: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
  pressed: { opacity: 0.6 },
  title: { fontWeight: '700' },
  price: { fontSize: ST(26), lineHeight: ST(32), fontWeight: '700' },
  underPrice: { fontSize: ST(20), lineHeight: ST(28) },
})
