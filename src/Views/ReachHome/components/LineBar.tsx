/*
 * Draws the bar of the home services and reports which slot was pressed. It keeps no state: the
 * owner passes the open `slot` in and decides in `onPress` what a press leads to.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Ground, Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/**
 * These numbers are also the keys of the pages in `ReachHomeIndex` and the `type` in its route. A
 * route without a `type` falls back to `home`.
 */
export const Slot = { home: 0, classes: 1, publish: 2, help: 3, mine: 4 }

const SLOTS = [
  { id: Slot.home, title: '首页', picture: 'unhome', active: 'isHome' },
  { id: Slot.classes, title: '分类', picture: 'classfiy', active: 'isclassfy' },
  { id: Slot.publish, title: '', picture: 'publish', active: 'publish' },
  { id: Slot.help, title: '帮忙', picture: 'help', active: 'ishelp' },
  { id: Slot.mine, title: '我的', picture: 'unmy', active: 'ismy' },
]

/** How far the bar reaches over the page, which keeps this much free at its end. */
export const BAR_RISE = SW(50)

export const LineBar = ({ slot, onPress }: { slot: number; onPress(slot: number): void }) => (
  <View role="tablist" style={styles.bar}>
    <Ground picture="/ReachHome/common/Fill.png" />
    {SLOTS.map(({ id, title, picture, active }) => {
      const isActive = id === slot
      // Publishing opens no page of the bar, so it is a button without a selected state, not a
      // tab.
      const isRaised = id === Slot.publish
      return (
        <Pressable
          key={id}
          role={isRaised ? 'button' : 'tab'}
          aria-selected={isRaised ? undefined : isActive}
          aria-label={title || '发布'}
          style={[styles.slot, isRaised && styles.raised]}
          onPress={() => onPress(id)}
        >
          <Icon picture={`/ReachHome/common/${isActive ? active : picture}.png`} width={isRaised ? 120 : 48} />
          {!!title && <Text style={[CommonStyles.elevenTeenFont, isActive && styles.active]}>{title}</Text>}
        </Pressable>
      )
    })}
  </View>
)

const HEIGHT = SW(160)

/**
 * The bar is 160 high but takes only 110 in the layout, because its margin pulls it up by
 * `BAR_RISE`, 50. Plain slots are 110 high and stand at the bottom; the raised one fills all 160
 * and so reaches over the page.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', height: HEIGHT, marginTop: -BAR_RISE },
  slot: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SW(6), height: SW(110) },
  raised: { justifyContent: 'flex-start', height: HEIGHT },
  active: { fontWeight: '700', color: color.textBlockColor },
})
