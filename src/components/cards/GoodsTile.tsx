/*
 * Draws one goods item as a grid tile in one of two looks, chosen by the open-platform flag alone.
 * The festive look has a marked name and a countdown to the `surplus_time` deadline, the plain one
 * a bordered box with a simple name. Price and first coupon are common to both. The badge comes
 * from this file's own `badgeOf`, which judges by stock before activity.
 */
import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { Pressable } from '@/platform/Pressable'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf } from '@/utils/values'
import { Photo } from '../media/Picture'
import { GoodsCountdown, stripStyles } from './countdowns'
import { isAmong, openGoods, type Goods, type GoodsProps } from './goods/goods'
import { MarkedName } from './goods/MarkedName'
import { ACTIVITY_BADGES, Badge, FESTIVE, HALF_WIDTH, GoodsNote, PriceRow, SOLD_OUT, OfferTag } from './goods/parts'

/** Goods in a grid of two columns. On an open platform each has the reward's mark and a countdown. */
export function GoodsTile({ goodInfo, title }: Pick<GoodsProps, 'goodInfo' | 'title'>) {
  // This flag switches the tile, picture, badge ground and text padding together, so a change to
  // one look has to be made in each of those places.
  const isFestive = useAppState(ButtonTexts.getOpenPlatform)
  // Taken straight from the goods' own list; an empty list leaves `coupon` undefined and no tag is
  // drawn.
  const [coupon] = listOf(goodInfo.coupon_list)
  return (
    <Pressable
      role="link"
      style={isFestive ? styles.festive : styles.plain}
      onPress={() => openGoods({ goodInfo, title, type: goodInfo.activity_type })}
    >
      <View>
        <Photo uri={goodInfo.cover_pic} style={isFestive ? styles.festivePhoto : styles.plainPhoto} />
        <Badge badge={badgeOf(goodInfo)} ground={isFestive ? FESTIVE.badge : undefined} />
      </View>
      <View style={[styles.texts, isFestive && styles.festiveTexts]}>
        {isFestive ? (
          <>
            <MarkedName name={goodInfo.goods_name} lines={2} ground={<View style={styles.mark} />} />
            <View style={CommonStyles.flexCenter}>
              <View style={[stripStyles.label, styles.stripEnd]} />
              <GoodsCountdown deadline={deadlineOf(goodInfo, 'surplus_time')} />
            </View>
          </>
        ) : (
          <GoodsNote text={goodInfo.goods_name ?? ''} style={look.cardTitle} />
        )}
        <View>
          <PriceRow goodInfo={goodInfo} />
        </View>
        {!!coupon && <OfferTag text={coupon} />}
      </View>
    </Pressable>
  )
}

/**
 * A stock of 0 comes before any activity and gives the sold-out badge, with yellow put over its
 * ground because it is spread first. A stock of 5 looks up the badge under the activity's number,
 * and an activity without an entry gives none. Where the stock is neither 0 nor above it, such as
 * -1, only a presale still gets its activity's badge.
 */
function badgeOf({ goods_stock, activity_type }: Goods) {
  const stock = int(goods_stock)
  if (stock === 0) return { ...SOLD_OUT, ground: color.yellow }
  return stock > 0 || isAmong(activity_type, 'presale') ? ACTIVITY_BADGES.get(int(activity_type)) : undefined
}

/**
 * The plain tile is 334 wide; two paddings of 12 and two borders of 2 leave 306 for its content.
 * The festive tile has no padding, so its picture reaches the edges and the texts bring their own
 * padding of 16.
 */
const styles = StyleSheet.create({
  plain: {
    width: SW(334),
    padding: SW(12),
    borderWidth: SW(2),
    borderColor: color.borderBottomColor,
    borderRadius: SW(12),
    backgroundColor: color.white,
  },
  plainPhoto: { height: SW(288), borderRadius: SW(10) },
  festive: { width: HALF_WIDTH, borderRadius: SW(18), backgroundColor: FESTIVE.ground },
  festivePhoto: { height: HALF_WIDTH, borderRadius: SW(18) },
  texts: { gap: SH(6), paddingTop: SH(14) },
  festiveTexts: { padding: SW(16) },
  mark: { position: 'absolute', inset: 0, backgroundColor: '#F02A2B' },
  stripEnd: { width: SW(8) },
})
