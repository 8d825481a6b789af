import { centsOf, yuanText } from '../money'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'
import { agoText, distanceText, newestFirst } from './lists'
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

/** Whatever is to be bought comes from a certain place, or from anywhere. */
const isAnywhere = ({ kind, from_shop_id, from_place_id }: Errand) => kind === 'buy' && !from_shop_id && !from_place_id

/** An errand as a row of a list. Anyone can read it, so it names no door. */
export function taskRecord(errand: Errand) {
  const [from, to] = [endOf(errand, 'from'), endOf(errand, 'to')]
  const isPurchase = errand.kind === 'buy'
  const named = !isAnywhere(errand)
  const { price = 0, fee } = errand
  return {
    order_id: errand.id,
    type: isPurchase ? 1 : 2,
    goods_name: errand.goods,
    is_insured: errand.insured ? 1 : 2,
    goods_weight: errand.weight && `${errand.weight}kg`,
    number: errand.count,
    publish_time: agoText(errand.at),
    distance: named ? distanceText(to, String(from.lng), String(from.lat)) : '就近',
    goods_price: yuanText(centsOf(price)),
    freight_fee: yuanText(centsOf(fee)),
    // The town's platform takes nothing for itself.
    service_fee: '0.00',
    order_amount: yuanText(centsOf(price) + centsOf(fee)),
    buy_type: isPurchase ? (named ? 1 : 2) : undefined,
    address_info: named ? addressOf(from) : '',
    shop_name: named ? from.name : '',
    user_address_info: addressOf(to) + to.name,
    remarks: errand.text,
    is_ad: 2,
  }
}
