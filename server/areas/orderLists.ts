// The lists of goods orders, and what their buttons do.
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { CancelledBy, GoodsOrderStatus } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { exchangeOf, isExchange, receiveExchange } from '../state/exchanges'
import { yuanText } from '../money'
import { unlink } from '../state/notices'
import { ordersOf, ordersOnSide, ordersOpenTo } from '../state/orderBook'
import { billKeyOf, byShop, cancelOrder, isIn, keptLines, receive, tellBuyer, type GoodsOrder } from '../state/orders'
import { isPaid } from '../state/payments'
import { lineRecord, orderRow } from '../records/orders'
import { reasonList } from '../records/reasons'
import { shopRecord } from '../records/shops'
import { paidFor } from '../state/refunds'
import { byId } from '../region'
import type { User } from '../region/users'

/** The newest first. Tab 0 has all. */
const ordersUnder = (tab: number, user: User, side: string) =>
  ordersOnSide(user, side)
    .filter(({ status, deletedBy }) => (!tab || status === tab) && !deletedBy.has(user.id))
    .sort((a, b) => b.history[0].time - a.history[0].time)

// The query brings the tab as text, and '0' turns into 0, which switches the status filter off.
serveUser(GoodsOrderApi.getOrderList, ({ page, limit, type, order_status }, user) =>
  pageOf(ordersUnder(Number(order_status), user, type).map(orderRow), page, limit),
)

/**
 * An order is also over when none of its lines is kept, whatever its status says.
 */
const isOver = (order: GoodsOrder) => isIn(order, 'done', 'cancelled', 'expired') || !keptLines(order).length

/**
 * Text and not a number, as it is compared with the `type` of the query as it comes.
 */
const BUYER = '1'

/** The red numbers on the tabs. Of orders that are over they count only those that the buyer has yet to review. */
serveUser(GoodsApi.getOrderNumInfo, ({ type }, user) => {
  // A finished order counts for its buyer until it has reviews. On another side it doesn't count
  // at all.
  const waits = (order: GoodsOrder) => !isOver(order) || (type === BUYER && isIn(order, 'done') && !order.reviews)
  // Each number starts from the list behind its tab, so orders that the user deleted are left out.
  // A reviewed order is still listed under its tab but adds nothing here.
  return Object.fromEntries(
    [0, ...Object.values(GoodsOrderStatus)].map((tab) => [
      tab,
      { total_num: ordersUnder(tab, user, type).filter(waits).length },
    ]),
  )
})

// A button that isn't named here keeps the app's own caption.
serve(GoodsOrderApi.getButtonName, () => ({ data: { 1: '去支付', 2: '取消订单', 3: '联系商家' } }))

// Only kept lines are listed, while the shops to contact are taken from all lines, so a shop can
// still be reached about goods that are no longer kept.
serveUser(
  GoodsOrderApi.getOrderGoodsList,
  ({ order_id }, user) => new TopLevel({ list: keptLines(byId(ordersOpenTo(user), order_id)).map(lineRecord) }),
)

serveUser(GoodsOrderApi.getContactShopList, ({ order_id }, user) => {
  const shops = byShop(byId(ordersOpenTo(user), order_id).lines)
  // The name and phone stand after the spread, so they win over fields of the same name in the
  // shop's record.
  return new TopLevel({
    list: shops.map(({ shop }) => ({ ...shopRecord(shop), shop_name: shop.name, phone: shop.phone })),
  })
})

serve(GoodsOrderApi.userCancelOrderReason, ({ type }) =>
  Number(type) === CancelledBy.shop
    ? reasonList('商品已售完', '超出配送范围', '店铺已打烊', '买家要求取消', '其他')
    : reasonList('不想买了', '买多了/买错了', '收货信息填错了', '忘记使用优惠券', '其他'),
)

serveUser(GoodsOrderApi.userCancelOrder, ({ order_id, cancel_reason, cancel_type }, user) => {
  // The side comes from the request, but the order must be among those that this user has on that
  // side.
  const order = byId(ordersOnSide(user, cancel_type), order_id)
  // This goes first, so that asking twice is answered with what happened and not with the refusal
  // about payment.
  if (isIn(order, 'cancelled')) throw new Refusal(2000, '订单已取消')
  const by = Number(cancel_type) === CancelledBy.shop ? CancelledBy.shop : CancelledBy.buyer
  // The status alone is not enough: an order can still read as unpaid while its bill has been
  // paid, and then a buyer can no longer cancel it.
  const isUnpaid = isIn(order, 'unpaid') && !isPaid(billKeyOf(order))
  // A single redeemed code makes the order touched, and then the shop can't cancel it either.
  const isUntouched = isIn(order, 'toShip') && !order.lines.some(({ redeemedAt }) => redeemedAt.length)
  // A buyer can cancel only before paying; the shop can also cancel what is paid, as long as it
  // waits for shipping and no code was used.
  if (!isUnpaid && !(by === CancelledBy.shop && isUntouched)) throw new Refusal(2000, '订单已支付，不能取消')
  if (!cancel_reason?.trim()) throw new Refusal(2000, '请选择或填写取消原因')
  // The refund is worked out before cancelOrder runs, so it is taken from the order as it stood.
  // An unpaid order gets no sentence about money.
  const paid = order.pay_type ? `，${yuanText(paidFor(order, keptLines(order)))}元将原路退回` : ''
  cancelOrder(order, by)
  // Only a cancellation by the shop is news to the buyer, who gets the reason and the refund in
  // one text.
  if (by === CancelledBy.shop) tellBuyer(order, '商家取消了订单', cancel_reason + paid)
})

serveUser(GoodsOrderApi.userReceiveGoods, ({ order_id }, user) => {
  // Exchanges and goods orders share this operation, so the id decides first which of the two is
  // looked up.
  if (isExchange(order_id)) receiveExchange(exchangeOf(user, order_id))
  else receive(byId(ordersOf(user), order_id))
  return new TopLevel({ msg: '收货成功' })
})

serveUser(GoodsOrderApi.delUserOrder, ({ order_id }, user) => {
  const order = byId(ordersOpenTo(user), order_id)
  if (!isOver(order)) throw new Refusal(2000, '订单还在进行中，不能删除')
  // The order is hidden from this user only and stays on record, so the other side still has it in
  // its list.
  order.deletedBy.add(user.id)
  unlink(user, { order_id: order.id })
  return new TopLevel({ msg: '删除成功' })
})
