// An order of goods once it is placed.
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { GoodsOrderStatus, PayType } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser, signedIn, TopLevel } from '../answers'
import { control } from '../controls'
import { exchangeOf, isExchange } from '../state/exchanges'
import { yuanText } from '../money'
import { goodsOrders, ordersOf, sells, completePayment } from '../state/orderBook'
import { billKeyOf, totalsOf, type GoodsOrder } from '../state/orders'
import { centsPaid, charge } from '../state/payments'
import { qrCode } from '../pictures/qrCode'
import { exchangeAsGoods } from '../records/exchanges'
import { goodsOnSale, goodsRecord } from '../records/goods'
import { orderDetail, orderForFriend } from '../records/orders'
import { byId } from '../region'

/**
 * The upper limit over all pages together, not the size of one.
 */
const RECOMMENDED = 24

/**
 * A cancelled order is told apart first; otherwise its buyer would read that it has been paid.
 */
function mustBeUnpaid({ status }: GoodsOrder) {
  if (status === GoodsOrderStatus.cancelled) throw new Refusal(2000, '订单已取消')
  if (status !== GoodsOrderStatus.unpaid) throw new Refusal(2000, '该订单已支付，请勿重复支付')
}

/**
 * Compared with undefined, because an empty text also means that a friend was asked:
 * addFriendPayDesc stores '' when no words were given.
 */
const ordersForFriends = () => goodsOrders().filter(({ friend_pay_desc }) => friend_pay_desc !== undefined)

serve(GoodsOrderApi.getOrderInfo, ({ order_id }, user) => {
  if (isExchange(order_id)) return exchangeAsGoods(exchangeOf(signedIn(user), order_id))
  const order = byId(goodsOrders(), order_id)
  // Deleting works for each user separately, so the same order can still be open to somebody else.
  if (user && order.deletedBy.has(user.id)) throw new Refusal(2000, '订单不存在或已删除')
  // An order that no friend was asked to pay needs a signed-in user. Otherwise a visitor without
  // an account may go on, to the friend's view below.
  if (order.friend_pay_desc === undefined) signedIn(user) // who asks may be its buyer
  const isParty = order.user_id === user?.id || sells(user, order)
  if (isParty) return orderDetail(order)
  // Whoever is neither buyer nor seller gets the order only through this list, and then in the
  // friend's form, where the fields of `billed` replace the order's own.
  const asked = byId(ordersForFriends(), order_id)
  return orderForFriend({ ...asked, ...asked.billed })
})

serveUser(GoodsOrderApi.checkIsPayMoney, ({ order_id }, user) => {
  const order = byId(ordersOf(user), order_id)
  // A paid order skips the check and is answered with is_pay 2. Without a pay_type a cancelled
  // order is refused here instead of being shown as payable.
  if (!order.pay_type) mustBeUnpaid(order)
  return { is_pay: order.pay_type ? 2 : 1, pay_momey: yuanText(totalsOf(order).due) }
})

serveUser(GoodsOrderApi.checkIsBuy, ({ order_id }, user) => {
  const order = byId(ordersOf(user), order_id)
  // What was really paid under the bill's key goes first. Before any payment there is no such sum,
  // and what this order still owes stands in.
  const cents = centsPaid(billKeyOf(order)) ?? totalsOf(order).due // other shops' goods are paid with it
  return { pay_status: order.pay_type ? 2 : 1, pay_momey: yuanText(cents), pay_type: order.pay_type ?? 0 }
})

serveUser(GoodsOrderApi.addFriendPayDesc, ({ order_id, friend_pay_desc = '' }, user) => {
  const order = byId(ordersOf(user), order_id)
  mustBeUnpaid(order)
  // Having this field set, even to an empty text, is what opens the order to friends in
  // getOrderInfo and toPay.
  order.friend_pay_desc = friend_pay_desc
})

serveUser(GoodsOrderApi.toPay, ({ order_id, pay_type, last_pay_type }, user) => {
  // For a friend, pay_type only says that somebody else pays; the way the money goes is in
  // last_pay_type.
  const isFriend = Number(pay_type) === PayType.friend
  const order = byId(isFriend ? ordersForFriends() : ordersOf(user), order_id)
  // Checked before the charge starts and again in onPaid, because the order can be cancelled or
  // paid in between.
  mustBeUnpaid(order)
  const data = charge(isFriend ? last_pay_type : pay_type, {
    key: billKeyOf(order),
    title: order.lines[0].ware.name + (order.lines.length > 1 ? '等' : ''),
    cents: totalsOf(order).due,
    // Its time may run out while the payment app is open.
    onPaid: () => mustBeUnpaid(order),
    // The order is completed with pay_type, so one paid by a friend is recorded as such and not by
    // the way the friend paid.
    onNotice: () => completePayment(order, Number(pay_type)),
  })
  // Only a payment from the balance gets the success message here; for the others the answer is
  // what charge returned.
  return Number(pay_type) === PayType.balance ? new TopLevel({ msg: '支付成功', data }) : data
})

serve(GoodsOrderApi.getAfterPayGoodsList, ({ page, limit }, user) => {
  // The filter makes a new array, so sorting in place doesn't disturb the list of goods on sale.
  // Sold-out goods are dropped before the cut, so they don't use up places.
  const best = goodsOnSale()
    .filter(({ stock }) => stock > 0)
    .sort((a, b) => b.sold - a.sold)
    .slice(0, RECOMMENDED)
  return pageOf(
    best.map((goods) => goodsRecord(goods, user)),
    page,
    limit,
  )
})

/**
 * Kept for as long as the module is loaded, changed by the control below and read anew at each
 * request.
 */
let groupStatus = 2

control<{ status: number }>('orderGroup', {
  group: 'orders',
  title: "Offer the buyers' WeChat group after a payment (1), or not (2)",
  fields: { status: 1 },
  // `void` drops the value of the assignment, so the control's run returns nothing.
  run: ({ status }) => void (groupStatus = Number(status)),
})

serve(GoodsOrderApi.getWorkChatData, () => ({
  order_wechat_group_status: groupStatus,
  order_wechat_group_pic: qrCode('group=buyers'),
}))
