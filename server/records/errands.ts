import { ErrandFilter, ErrandStatus, ErrandType, Review } from '@/utils/numberings'
import { secondsUntil } from '../clock'
import { courierOf } from '../state/couriers'
import { courierPositions, errandOrders, type ErrandOrder, type Slot, type Stop } from '../state/errandBook'
import { differenceOf, isIn, payDeadlineOf, premiumOf, serviceFeeOf, timeSlots, totalOf } from '../state/errandSteps'
import { healthOf } from '../state/healthReports'
import { yuanText } from '../money'
import { byId, region, timeOf, timeText } from '../region'
import type { User } from '../region/users'
import { errandReviews } from './errandReviews'
import { agoText, distanceText, newestFirst } from './lists'
import { authorRecord } from './people'
import type { Point } from './places'

/** What a courier can take: nobody brings what they have published themselves. */
export const openErrands = (user?: User) =>
  newestFirst(errandOrders().filter((order) => isIn(order, 'open') && order.user_id !== user?.id))

/** As the wire numbers it: the order's own status, that of its review, and the filter of its publisher's list. */
const NUMBERS: Record<ErrandOrder['state'], [order_status: number, examine_status: number, filter: number]> = {
  unpaid: [ErrandStatus.unpaid, 0, ErrandFilter.unpaid],
  review: [ErrandStatus.published, Review.waiting, ErrandFilter.review],
  open: [ErrandStatus.published, Review.approved, ErrandFilter.open],
  refused: [ErrandStatus.published, Review.refused, ErrandFilter.refused],
  taken: [ErrandStatus.taken, Review.approved, ErrandFilter.taken],
  changed: [ErrandStatus.changed, Review.approved, ErrandFilter.changed],
  underway: [ErrandStatus.onItsWay, Review.approved, ErrandFilter.onItsWay],
  delivered: [ErrandStatus.delivered, Review.approved, ErrandFilter.delivered],
  cancelled: [ErrandStatus.cancelled, Review.approved, ErrandFilter.cancelled],
}

export const statusOf = ({ state }: ErrandOrder) => NUMBERS[state][0]

export const fitsFilter = ({ state }: ErrandOrder, filter: string) =>
  !Number(filter) || NUMBERS[state][2] === Number(filter)

export const isOfType = ({ kind }: ErrandOrder, type: string) => ErrandType[kind] === Number(type)

/** A text as typed, up to the house. */
const withoutDoor = (text: string) => text.replace(/\d+(栋|幢|号楼|单元|室).*$|\d+号$/, '')

/** For couriers who haven't taken it. */
const withoutDoors = ({ sender, recipient, ...order }: ErrandOrder): ErrandOrder => ({
  ...order,
  sender: sender && { ...sender, text: withoutDoor(sender.text) },
  recipient: { ...recipient, text: withoutDoor(recipient.text) },
})

/** Where its courier goes next. What may be bought anywhere begins at the door. */
export const nextStopOf = (order: ErrandOrder): Point =>
  (isIn(order, 'open', 'taken') && (order.sender ?? order.shop)) || order.recipient

/** For who carries it, or might: how far that is from where they are. */
export const wayTo = (order: ErrandOrder, { lng, lat }: Partial<Record<'lng' | 'lat', string | number>> = {}) => ({
  distance: distanceText(nextStopOf(order), String(lng), String(lat)) || '未知',
})

/** An errand as a row of a list. Anyone can read it, so it names no door. Its `distance` is how far it goes. */
export function taskRecord(order: ErrandOrder) {
  const { shop, sender, recipient, weight } = order
  const from = sender ?? shop
  return {
    order_id: order.id,
    type: ErrandType[order.kind],
    goods_name: order.goods,
    is_insured: order.insuredCents ? 1 : 2,
    goods_weight: sender && `${weight}kg`,
    number: order.count,
    publish_time: agoText(order.at),
    distance: from ? distanceText(recipient, String(from.lng), String(from.lat)) : '就近',
    goods_price: yuanText(order.priceCents ?? 0),
    freight_fee: yuanText(order.feeCents),
    service_fee: yuanText(serviceFeeOf(order.priceCents)),
    order_amount: yuanText(totalOf(order)),
    buy_type: sender ? 0 : shop ? 1 : 2,
    address_info: shop?.address_info ?? withoutDoor(sender?.text ?? ''),
    shop_name: shop?.shop_name ?? '',
    user_address_info: withoutDoor(recipient.text),
    remarks: order.remarks,
    is_ad: 2,
  }
}

const stopFields = (side: 'sender' | 'recipient', stop?: Stop) => ({
  [`${side}_id`]: stop?.address_id ?? '',
  [`${side}_linkman`]: stop?.linkman ?? '',
  [`${side}_phone`]: stop?.phone ?? '',
  [`${side}_address_info`]: stop?.text ?? '',
  [`${side}_address_lat`]: stop?.lat ?? '',
  [`${side}_address_lng`]: stop?.lng ?? '',
})

const slotFields = (deed: 'pick_up' | 'send', slot?: Slot, anyTime = '') => ({
  [`${deed}_goods_day_time`]: slot?.day ?? anyTime,
  [`${deed}_goods_time_id`]: slot?.time_id ?? 0,
  [`${deed}_goods_time_name`]: timeSlots.find(({ id }) => id === slot?.time_id)?.set_name ?? '',
})

/** An errand as a row of the list of who has published or carries it. */
export const errandRow = (order: ErrandOrder) => ({
  ...taskRecord(order),
  ...stopFields('sender', order.sender),
  ...stopFields('recipient', order.recipient),
  ...slotFields('pick_up', order.pickUp),
  ...slotFields('send', order.deliver, '任意时间'),
  address_info: order.shop?.address_info ?? order.sender?.text ?? '',
  user_address_info: order.recipient.text,
  lat: order.shop?.lat ?? '',
  lng: order.shop?.lng ?? '',
  order_sn: timeText(timeOf(order.at)).replace(/\D/g, '') + order.id,
  create_time: timeText(timeOf(order.at)),
  order_status: NUMBERS[order.state][0],
  examine_status: NUMBERS[order.state][1],
})

function courierFields(courier_id: number) {
  const { user_name, user_pic } = authorRecord(courier_id)
  const position = courierPositions.get(courier_id)
  return {
    user_name,
    user_pic,
    cargo_man_phone: byId(region.people, courier_id).phone,
    cargo_man_lat: position?.lat ?? '',
    cargo_man_lng: position?.lng ?? '',
    evaluate_star: courierOf(courier_id).score,
    health_log: healthOf(courier_id),
  }
}

/** The difference as a publisher settles it: 1 = to be paid, 2 = to be given back. */
function differenceFields(order: ErrandOrder) {
  const cents = differenceOf(order)
  if (!cents) return { price_difference: yuanText(0), price_difference_type: 0, price_difference_refund_status: 0 }
  return {
    price_difference: yuanText(Math.abs(cents)),
    price_difference_type: cents > 0 ? 1 : 2,
    price_difference_refund_status: isIn(order, 'underway', 'delivered') ? 2 : 1,
  }
}

/** An errand's page, for its publisher or whoever carries it or might. */
export function errandDetail(order: ErrandOrder, user: User, position?: Point) {
  const { priceCents = 0, formerCents = priceCents, insuredCents = 0, courier_id } = order
  const isPublisher = order.user_id === user.id
  const hasCode = isPublisher && isIn(order, 'underway', 'delivered')
  const { byPublisher, byCourier } = errandReviews(order.id)
  return {
    ...errandRow(isPublisher || courier_id ? order : withoutDoors(order)),
    ...(!isPublisher && !isIn(order, 'delivered', 'cancelled') && wayTo(order, position)),
    ...differenceFields(order),
    ...(courier_id && courierFields(courier_id)),
    is_cargo_man: isPublisher ? 2 : 1,
    examine_reason: order.reason ?? '',
    order_expire_time: isIn(order, 'unpaid') ? Math.ceil(secondsUntil(payDeadlineOf(order)) / 60) : 0,
    user_evaluate_status: byPublisher ? 2 : 1,
    cargo_man_evaluate_status: byCourier ? 2 : 1,
    receiving_goods_code: hasCode ? order.code : '',
    time_list: order.history.map(({ title, time }) => ({ name: `${title}：${timeText(time)}` })),
    goods_pic: order.photos,
    price: yuanText(priceCents),
    old_goods_price: yuanText(formerCents),
    insured_price: yuanText(insuredCents),
    premium: yuanText(premiumOf(order)),
  }
}
