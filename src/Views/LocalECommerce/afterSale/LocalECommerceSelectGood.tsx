/*
 * Lists the lines of an order so that the user can choose one, either to apply for after-sale
 * service or to see its code. `isClosed` decides which lines can still be chosen, and `choose`
 * checks the refund status before it opens the next screen. A suit counts as one line, whatever
 * goods it holds.
 */
import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Page } from '@/components/basics/Page'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { isUsedUp, OrderGoodsRow } from '@/components/orders/OrderGoodsRow'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { CartType, RefundStatus, Way } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { linesOf, type GoodsOrderLine, type GoodsOrderRecord } from '../orders/GoodsOrderRecord'

/**
 * Any other `type` is treated as an application.
 */
const FOR_CODE = 2

interface Props {
  order_id: Id
  /** What the line is chosen for: 1 an application, 2 its code. */
  type: Id
}

/** Asks which line of an order is meant, and makes way for what is done with it. */
export default function LocalECommerceSelectGood({ order_id, type }: Props) {
  // The next screen takes this one's place, so going back from it does not lead to this list
  // again.
  const { replace } = useScreen()
  const isForCode = int(type) === FOR_CODE
  const order = useLoad(() => GoodsOrderApi.getOrderInfo<GoodsOrderRecord>({ order_id }), [order_id])

  // The refund check comes first and holds for both purposes: a line whose refund is under way or
  // done brings a message and no new screen. The application gets the line's id as
  // `order_goods_ids`, the name under which that screen also accepts an empty value for the whole
  // order.
  function choose({ order_goods_id, goods_id, refund_status }: GoodsOrderLine) {
    const refund = int(refund_status)
    if (refund === RefundStatus.underWay || refund === RefundStatus.refunded) toast('该商品已申请售后')
    else if (isForCode) replace('LocalECommerceVerificationCertificate', { order_goods_id, goods_id, order_id })
    else replace('LocalECommerceService', { order_id, order_goods_ids: order_goods_id })
  }

  // The first use ends the right to a refund, the last one the code.
  const isClosed = (line: GoodsOrderLine) =>
    isForCode ? isUsedUp(line) || int(line.goods_type) === Way.delivered : int(line.success_write_off_num) > 0

  // With a `success_write_off_num` of 1 a line is closed to an application, yet it stays open for
  // its code unless it is used up or was delivered.
  return (
    <Page {...order} skeleton={<OrderPlaceholder />} style={styles.page}>
      {linesOf(order.data).map((line) => (
        <View key={line.order_goods_id} style={styles.card}>
          {int(line.cart_type) === CartType.suit ? (
            <Suit suit={line} isClosed={isClosed(line)} onPress={() => choose(line)} />
          ) : (
            <OrderGoodsRow goodInfo={line} handleClick={choose} isClosed={isClosed(line)} />
          )}
        </View>
      ))}
    </Page>
  )
}

interface SuitProps {
  suit: GoodsOrderLine
  isClosed: boolean
  onPress(): void
}

/**
 * The press belongs to the suit as a whole, so the goods inside get no handler. Each of them but
 * the last has a line below it: with three goods those at 0 and 1, with a single one none.
 */
const Suit = ({ suit, isClosed, onPress }: SuitProps) => (
  <Pressable role="link" disabled={isClosed} style={isClosed && styles.closed} onPress={onPress}>
    <Text style={[look.cardTitle, styles.suit]}>
      套装名称：{suit.suit_name}(共{suit.suit_goods_num}件)
    </Text>
    {listOf(suit.goods_list).map((goods, at, all) => (
      <View key={at} style={at < all.length - 1 && CommonStyles.borderLine_1px}>
        <OrderGoodsRow goodInfo={goods} type={CartType.suit} />
      </View>
    ))}
  </Pressable>
)

/**
 * `closed` only dims a suit; it is `disabled` that stops the press.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SW(20), padding: SW(24), backgroundColor: color.inputBackground },
  card: { paddingHorizontal: SW(24), paddingVertical: SW(4), borderRadius: SW(16), backgroundColor: color.white },
  suit: { paddingTop: SW(20) },
  closed: { opacity: 0.2 },
})
