// A home service is booked and paid. A preview and the order that follows it are priced by the same code.
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { PayType } from '@/utils/numberings'
import { needed, Refusal, serveUser, TopLevel } from '../answers'
import { now } from '../clock'
import { bookedBy, ownServiceOrder, placeHomeOrder } from '../state/homeOrderBook'
import {
  billKeyOf,
  differenceKeyOf,
  mustBe,
  payHomeOrder,
  settleMore,
  tellShop,
  totalsOf,
  type HomeOrder,
} from '../state/homeOrders'
import { centsOf, yuanText } from '../money'
import type { Saving } from '../state/orders'
import { charge } from '../state/payments'
import { addressBookOf, addressRecord } from '../records/addresses'
import { leastOf, limitOf, stockOf } from '../records/goods'
import { homeSavingsOf, isFirstPreview, savingId, savingRows, type HomeBill } from '../records/savings'
import { specificationsToChoose } from '../records/serviceDetail'
import { asGoods, homeServiceRecord, homeServices, sellerOf, type HomeService } from '../records/services'
import { byId } from '../region'
import type { User } from '../region/users'
import { checkShown } from '../state/shownPrices'

/**
 * buyService handles both steps of a booking: wanted reads and prices the request, obstacleTo
 * looks for a reason to refuse it, and then either preview shows the amounts or place makes the
 * order. Both take their savings from savingsFor. Payment comes later through charge, whose onPaid
 * checks that the order is still in the right state and whose onNotice moves it on. An order must
 * be 'unpaid' for its first payment and 'offered' for a price difference.
 */
const PLACE = 2

type Fields = Partial<Record<string, string>>

/**
 * Callers can rely on a whole count of at least 1, and on a specification whenever the service has
 * any. The cents are for one unit, from the specification if there is one, otherwise from the
 * service's record.
 */
function wanted({ service_id = '', goods_num, goods_spec_id }: Fields) {
  const service = byId(homeServices(), service_id)
  const { spec_list } = specificationsToChoose(service)
  const specification = spec_list.find((one) => one.goods_spec_id === Number(goods_spec_id))
  const count = Number(goods_num)
  // A missing count becomes NaN and '1.5' isn't whole, so both are refused here, as is 0.
  if (!Number.isInteger(count) || count < 1) throw new Refusal(2000, '服务数量不正确')
  if (spec_list.length && !specification) throw new Refusal(2000, '请选择服务规格')
  const record = homeServiceRecord(service)
  // With a specification chosen, its activity_type alone decides. If it has none, the record's
  // isn't used instead, and activity_id stays undefined.
  const { activity_type } = specification ?? record
  return {
    service,
    specification,
    count,
    record,
    cents: centsOf(specification?.goods_price ?? record.goods_price),
    activity_id: activity_type ? asGoods(service).activity?.id : undefined,
  }
}
type Wanted = ReturnType<typeof wanted>

/**
 * Here cents covers the whole booking, unlike in Wanted: 2 units at 5000 make 10000.
 */
const billOf = ({ service, specification, cents, count, activity_id }: Wanted): HomeBill => ({
  shop_id: service.shop_id,
  service,
  goods_spec_id: specification?.goods_spec_id,
  cents: cents * count,
  count,
  isInActivity: !!activity_id,
})

/**
 * Returns the text of the first obstacle found, or undefined if the booking may go ahead.
 */
function obstacleTo(user: User, { service, specification, count, activity_id }: Wanted) {
  const goods = asGoods(service)
  const limit = limitOf(goods)
  // The least number holds only within an activity. Otherwise it is 0, which a count of at least 1
  // always meets.
  const least = activity_id ? leastOf(goods, specification?.goods_spec_id) : 0
  if (sellerOf(service).owner_id === user.id) return '不能预约自己店铺的服务'
  if (count > (specification?.goods_stock ?? stockOf(goods))) return '该服务已约满'
  // Earlier bookings count too: with a most of 3 and 2 already booked, another 2 make 4 and are
  // refused. A most of 0 or undefined sets no limit.
  if (limit.most && bookedBy(user, service, limit.activity_id) + count > limit.most) return `每人限购${limit.most}份`
  if (count < least) return `至少预约${least}份`
}

interface Savings {
  coupon?: Saving
  voucher?: Saving
}

/** By their ids; one that can't be used is left out. With `proposes` the best are taken. */
function savingsFor(user: User, bill: HomeBill, { user_coupon_id, cash_coupon_id }: Fields, proposes = false): Savings {
  // A saving worth 0 cents is never picked. Without an id the first one left is taken if savings
  // are to be proposed, so the choice of the best rests on the order in which homeSavingsOf lists
  // them.
  const pick = (kind: 'coupon' | 'voucher', rest: HomeBill, id?: string) =>
    homeSavingsOf(user, rest, kind).find(
      ({ copy, cents }) => cents && (Number(id) ? copy.user_coupon_id === Number(id) : proposes),
    )
  const coupon = pick('coupon', bill, user_coupon_id)
  // The coupon must be settled first, because the voucher is measured against what it leaves: a
  // bill of 10000 cents with a coupon of 1500 gives the voucher 8500 to work on.
  const voucher = pick('voucher', { ...bill, cents: bill.cents - (coupon?.cents ?? 0) }, cash_coupon_id)
  return { coupon, voucher }
}

const addressesOf = (user: User) => addressBookOf(user, 'homes')

/** 2026-12-30 and 16:00-17:00, as long as that hour isn't over. */
export function hoursWanted(day = '', hours = '') {
  // Month and day may have one digit and are padded below, so '2026-3-5' is kept as '2026-03-05'.
  const [, year, month, date] = needed(/^(\d{4})-(\d\d?)-(\d\d?)$/.exec(day), '请选择预约服务时间')
  const [, first, last] = needed(/^(\d\d):00-(\d\d):00$/.exec(hours), '请选择预约服务时间')
  const written = [year, month.padStart(2, '0'), date.padStart(2, '0')].join('-')
  // Adds the length of the slot to its start, so that a slot ending at midnight works: 23:00-00:00
  // gives (0 - 23 + 24) % 24 = 1 hour. The fixed offset keeps the result free of the server's own
  // time zone.
  const end = Date.parse(`${written}T${first}:00:00+08:00`) + ((Number(last) - Number(first) + 24) % 24) * 3_600_000
  // Written as a negation so that an impossible date is refused as well: month 13 parses to NaN,
  // which isn't greater than anything.
  if (!(end > now())) throw new Refusal(2000, '预约时间已过，请重新选择')
  return { day: written, hours }
}

function preview(user: User, asked: Wanted, fields: Fields) {
  const { service, specification, cents, count, record } = asked
  // Without a usable address_id this finds nothing, and the default address steps in; there may be
  // none of either.
  const chosen = addressesOf(user).find(({ id }) => id === Number(fields.address_id))
  const address = chosen ?? addressesOf(user).find(({ isDefault }) => isDefault)
  const bill = billOf(asked)
  const { address_id, user_coupon_id, cash_coupon_id } = fields
  // Savings are proposed only on a first preview. After that the customer's choice stands, even if
  // it is to use none.
  const isFirst = isFirstPreview(address_id, user_coupon_id, cash_coupon_id)
  const { coupon, voucher } = savingsFor(user, bill, fields, isFirst)
  const shop = sellerOf(service)
  // order_amount is the bill less both savings: 10000 cents with a coupon of 1500 and a voucher of
  // 500 leave 8000.
  return {
    ...addressRecord(address),
    shop_id: shop.id,
    shop_name: shop.name,
    service_name: service.name,
    spec_name: specification?.spec_name ?? '',
    goods_label: service.label,
    cover_pic: record.cover_pic,
    goods_price: yuanText(cents),
    goods_num: count,
    user_coupon_id: savingId(coupon),
    cash_coupon_id: savingId(voucher),
    cash_coupon_money: yuanText(voucher?.cents ?? 0),
    order_amount: yuanText(bill.cents - (coupon?.cents ?? 0) - (voucher?.cents ?? 0)),
    is_bank_activity_goods: record.is_bank_activity_goods,
    bank_activity: record.bank_activity,
  }
}

/** Unlike a preview it replaces no choice by another: the customer hasn't seen that price. */
function place(user: User, asked: Wanted, fields: Fields) {
  // Address, time and savings are all checked before placeHomeOrder is called, so a refusal leaves
  // no order behind.
  const { service, specification, cents, count, activity_id } = asked
  const address = needed(
    addressesOf(user).find(({ id }) => id === Number(fields.address_id)),
    '请选择服务地址',
  )
  const time = hoursWanted(fields.service_time_day, fields.service_time_hour)
  const { coupon, voucher } = savingsFor(user, billOf(asked), fields)
  // savingsFor silently leaves out what can't be used, so an id that was sent but brought no
  // saving has to be caught here, or the customer would pay more than expected.
  if (Number(fields.user_coupon_id) && !coupon) throw new Refusal(2000, '优惠券已不可用，请重新选择')
  if (Number(fields.cash_coupon_id) && !voucher) throw new Refusal(2000, '代金券已不可用，请重新选择')
  // Address and service are copied into the order, so later changes to either don't alter what was
  // booked.
  const order = placeHomeOrder(user, {
    ...time,
    address: structuredClone(address),
    voucher,
    shop_id: service.shop_id,
    bought: {
      service: structuredClone(service) as HomeService,
      cents,
      count,
      coupon,
      note: fields.user_note ?? '',
      goods_spec_id: specification?.goods_spec_id,
      spec_name: specification?.spec_name ?? '',
      activity_id,
    },
  })
  // When savings cover everything there is nothing to charge, so the order counts as paid at once.
  // Otherwise it waits for toPayHome.
  if (!totalsOf(order).due) settle(order, PayType.balance)
  return { order_id: order.id }
}

function settle(order: HomeOrder, pay_type: number) {
  // Payment must come first, because the shop is told only if the order is 'open' afterwards.
  payHomeOrder(order, pay_type)
  if (order.state === 'open') tellShop(order, '您有新的订单')
}

serveUser(FamilyOrderApi.buyService, (fields, user) => {
  const asked = wanted(fields)
  const isOrdered = Number(fields.type) === PLACE
  checkShown(user, `service ${fields.service_id}`, [fields.goods_spec_id, asked.count, asked.cents], isOrdered)
  // Previews are tested too, and the order is tested again, since stock and earlier bookings may
  // have changed in between.
  const obstacle = obstacleTo(user, asked)
  if (obstacle) throw new Refusal(2000, obstacle)
  return isOrdered ? place(user, asked, fields) : preview(user, asked, fields)
})

serveUser(FamilyOrderApi.userCouponList, (fields, user) => {
  const savings = homeSavingsOf(user, billOf(wanted(fields)), 'coupon')
  return new TopLevel({ list: savingRows(savings, fields.user_coupon_id) })
})

serveUser(FamilyOrderApi.userCashCouponList, (fields, user) => {
  const savings = homeSavingsOf(user, billOf(wanted(fields)), 'voucher')
  return new TopLevel({ list: savingRows(savings, fields.cash_coupon_id) })
})

const paymentOf = (user: User, order_id: string) => {
  const order = ownServiceOrder(user, order_id)
  return { order, pay_momey: yuanText(totalsOf(order).due) }
}

serveUser(FamilyOrderApi.checkIsPayMoney, ({ order_id }, user) => {
  const { order, pay_momey } = paymentOf(user, order_id)
  // A paid order is reported as paid whatever its state. One without a payment must still be
  // 'unpaid', so that an amount isn't offered for an order that can no longer be paid.
  if (!order.pay_type) mustBe(order, 'unpaid')
  return { is_pay: order.pay_type ? 2 : 1, pay_momey }
})

serveUser(FamilyOrderApi.checkIsBuyHome, ({ order_id }, user) => {
  const { order, pay_momey } = paymentOf(user, order_id)
  // This variant doesn't check the state. A pay_type of 0 means that nothing has been paid yet.
  return { pay_status: order.pay_type ? 2 : 1, pay_momey, pay_type: order.pay_type ?? 0 }
})

serveUser(FamilyOrderApi.toPayHome, ({ order_id, pay_type }, user) => {
  const { order } = paymentOf(user, order_id)
  mustBe(order, 'unpaid')
  return charge(pay_type, {
    key: billKeyOf(order),
    title: order.bought.service.name,
    cents: totalsOf(order).due,
    // Its time may run out while the payment app is open.
    onPaid: () => mustBe(order, 'unpaid'),
    // The order changes only here; onPaid merely checks it. The request's pay_type is text, hence
    // the conversion.
    onNotice: () => settle(order, Number(pay_type)),
  })
})

serveUser(FamilyOrderApi.toPayDifferencePrices, ({ order_id, pay_type }, user) => {
  const order = ownServiceOrder(user, order_id)
  // The check comes before the difference is read, which the code below takes for granted on an
  // 'offered' order.
  mustBe(order, 'offered')
  return charge(pay_type, {
    key: differenceKeyOf(order),
    title: `${order.bought.service.name}补差价`,
    cents: order.difference!.cents,
    onPaid: () => mustBe(order, 'offered'),
    onNotice() {
      if (order.state !== 'offered') return // its shop may have cancelled it meanwhile
      settleMore(order, true)
      tellShop(order, '用户已补差价')
    },
  })
})
