import { centsOf, yuanText } from '../money'
import { byId, region, timeOf, timeText, type Fact } from '../region'
import type { User } from '../region/users'
import { agoText, distanceText, newestFirst } from './lists'
import { authorRecord } from './people'
import { routeOf } from './rides'
import { addressOf } from './shops'

type Asked = 'goods' | 'fee' | 'text' | 'at'
export type Errand = Fact<'errands'> & Required<Pick<Fact<'errands'>, Asked>>

const isErrand = (one: Fact<'errands'>): one is Errand => ['buy', 'send'].includes(one.kind)

/** In every state; the file has couriers and their routes too. */
export const errands = () => region.errands.filter(isErrand)

/** What a courier can take. */
export const openErrands = () => newestFirst(errands().filter(({ state }) => state === 'open'))

export const isCourier = (user: User) =>
  region.errands.some(({ kind, person_id }) => kind === 'courier' && person_id === user.id)

/** Where it begins or ends: at home, unless it says otherwise. */
function endOf(errand: Errand, end: 'from' | 'to') {
  const shop_id = errand[`${end}_shop_id`]
  if (shop_id) return byId(region.shops, shop_id)
  const person = byId(region.people, errand[`${end}_person_id`] ?? errand.person_id)
  return byId(region.places, errand[`${end}_place_id`] ?? person.place_id)
}

/** Nowhere when it is to be bought wherever the courier likes. */
const fromOf = (errand: Errand) =>
  errand.kind === 'send' || errand.from_shop_id || errand.from_place_id ? endOf(errand, 'from') : undefined

/** An errand as a row of a list. Anyone can read it, so it names no door. */
export function taskRecord(errand: Errand) {
  const [from, to] = [fromOf(errand), endOf(errand, 'to')]
  const { kind, price = 0, fee } = errand
  return {
    order_id: errand.id,
    type: kind === 'buy' ? 1 : 2,
    goods_name: errand.goods,
    is_insured: errand.insured ? 1 : 2,
    goods_weight: errand.weight && `${errand.weight}kg`,
    number: errand.count,
    publish_time: agoText(errand.at),
    distance: from ? distanceText(to, String(from.lng), String(from.lat)) : '就近',
    goods_price: yuanText(centsOf(price)),
    freight_fee: yuanText(centsOf(fee)),
    // The town's platform takes nothing for itself.
    service_fee: '0.00',
    order_amount: yuanText(centsOf(price) + centsOf(fee)),
    buy_type: kind === 'buy' ? (from ? 1 : 2) : 0,
    address_info: from ? addressOf(from) : '',
    shop_name: from?.name ?? '',
    user_address_info: addressOf(to) + to.name,
    remarks: errand.text,
    is_ad: 2,
  }
}

/** A courier's trip as a row of a list. */
export function routeRecord(trip: Fact<'errands'>) {
  const route = routeOf(trip)
  const courier = region.errands.find(({ kind, person_id }) => kind === 'courier' && person_id === trip.person_id)!
  return {
    id: trip.id,
    ...authorRecord(trip.person_id),
    evaluate_star: courier.score,
    set_out_time: timeText(timeOf(trip.starts_at!)).slice(0, 16),
    departure_address: route[0],
    destination_address: route.at(-1),
    car_type: courier.motor ? 1 : 2,
    car_classify_name: courier.vehicle,
    health_log: { temperature: '36.5℃', is_vaccine: 1, is_nuclein: 1 },
    is_ad: 2,
  }
}
