import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color } from '@/styles'
import { lineOf, screenW, SH, ST, SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { CountBadge } from '../basics/CountBadge'
import { Text } from '../basics/Text'

interface Props<Key> {
  /** `total_num` counts what waits behind the tab. */
  TopTabList: { type_id: Key; type_name: string; total_num?: Id }[]
  /** The `type_id` of the active tab. */
  activeIndex?: Id
  handleClick(type_id: NoInfer<Key>): void
}

/** Tabs, spread over the width. Where they are wider than that they scroll, and the active one comes into view. */
export function TopTabList<Key extends Id>({ TopTabList, activeIndex, handleClick }: Props<Key>) {
  const row = useRef<ScrollView>(null)
  const middles = useRef<number[]>([])
  const active = TopTabList.findIndex(({ type_id }) => isSame(type_id, activeIndex))
  useEffect(() => showMiddle(row.current, middles.current[active]), [active])

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {TopTabList.map(({ type_id, type_name, total_num }, i) => {
        const isActive = i === active
        return (
          <Pressable
            key={i}
            role="tab"
            aria-selected={isActive}
            style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
            onPress={() => handleClick(type_id)}
            onLayout={({ nativeEvent: { layout } }) => {
              middles.current[i] = layout.x + layout.width / 2
              if (isActive) showMiddle(row.current, middles.current[i])
            }}
          >
            <Text numberOfLines={1} style={[styles.text, isActive && styles.active]}>
              {type_name}
            </Text>
            <View style={[styles.line, !isActive && styles.hidden]} />
            <CountBadge count={total_num} style={styles.count} />
          </Pressable>
        )
      })}
    </ScrollView>
  )
}

/** Tabs that are known by their place, from 0. */
export const tabsOf = (...names: string[]) => names.map((type_name, type_id) => ({ type_id, type_name }))

/** Scrolls a place of the row to the middle of the screen, or as far as the row goes. */
const showMiddle = (row: ScrollView | null, place = 0) => row?.scrollTo({ x: place - screenW / 2 })

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: color.white },
  row: { flexGrow: 1, justifyContent: 'space-around', height: SH(88), paddingHorizontal: SW(14) },
  tab: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  // This space takes presses too. On the tab itself it would shift the count on phones.
  text: { paddingHorizontal: SW(16), fontSize: ST(28), lineHeight: lineOf(SH(48)), color: color.textGrayColorFirst },
  active: { fontWeight: '700', color: color.themeColor },
  line: { width: SW(48), height: SH(4), marginTop: SH(4), borderRadius: SH(4), backgroundColor: color.themeColor },
  hidden: { opacity: 0 },
  // At the upper right of the text, over the space between two tabs.
  count: { position: 'absolute', top: 0, left: '100%', marginLeft: SW(-24) },
})
