// What a form has fetched or bought, as an errand that waits for its payment.
import { DeliverApi } from '@/api/DeliverApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { needed, Refusal, serve, serveUser } from '../answers'
import { now } from '../clock'
import { placeErrand, type Slot, type Stop } from '../state/errandBook'
import { endOf, insurance, timeSlots } from '../state/errandSteps'
import { centsOf } from '../money'
import { ordersSoldBy } from '../state/orderBook'
import { addressBookOf, areaText, positionOf, type Destination } from '../records/addresses'
import { numberOf, textOf } from '../records/forms'
import { sites, type Point } from '../records/places'
import { byId } from '../region'
import type { User } from '../region/users'

// The limit told here is the one that addHelpSend enforces, as both read `insurance`.
serve(DeliverApi.getInsuredInfo, () => ({
  is_insured: 1,
  insured_price: `${insurance.most}元`,
  insured_rate: `${insurance.rate * 100}%`,
}))

serve(DeliverApi.getReceivingGoodsTimeList, () => timeSlots)

/** The place or shop that an address names, else one in its street or district. */
function siteIn(address: string) {
  // The field is tested first because an empty text is contained in every address and would match
  // at once.
  const named = (field: 'address' | 'street' | 'district') =>
    sites.find((site) => site[field] && address.includes(site[field]))
  // From the narrowest to the widest: were the district tried first, it would hide a better match.
  // An address that ends with a street, such as 澄溪市临禾区青澜街道, can be placed by that street. Among
  // equal matches the first in `sites` wins.
  return named('address') ?? named('street') ?? named('district')
}

/**
 * A stop can't be made without coordinates: an address that has no site is refused here, with
 * `who` naming the side it belongs to.
 */
function stopAt({ linkman, phone, detail, area }: Destination, site: Point | undefined, who: string): Stop {
  const { lng, lat } = needed(site, `${who}的地址不在服务范围内`)
  return { linkman, phone, text: areaText({ area }) + detail, lng, lat }
}

/** Somebody in the user's address book. */
function knownStop(user: User, address_id: string, who: string): Stop {
  // Only the user's own book is searched, so another user's id gets the same answer as none. A
  // missing id becomes NaN, which equals no id.
  const address = needed(
    addressBookOf(user, 'errands').find(({ id }) => id === Number(address_id)),
    `请选择${who}`,
  )
  return { ...stopAt(address, positionOf(address), who), address_id: address.id }
}

/** Where a shop's order goes: that is for the order to say, not for the form. */
function buyerStop(user: User, order_id: number): Stop {
  // Looked up among the orders this user has sold, so nobody can read a buyer's address through
  // another shop's order.
  const address = needed(byId(ordersSoldBy(user), order_id).address, '该订单没有收货地址')
  return stopAt(address, siteIn(areaText(address) + address.detail), '收件人')
}

/** Nothing for any time. */
function slotOf(day: string, time_id: string, called: string): Slot | undefined {
  // Without a day the time id isn't looked at.
  if (!day) return undefined
  const { id } = needed(
    timeSlots.find((slot) => slot.id === Number(time_id)),
    `请选择${called}`,
  )
  // The picker leaves out leading zeros: 2026-12-9 becomes 2026-12-09. Days are compared as text
  // later, which works only at equal length.
  const [year, month, date] = day.split('-')
  const slot = { day: [year, month?.padStart(2, '0'), date?.padStart(2, '0')].join('-'), time_id: id }
  // The end of the slot counts, so at 13:00 one from 12:00 to 14:00 can still be chosen. Written
  // as a negated `>`, the test also refuses a day that can't be read, whose end would be NaN; `<=`
  // would let it through.
  if (!(endOf(slot) > now())) throw new Refusal(2000, `${called}已过，请重新选择`)
  return slot
}

serveUser(DeliverOrderApi.addHelpBuy, (form, user) => {
  const isAtPlace = form.buy_type !== '2'
  const address_info = form.address_info ?? ''
  // False when the goods may be bought anywhere, which leaves `shop` undefined below. The inner
  // check is for a missing address, the outer one for an address with no site.
  const site = isAtPlace && needed(siteIn(needed(address_info, '请选择定点购买地址')), '购买地址不在服务范围内')
  // The fields are worked out in the order written, before placeErrand is called. The first bad
  // one decides the message, and nothing is placed.
  const { id: order_id } = placeErrand(user, {
    kind: 'buy',
    recipient: knownStop(user, form.recipient_id, '收件人'),
    shop: site ? { shop_name: form.shop_name ?? '', address_info, lng: site.lng, lat: site.lat } : undefined,
    deliver: slotOf(form.send_goods_day_time, form.send_goods_time_id, '送达时间'),
    goods: textOf(form, 'goods_name', '物品名称'),
    count: String(numberOf(form, 'number', '数量', 1)),
    priceCents: centsOf(numberOf(form, 'price', '物品总价', 0.01)),
    remarks: form.remarks ?? '',
  })
  return { order_id }
})

serveUser(DeliverOrderApi.addHelpSend, (form, user) => {
  const goods_order_id = Number(form.shop_order_id) || undefined
  const sender = knownStop(user, form.sender_id, '寄件人')
  // With a shop's order the recipient comes from that order, and the recipient_id of the form
  // isn't read.
  const recipient = goods_order_id ? buyerStop(user, goods_order_id) : knownStop(user, form.recipient_id, '收件人')
  const pickUp = slotOf(form.pick_up_goods_day_time, form.pick_up_goods_time_id, '取货时间')
  const deliver = slotOf(form.send_goods_day_time, form.send_goods_time_id, '送达时间')
  // Compared only when both times are given. Padded days sort as text; on the same day the slot
  // ids decide, so timeSlots must keep its ids rising through the day. Fetching and bringing in
  // the same slot is allowed.
  if (
    pickUp &&
    deliver &&
    (deliver.day < pickUp.day || (deliver.day === pickUp.day && deliver.time_id < pickUp.time_id))
  )
    throw new Refusal(2000, '送货时间不能早于取货时间')
  // No insured price means no insurance: the 0 ends as undefined in insuredCents.
  const insured = form.insured_price ? numberOf(form, 'insured_price', '保价金额') : 0
  if (insured > insurance.most) throw new Refusal(2000, `保价金额最高${insurance.most}元`)
  const { id: order_id } = placeErrand(user, {
    kind: 'send',
    sender,
    recipient,
    pickUp,
    deliver,
    goods: textOf(form, 'goods_name', '物品名称'),
    weight: Number(form.goods_weight) || 0,
    insuredCents: centsOf(insured) || undefined,
    remarks: form.remarks ?? '',
    goods_order_id,
  })
  return { order_id }
})
