/*
 * Shows the goods of an order in one of two forms. `OrderCardGoods` chooses: an order whose goods
 * come as pictures gets a single strip with its total, any other gets one pressable row for each
 * line. `OrderGoodsSummary` draws such a row and handles no presses, so it can also stand where
 * nothing opens. With pictures `open` is called without a line, so callers must cope with its
 * absence.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { ACTIVITY_BADGES, Badge } from '@/components/cards/goods/parts'
import { Cut, Line } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { CartType } from '@/utils/numberings'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { GoodsShape, linesOf, type GoodsOrderLine, type GoodsOrderRecord } from './GoodsOrderRecord'

/** The goods on an order's card. `open` learns which line was pressed, where it shows lines. */
export const OrderCardGoods = ({ order, open }: { order: GoodsOrderRecord; open(line?: GoodsOrderLine): void }) =>
  int(order.is_multi_store) === GoodsShape.pictures ? (
    <OrderPictures
      pictures={order.goods_list as string[]}
      amount={order.order_amount}
      count={order.goods_num}
      onPress={() => open()}
    />
  ) : (
    linesOf(order).map((line, at) => (
      <Pressable key={at} role="link" onPress={() => open(line)}>
        <OrderGoodsSummary goodInfo={line} />
      </Pressable>
    ))
  )

/** One line of an order, goods or a suit. Its owner gives it the room at its sides, and takes its presses. */
export function OrderGoodsSummary({ goodInfo }: { goodInfo: Partial<GoodsOrderLine> }) {
  // A suit is told by its name, price and number of pieces, and returns early because the photo,
  // specification and after-sale state below are for single goods.
  if (int(goodInfo.cart_type) === CartType.suit)
    return (
      <Line style={styles.suit}>
        <Cut style={look.body}>{goodInfo.suit_name}：</Cut>
        <Text style={[look.cardTitle, styles.whole]}>¥{goodInfo.goods_price}</Text>
        <Text style={[look.hint, styles.whole]}>(共{goodInfo.suit_goods_num}件)</Text>
      </Line>
    )
  // An empty text here leaves out the after-sale line. The `!!` before it and before `goods_num`
  // matters: React Native refuses a bare string or 0 directly inside a `View`, and `&&` alone
  // would pass one on.
  const afterSale = OrderStatusTexts.afterSaleStatus(goodInfo.refund_status, goodInfo.refund_type)
  return (
    <View style={styles.row}>
      <View>
        <Photo uri={goodInfo.cover_pic} style={styles.photo} />
        <Badge badge={ACTIVITY_BADGES.get(int(goodInfo.activity_type))} />
      </View>
      <View style={styles.names}>
        <Cut lines={2} style={look.body}>
          {goodInfo.goods_name}
        </Cut>
        <Cut style={look.hint}>{goodInfo.goods_spec_name}</Cut>
      </View>
      <View style={styles.figures}>
        <Text style={look.cardTitle}>¥{goodInfo.goods_price}</Text>
        {!!goodInfo.goods_num && <Text style={look.hint}>x{goodInfo.goods_num}</Text>}
        {!!afterSale && <Text style={[look.hint, styles.afterSale]}>{afterSale}</Text>}
      </View>
    </View>
  )
}

interface Pictures {
  /**
   * Drawn through `listOf`, and keyed by position since the same picture may occur twice in an
   * order.
   */
  pictures?: string[]
  /**
   * Printed as it comes behind the ¥ sign, with no rounding or formatting.
   */
  amount?: Id
  count?: Id
  /**
   * Called from the strip and from the figures beside it. They are two pressables because the
   * strip lies inside the `ScrollView`, and the figures stay put while it scrolls.
   */
  onPress(): void
}

/** A whole order by the pictures of its goods. */
export const OrderPictures = ({ pictures, amount, count, onPress }: Pictures) => (
  <View style={styles.row}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
      <Pressable role="link" aria-label="订单商品" style={styles.strip} onPress={onPress}>
        {listOf(pictures).map((uri, at) => (
          <Photo key={at} uri={uri} style={styles.photo} />
        ))}
      </Pressable>
    </ScrollView>
    <Pressable role="link" style={[styles.figures, styles.middle]} onPress={onPress}>
      <Text style={look.cardTitle}>¥{amount}</Text>
      <Text style={look.hint}>共{count}件</Text>
    </Pressable>
  </View>
)

/**
 * `scrolled` and `strip` both grow, so the room after a few pictures can be pressed too: two
 * photos take 150 + 16 + 150 = 316 units, and the strip still fills the rest of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SW(20), paddingVertical: SW(10) },
  photo: { width: SW(150), height: SW(150), borderRadius: SW(12) },
  names: { flex: 1, gap: SW(8) },
  figures: { alignItems: 'flex-end', gap: SW(8) },
  middle: { justifyContent: 'center' },
  afterSale: { color: color.orange },
  suit: { paddingVertical: SW(16) },
  whole: { flexShrink: 0 },
  scrolled: { flexGrow: 1 },
  strip: { flexGrow: 1, flexDirection: 'row', gap: SW(16) },
})
