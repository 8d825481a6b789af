/*
 * Draws a panel with a flash sale, live shows or both side by side. The flags in `info` decide
 * which halves appear, and the entries come from `list` for the sale and `live_list` for the
 * shows. Both halves share the `Half` layout, a heading with a mark above a row that scrolls
 * sideways, and a press on an entry leads to its page.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { CountdownTimer } from '../cards/countdowns'
import { Price } from '../cards/Price'
import { Photo } from '../media/Picture'
import type { SaleAndLiveBlock } from './HomeComponent'

/** The flash sale beside the live shows. Either may stand alone. */
export function SaleAndLive({ info = {}, list, live_list }: SaleAndLiveBlock) {
  // The flag alone decides, not the goods: with it set and an empty list, the heading and
  // countdown still stand. Beside live shows the sale is cut to two goods, while alone it shows
  // all, because `slice(0, undefined)` keeps everything. Five goods give 2 or 5.
  const hasSale = isOne(info.time_limit_status)
  // Independent of the sale. When only one flag is set, that half takes the full width through
  // `flex: 1` and the divider is left out.
  const hasLive = isOne(info.live_status)
  return (
    <View style={styles.panel}>
      {hasSale && (
        <Half title="限时秒杀" ground="#FFF6EE" mark={<CountdownTimer deadline={deadlineOf(info, 'end_time')} />}>
          {listOf(list)
            .slice(0, hasLive ? 2 : undefined)
            .map(({ goods_id, cover_pic, goods_price }, index) => (
              <Pressable key={index} role="link" style={styles.goods} onPress={() => openGoods(goods_id)}>
                <Photo uri={cover_pic} style={styles.cover} />
                <Price amount={goods_price} room={140} />
              </Pressable>
            ))}
        </Half>
      )}
      {hasSale && hasLive && <View style={styles.divider} />}
      {hasLive && (
        <Half title="电商直播" ground="#EDFBFD" mark={<Text style={styles.tag}>优选好物</Text>}>
          {listOf(live_list).map(({ id, cover_pic, live_title }, index) => (
            <Pressable key={index} role="link" style={styles.live} onPress={() => openLive(id)}>
              <Photo uri={cover_pic} style={StyleSheet.absoluteFill} />
              <Text numberOfLines={1} style={styles.liveTitle}>
                {live_title}
              </Text>
            </Pressable>
          ))}
        </Half>
      )}
    </View>
  )
}

/**
 * The activity type and the page title are the same for each good opened from here; only the id
 * varies.
 */
const openGoods = (goods_id: Id) =>
  NavigationService.navigate('localECommerceGoodDetail', { goods_id, activity_type: 2, source_page_title: '首页' })

/**
 * The entry's `id` is passed under the name `live_id`, which the route's params use here.
 */
const openLive = (live_id: Id) => NavigationService.navigate('LocalECommerceLiveUserRoom', { live_id })

/**
 * `mark` is whatever stands opposite the title: the countdown for the sale, a tag for the shows.
 * The entries have fixed widths, so those that do not fit are reached by scrolling instead of
 * being squeezed.
 */
const Half = (props: { title: string; ground: string; mark: ReactNode; children: ReactNode }) => (
  <View style={[styles.half, { backgroundColor: props.ground }]}>
    <View style={[CommonStyles.flexBetween, styles.head]}>
      <Text role="heading" numberOfLines={1} style={look.cardTitle}>
        {props.title}
      </Text>
      {props.mark}
    </View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.entries}>
      {props.children}
    </ScrollView>
  </View>
)

/**
 * The panel clips its content, which rounds the outer corners of the halves although they have no
 * radius themselves. `head` has a fixed height, so a mark that wraps below the title does not move
 * the entries, and both rows begin level. In `live` the photo fills the tile without taking room,
 * and `flex-end` sets the title over its lower edge; the photo has to come first, or it would
 * cover the title.
 */
const styles = StyleSheet.create({
  panel: { flexDirection: 'row', marginHorizontal: SW(30), borderRadius: SW(16), overflow: 'hidden' },
  half: { flex: 1, paddingHorizontal: SW(18), paddingBottom: SW(20) },
  divider: { width: SW(1), backgroundColor: '#EEEFF3' },
  // In large letters, or with days to go, the time stands below the title.
  head: { flexWrap: 'wrap', alignContent: 'center', columnGap: SW(10), height: SW(78) },
  entries: { gap: SW(22) },
  goods: { alignItems: 'center', justifyContent: 'space-between', gap: SW(8), width: SW(140) },
  cover: { width: SW(140), height: SW(135.2), borderRadius: SW(12) },
  tag: {
    paddingHorizontal: SW(10),
    borderWidth: SW(1),
    borderColor: color.themeColor,
    borderRadius: SW(8),
    fontSize: ST(20),
    lineHeight: ST(30),
    color: color.textGrayColor,
  },
  live: { justifyContent: 'flex-end', width: SW(140), height: SW(190), borderRadius: SW(12), overflow: 'hidden' },
  liveTitle: {
    paddingHorizontal: SW(6),
    fontSize: ST(20),
    lineHeight: ST(36),
    fontWeight: '700',
    textAlign: 'center',
    color: color.textBlockColor,
    backgroundColor: color.themeColor,
  },
})
