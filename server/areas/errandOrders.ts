// An errand from its publishing on, for its publisher and its courier.
import { DeliverApi } from '@/api/DeliverApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { needed, pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { isCourier } from '../state/couriers'
import { errandOrders, errandsCarriedBy, errandsOf, type ErrandOrder } from '../state/errandBook'
import {
  cancelErrand,
  confirmGoods,
  damagesOf,
  deliver,
  differenceBetween,
  differenceKeyOf,
  differenceOf,
  feeKeyOf,
  grab,
  isIn,
  markPaid,
  mustBe,
  mustBeOpen,
  review,
  settleDifference,
  tell,
  totalOf,
} from '../state/errandSteps'
import { centsOf, yuanText } from '../money'
import { unlink } from '../state/notices'
import { charge } from '../state/payments'
import { photo } from '../pictures/photo'
import { errandDetail, errandRow, fitsFilter, isOfType } from '../records/errands'
import { lengthen, newestFirst } from '../records/lists'
import { byId } from '../region'
import { sampleUser } from '../region/users'

const said = (msg: string) => new TopLevel({ msg, data: null })

serveUser(DeliverApi.userIdentity, (_, user) => ({ user_identity: isCourier(user) ? 2 : 1 }))

// Type and status are filtered before the sort and the paging, so a page is cut from the orders
// that fit.
serveUser(DeliverOrderApi.userOrderList, ({ page, limit, type, order_status }, user) => {
  const orders = errandsOf(user).filter((order) => isOfType(order, type) && fitsFilter(order, order_status))
  return pageOf(newestFirst(orders).map(errandRow), page, limit)
})

// Looked up among all errands, as a courier may open one that is neither theirs nor yet taken. Its
// publisher sees it until they delete it, and its own courier sees it even after that. Another
// courier gets past mustBeOpen only while it can still be taken, and anybody else is refused.
serveUser(DeliverOrderApi.orderInfo, ({ order_id }, user, { position }) => {
  const order = byId(errandOrders(), order_id)
  const isPublisher = order.user_id === user.id
  if (isPublisher && order.isDeleted) throw new Refusal(2000, '订单不存在或已删除')
  if (!isPublisher && order.courier_id !== user.id) {
    if (!isCourier(user)) throw new Refusal(2000, '您不能查看别人的订单')
    mustBeOpen(order)
  }
  return errandDetail(order, user, position)
})

serveUser(DeliverOrderApi.toPublishPay, ({ order_id, pay_type }, user) => {
  const order = byId(errandsOf(user), order_id)
  mustBe(order, 'unpaid')
  return charge(pay_type, {
    key: feeKeyOf(order),
    title: order.goods,
    cents: totalOf(order),
    // Its time may run out while the payment app is open.
    onPaid: () => mustBe(order, 'unpaid'),
    // The state is asked with isIn here, not with mustBe: a notice that finds the errand no longer
    // unpaid changes nothing and throws nothing.
    onNotice() {
      if (isIn(order, 'unpaid')) markPaid(order)
    },
  })
})

// Asking for the damages has a side effect that userCancelOrder relies on: the user's id is noted
// in toldDamages, and without it a publisher who owes damages can't cancel. Publisher and courier
// share this operation, hence the two lists.
serveUser(DeliverOrderApi.getLiquidatedDamagesInfo, ({ order_id }, user) => {
  const order = byId([...errandsOf(user), ...errandsCarriedBy(user)], order_id)
  mustBe(order, 'taken', 'changed')
  order.toldDamages = [...order.toldDamages, user.id]
  return { price: yuanText(damagesOf(order)) }
})

serveUser(DeliverOrderApi.userCancelOrder, ({ order_id }, user) => {
  const order = byId(errandsOf(user), order_id)
  // A courier may have taken it since its publisher last saw it.
  if (damagesOf(order) && !order.toldDamages.includes(user.id))
    throw new Refusal(2000, '捎货员已接单，现在取消需扣除违约金，请刷新后再试')
  // The cancelling comes first: if it throws, the courier hears nothing of it. Its message tells
  // the publisher the outcome.
  const msg = cancelErrand(order)
  tell(order.courier_id, order, '用户取消了订单')
  return said(msg)
})

serveUser(DeliverOrderApi.cargoManCancelOrder, ({ order_id }, user) => {
  const order = byId(errandsCarriedBy(user), order_id)
  mustBe(order, 'taken', 'changed')
  // Read before the cancelling, which changes the order that the amount is worked out from.
  const damages = damagesOf(order)
  cancelErrand(order, true)
  tell(order.user_id, order, '捎货员取消了订单，费用已全部退回')
  return said(`订单已取消，扣除违约金${yuanText(damages)}元`)
})

/**
 * Shared by a courier's own request and the grabErrand control. It doesn't ask whether the id is a
 * courier's, so a caller that acts for a user has to check that first. If grab throws, the
 * publisher isn't told.
 */
function take(order: ErrandOrder, courier_id: number) {
  grab(order, courier_id)
  tell(order.user_id, order, '捎货员已接单')
}

serveUser(DeliverApi.orderGrabbing, ({ order_id }, user) => {
  if (!isCourier(user)) throw new Refusal(2000, '您还不是捎货员，不能接单')
  take(byId(errandOrders(), order_id), user.id)
  return said('抢单成功')
})

/** In cents. No price, or 0, keeps the one that was asked for. */
function paidFor({ kind, priceCents }: ErrandOrder, goods_price = '') {
  // Checked whatever the kind, so a malformed price is refused even where it wouldn't count.
  // "36.5" and "36" pass, as does no text at all; "-3" and "36.555" don't.
  needed(/^(\d+(\.\d{1,2})?)?$/.test(goods_price), '请输入有效价格')
  // Goods that are bought alone can change in price. For any other kind, and for 0 cents, the `||`
  // falls back to the price already on the order.
  return (kind === 'buy' && centsOf(goods_price)) || priceCents
}

// A preview: it stores nothing, and uses the same paidFor as pickUp, so the courier sees the
// difference that confirming this price would make. Without its sign, the amount reads the same
// whether the goods cost more or less.
serveUser(DeliverOrderApi.priceDifferenceInfo, ({ order_id, goods_price }, user) => {
  const order = byId(errandsCarriedBy(user), order_id)
  mustBe(order, 'taken')
  return yuanText(Math.abs(differenceBetween(order.priceCents, paidFor(order, goods_price))))
})

/**
 * confirmGoods decides whether the price has changed, so the state must be read after it. In
 * `changed` the publisher has to settle the difference before the courier goes on; otherwise the
 * goods are on their way. Publisher and courier get different texts.
 */
function pickUp(order: ErrandOrder, photos: string[], goods_price?: string) {
  confirmGoods(order, photos, paidFor(order, goods_price))
  const isChanged = isIn(order, 'changed')
  tell(order.user_id, order, isChanged ? '物品费有变化，请确认差价' : '捎货员已取货，正在送来')
  return isChanged ? '已提交，请等待用户确认差价' : '取货成功，请尽快送达'
}

// The pictures come as one text with commas between them. The order is looked up first, then the
// pictures are asked for, and the price is checked last, inside pickUp.
serveUser(DeliverOrderApi.addConfirmGoodsPic, ({ order_id, goods_pic, goods_price }, user) =>
  said(pickUp(byId(errandsCarriedBy(user), order_id), needed(goods_pic, '请上传物品照片').split(','), goods_price)),
)

/**
 * Both ways out of `changed` end here: a payment for dearer goods and a refund for cheaper ones.
 */
function settle(order: ErrandOrder) {
  settleDifference(order)
  tell(order.courier_id, order, '用户已确认差价，请尽快送达')
}

serveUser(DeliverOrderApi.payPriceDifference, ({ order_id, pay_type }, user) => {
  const order = byId(errandsOf(user), order_id)
  mustBe(order, 'changed')
  // A positive difference is the publisher's to pay, a negative one is theirs to get back through
  // refundPriceDifference. Each operation turns away the sign that belongs to the other.
  if (differenceOf(order) < 0) throw new Refusal(2000, '该订单无需补差价')
  return charge(pay_type, {
    key: differenceKeyOf(order),
    title: `${order.goods}（补差价）`,
    cents: differenceOf(order),
    // Asked again when the payment is made, since the state may have changed after the charge was
    // opened.
    onPaid: () => mustBe(order, 'changed'),
    onNotice: () => settle(order),
  })
})

serveUser(DeliverOrderApi.refundPriceDifference, ({ order_id }, user) => {
  const order = byId(errandsOf(user), order_id)
  mustBe(order, 'changed')
  if (differenceOf(order) > 0) throw new Refusal(2000, '请先支付差价')
  settle(order)
  // The difference is negative here, so -350 cents are told as 350. It is read after settling, so
  // settleDifference has to leave the prices it comes from in place.
  return said(`${yuanText(-differenceOf(order))}元将原路退回`)
})

serveUser(DeliverOrderApi.inputReceivingGoodsCode, ({ order_id, receiving_goods_code = '' }, user) => {
  const order = byId(errandsCarriedBy(user), order_id)
  mustBe(order, 'underway')
  // Spaces around the typed code are forgiven. The comparison is of text with text, so a code with
  // leading zeros must be typed with them.
  if (receiving_goods_code.trim() !== order.code) throw new Refusal(2000, '收货码不正确')
  deliver(order)
  tell(order.user_id, order, '您的物品已送达')
})

serveUser(DeliverOrderApi.delOrder, ({ order_id }, user) => {
  const order = byId(errandsOf(user), order_id)
  if (!isIn(order, 'delivered', 'cancelled')) throw new Refusal(2000, '进行中的订单不能删除')
  // The errand is marked, not removed, so its courier can still open it through orderInfo.
  order.isDeleted = true
  unlink(user, { errand_id: order.id })
})

control<{ order_id?: number | ''; answer?: string }>('reviewErrand', {
  group: 'errands',
  title: 'Review an errand, or all that wait',
  fields: { order_id: '', answer: ['approved', 'refused'] },
  run({ order_id, answer = 'approved' }) {
    const waiting = errandOrders().filter((order) => isIn(order, 'review'))
    const isApproved = answer === 'approved'
    // Without an id all that wait are reviewed. With one, it is looked up among those that wait,
    // so an errand in another state isn't found. The filtered list is an array of its own, so
    // reviewing doesn't disturb the loop.
    for (const order of order_id ? [byId(waiting, order_id)] : waiting) {
      review(order, isApproved ? '' : '物品描述不清楚，请补充后重新发布。')
      tell(order.user_id, order, isApproved ? '订单已通过审核' : '订单未通过审核，费用已全部退回')
    }
  },
})

control<{ order_id: number }>('grabErrand', {
  group: 'errands',
  title: 'Take an errand, as a courier who is no sample user',
  fields: { order_id: 7404 },
  // Goes straight to take, past the isCourier check of orderGrabbing.
  run: ({ order_id }) => take(byId(errandOrders(), order_id), 1134),
})

control<{ order_id: number; price?: number | '' }>('confirmGoods', {
  group: 'errands',
  title: "Pick up an errand's goods, as its courier",
  hint: 'If they cost another price, its publisher has a difference to settle.',
  fields: { order_id: 7404, price: '' },
  run({ order_id, price = '' }) {
    const order = byId(errandOrders(), order_id)
    // The price may arrive as a number, but paidFor tests text, hence String: 36.5 becomes "36.5".
    // One made picture stands in for the courier's photos.
    return pickUp(order, [photo(order.goods, order.id)], String(price))
  },
})

control<{ count: number }>('errands', {
  group: 'errands',
  title: "Lengthen the buyer's lists of errands",
  fields: { count: 25 },
  run({ count = 25 }) {
    lengthen(errandOrders(), errandsOf(sampleUser('buyer')), ({ kind }) => kind, Number(count))
  },
})
