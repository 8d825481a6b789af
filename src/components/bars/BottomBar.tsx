/*
 * Draws a row of tabs from `items` and marks the one whose `id` equals `activeIndex`. It keeps no
 * state: a press hands the item to the owner, and the mark moves only when a new `activeIndex`
 * comes back.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from '@/platform/Image'
import { Pressable } from '@/platform/Pressable'
import type { MenuItem } from '@/store/menus'
import { color, CommonStyles } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  /**
   * The ids must differ, since they serve as React keys and decide the mark.
   */
  items: MenuItem[]
  /** The `id` of the item to mark; -1 marks none. */
  activeIndex: number
  /** Of the marked item's word. */
  tint?: string
  /**
   * Called for the marked item too, so the owner decides what a second press does.
   */
  onPress(item: MenuItem): void
}

/** The main pages of the app or of a line, at the foot of the screen. */
export const BottomBar = ({ items, activeIndex, tint = color.themeColor, onPress }: Props) => (
  <View role="tablist" style={styles.bar}>
    {items.map((item) => {
      const isActive = item.id === activeIndex
      // An item without a title shows its picture alone, and screen readers are given "发布" in its
      // place.
      const { title, icon, iconSelect, iconSize } = item
      return (
        <Pressable
          key={item.id}
          role="tab"
          aria-selected={isActive}
          aria-label={title || '发布'}
          style={[styles.item, item.iconPosition === 'top' && styles.raised]}
          onPress={() => onPress(item)}
        >
          <Image
            uri={isActive ? iconSelect : icon}
            resizeMode="contain"
            style={{ width: iconSize, height: iconSize }}
          />
          {!!title && (
            <Text style={[CommonStyles.elevenTeenFont, isActive && [styles.active, { color: tint }]]}>{title}</Text>
          )}
        </Pressable>
      )
    })}
  </View>
)

/**
 * `raised` lets an item stick out above the bar: it is 98 + 43 high, and the negative margin of 43
 * takes that much back, so it still fills 98 within the row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: SH(98),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SH(6) },
  raised: { justifyContent: 'flex-end', height: SH(98 + 43), marginTop: -SH(43), paddingBottom: SH(14), gap: SH(10) },
  active: { fontWeight: '700' },
})
