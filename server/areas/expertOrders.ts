// What becomes of the experts' orders, on both of their sides.
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProOrderStatus } from '@/utils/numberings'
import { needed, pageOf, Refusal, said, serveUser } from '../answers'
import { control } from '../controls'
import { centsOf, yuanText } from '../money'
import { unlink } from '../state/notices'
import { charge } from '../state/payments'
import {
  accept,
  askDifference,
  cancel,
  complete,
  differenceKeyOf,
  isNeed,
  linkOf,
  mustBe,
  mustBeSettled,
  ownProOrder,
  pay,
  priceKeyOf,
  priceOf,
  proOrders,
  proOrdersOf,
  settleDifference,
  tell,
  wasPaid,
  type Side,
} from '../state/proOrders'
import { proOrderRecord } from '../records/proOrderRecord'
import { byId, region } from '../region'

/** As `type` of a list, and as who cancels. */
const sideOf = (number: string): Side => (number === '2' ? 'provider' : 'customer')
/**
 * Whoever acts on an order, the notice goes to the other side.
 */
const otherSide = (side: Side): Side => (side === 'customer' ? 'provider' : 'customer')

// An order_status of 0, empty or missing gives 0 or NaN, both falsy, so that orders in any state
// pass. With '2' just those whose state is numbered 2 are left.
serveUser(ProfessionalServicesApi.getOrderList, ({ type, order_status, page, limit }, user) => {
  const orders = proOrdersOf(user, sideOf(type)).filter(
    ({ state }) => !Number(order_status) || ProOrderStatus[state] === Number(order_status),
  )
  return pageOf(orders.map(proOrderRecord), page, limit)
})

// No side is given here, so customer and provider can both read the order. Handlers meant for one
// of them pass the side as third argument.
serveUser(ProfessionalServicesApi.getOrderInfo, ({ order_id }, user) => proOrderRecord(ownProOrder(user, order_id)))

// The state is checked before the payment, and both before anything changes. While a payment waits
// for its notice the order is still 'unpaid', which mustBe lets through, so mustBeSettled has to
// stop it.
serveUser(ProfessionalServicesApi.cancelOrder, ({ order_id, cancel_order_type }, user) => {
  const side = sideOf(cancel_order_type)
  const order = ownProOrder(user, order_id, side)
  mustBe(order, 'unpaid', 'toAccept')
  mustBeSettled(order)
  cancel(order)
  // Asked after cancel, so wasPaid has to hold for a cancelled order too. Without a payment the
  // provider has never been told of the order and hears nothing now.
  if (!wasPaid(order)) return said('订单已取消')
  tell(order, otherSide(side), side === 'customer' ? '客户取消了订单' : '您的订单已被取消，费用将原路退回')
  return said(`订单已取消，${yuanText(priceOf(order))}元将原路退回`)
})

// The order itself stays, since the other side may still need it. The user's id is added to
// deletedBy, and the user's own notices lose their link to an order they can no longer open.
serveUser(ProfessionalServicesApi.delOrder, ({ order_id }, user) => {
  const order = ownProOrder(user, order_id)
  if (order.state !== 'done' && order.state !== 'cancelled') throw new Refusal(2000, '订单还在进行中，不能删除')
  order.deletedBy.push(user.id)
  unlink(user, linkOf(order))
  return said('删除成功')
})

// Orders that began as a customer's need are accepted by the control acceptNeed instead. accept
// starts the service, so it must follow mustBe, or a second call could start it anew.
serveUser(ProfessionalServicesApi.receiveOrder, ({ order_id }, user) => {
  const order = ownProOrder(user, order_id, 'provider')
  if (isNeed(order)) throw new Refusal(2000, '需求订单由平台接单')
  mustBe(order, 'toAccept')
  accept(order)
  tell(order, 'customer', '您的订单已接单')
  return said('接单成功')
})

serveUser(ProfessionalServicesApi.completeOrder, ({ order_id }, user) => {
  const order = ownProOrder(user, order_id, 'provider')
  mustBe(order, 'serving')
  complete(order)
  tell(order, 'customer', '您的订单已完成')
  return said('订单已完成')
})

// Changes nothing in the order, so the customer can remind the provider repeatedly as long as it
// is being served.
serveUser(ProfessionalServicesApi.remindOtherSide, ({ order_id }, user) => {
  const order = ownProOrder(user, order_id, 'customer')
  mustBe(order, 'serving')
  tell(order, 'provider', '客户提醒您尽快服务')
  return said('已提醒对方')
})

serveUser(ProfessionalServicesApi.getServiceOrderPhoneInfo, ({ order_id }, user) => {
  const order = ownProOrder(user, order_id, 'provider')
  mustBe(order, 'serving')
  // A number given with the need goes before that of the customer's account.
  const phone = order.need?.phone ?? byId(region.people, order.user_id).phone
  // The provider gets a number made of a fixed start and the last four digits: one ending in 1234
  // becomes 17000001234. Without a phone the empty value is passed on as it is.
  return { xphone: phone && `1700000${phone.slice(-4)}` }
})

serveUser(ProfessionalServicesApi.getCredentialInfo, ({ order_id }, user) => ownProOrder(user, order_id).pictures)

// The pictures come as one text with commas, 'a.png,b.png' for two of them. They replace those
// sent before, so a caller who wants to keep the old ones has to send them again.
serveUser(ProfessionalServicesApi.addCredential, ({ order_id, credential_pic }, user) => {
  const order = ownProOrder(user, order_id, 'customer')
  order.pictures = needed(credential_pic, '请上传凭证图片').split(',')
  return said('上传成功')
})

// Refusing puts the order back to being served. If the extra price has been paid and just the
// notice is late, mustBeSettled refuses, or the money would be taken for something turned down.
serveUser(ProfessionalServicesApi.refusePayDifferencePrice, ({ order_id }, user) => {
  const order = ownProOrder(user, order_id, 'customer')
  mustBe(order, 'difference')
  mustBeSettled(order)
  settleDifference(order, 'refused')
  tell(order, 'provider', '客户拒绝支付差价')
  return said('已拒绝支付差价')
})

/**
 * As `type` of toPay, this picks the extra price. Any other value means the price of the order.
 */
const DIFFERENCE = '2'

// A charge has two moments. onPaid runs when the customer pays and can still refuse, for example
// after the order was cancelled in the meantime. onNotice runs when the news arrives, perhaps
// later, and is what moves the order on. The price and the extra price have keys of their own, so
// that one is never taken for the other.
serveUser(ProfessionalServicesApi.toPay, ({ order_id, pay_type, type }, user) => {
  const order = ownProOrder(user, order_id)
  const title = order.service.name
  const mustBeDue = () => mustBe(order, type === DIFFERENCE ? 'difference' : 'unpaid')
  mustBeDue() // and still when the payment app is through
  if (type !== DIFFERENCE)
    return charge(pay_type, {
      title,
      key: priceKeyOf(order),
      cents: priceOf(order),
      onPaid: mustBeDue,
      // The provider first hears of the order here, after pay has changed its state.
      onNotice() {
        pay(order)
        tell(order, 'provider', '您有一个新的订单')
      },
    })
  // mustBeDue has let through just an order in the state 'difference', and the `!` below relies on
  // that.
  return charge(pay_type, {
    title: `补差价：${title}`,
    key: differenceKeyOf(order),
    cents: order.difference!.cents,
    onPaid: mustBeDue,
    // Same settling as in refusePayDifferencePrice, with the other outcome: the service goes on in
    // both cases.
    onNotice() {
      settleDifference(order, 'paid')
      tell(order, 'provider', '客户已支付差价')
    },
  })
})

control<{ order_id: number; price: string }>('expertDifference', {
  group: 'experts',
  title: "Ask for more money for an expert's order",
  fields: { order_id: 7683, price: '120.00' },
  // Looks through the orders of all users, as a control acts for nobody in particular. A customer
  // who refused can be asked again, one who has paid can't. The price is text in yuan and is kept
  // in cents.
  run({ order_id, price }) {
    const order = byId(proOrders(), order_id)
    mustBe(order, 'serving')
    if (order.difference?.status === 'paid') throw new Refusal(400, 'The customer has paid one already')
    askDifference(order, centsOf(price))
    tell(order, 'customer', '您的订单需要补差价')
  },
})

control<{ order_id: number }>('acceptNeed', {
  group: 'experts',
  title: "Accept a customer's need, as the platform",
  fields: { order_id: 7682 },
  // Does for a need what receiveOrder does for other orders: the same state is required, and the
  // customer is told.
  run({ order_id }) {
    const order = byId(proOrders(), order_id)
    mustBe(order, 'toAccept')
    accept(order)
    tell(order, 'customer', '您的需求已接单')
  },
})

control<{ order_id: number; seconds: number }>('callTime', {
  group: 'experts',
  title: "Set how long an expert's order can still be talked about",
  fields: { order_id: 7673, seconds: 0 },
  // Number, because the value may come as text from a form. void keeps the assigned number from
  // becoming the answer.
  run: ({ order_id, seconds }) => void (byId(proOrders(), order_id).callSeconds = Number(seconds)),
})
