// All the errands of the town, and what they cost.
import { Distribution } from '@/utils/numberings'
import { Refusal } from '../answers'
import { isIn, newErrand } from './errandSteps'
import { ordersSoldBy } from './orderBook'
import { distributionOf, ship, type GoodsOrder } from './orders'
import { readyErrands } from './readyErrands'
import { metresApart, type Point } from '../records/places'
import { byId, idsAfter, inSeconds, region } from '../region'
import type { User } from '../region/users'

/** One end of an errand. */
export interface Stop {
  linkman: string
  phone: string
  text: string
  lat: number
  lng: number
  address_id?: number
}

/** Two hours of a day, "2026-12-28". */
export interface Slot {
  day: string
  /** Of `timeSlots`. */
  time_id: number
}

/** What its publisher says of it. */
export interface ErrandContent {
  kind: 'buy' | 'send'
  goods: string
  remarks: string
  recipient: Stop
  /** Of what is sent. */
  sender?: Stop
  /** Where something is to be bought; without it wherever the courier likes. */
  shop?: Point & { shop_name: string; address_info: string }
  count?: string
  /** For all the goods to be bought: after a correction what the courier has paid. */
  priceCents?: number
  /** In kg. */
  weight?: number
  insuredCents?: number
  /** When to fetch it and when to bring it; without a slot at any time. */
  pickUp?: Slot
  deliver?: Slot
  /** The shop's order that it carries. */
  goods_order_id?: number
}

export interface ErrandOrder extends ErrandContent {
  id: number
  user_id: number
  /** Once it is taken. */
  courier_id?: number
  /** `changed`: the courier has corrected the price of the goods, and its publisher hasn't yet agreed. */
  state: 'unpaid' | 'review' | 'refused' | 'open' | 'taken' | 'changed' | 'underway' | 'delivered' | 'cancelled'
  /** When it was published, as the region tells times. */
  at: string
  history: { title: string; time: number }[]
  /** For bringing it. */
  feeCents: number
  paidCents: number
  /** What a courier who has given it up owes its publisher. */
  damagesCents?: number
  /** The price before the courier's correction. */
  formerCents?: number
  /** Why it was refused. */
  reason?: string
  /** The courier's, of the goods. */
  photos: string[]
  /** The recipient tells it the courier at the door. */
  code: string
  /** Its publisher has taken it off the list. */
  isDeleted?: boolean
  /** Who has heard what a cancellation costs. */
  toldDamages: number[]
}

/** Where each courier last opened the errands' home, by their id. Not all have. */
export const courierPositions = new Map<number, Point>([
  [1015, byId(region.places, 136)],
  [1134, byId(region.places, 130)],
])

let orders: ErrandOrder[] | undefined

/** Made when first asked for: they need the region's time, which a test may still want to set. */
export const errandOrders = () => (orders ??= readyErrands())

export const errandsOf = (user: User) =>
  errandOrders().filter(({ user_id, isDeleted }) => user_id === user.id && !isDeleted)

export const errandsCarriedBy = (user: User) => errandOrders().filter(({ courier_id }) => courier_id === user.id)

const BASE_CENTS = 600
const CENTS_PER_KM = 150
const CENTS_PER_KG = 100

/** Two kilometres and five kilograms are within the base fee. */
function feeOf({ sender, shop, recipient, weight = 0 }: ErrandContent) {
  const from = sender ?? shop ?? recipient
  const km = metresApart(from, recipient) / 1000
  return BASE_CENTS + Math.ceil(Math.max(0, km - 2)) * CENTS_PER_KM + Math.ceil(Math.max(0, weight - 5)) * CENTS_PER_KG
}

/** Which carries a shop's order, or is to. */
export const errandFor = ({ id }: GoodsOrder) =>
  errandOrders().find((order) => order.goods_order_id === id && !isIn(order, 'refused', 'cancelled'))

/** The shop's order goes with it, until the errand comes to nothing. */
function handOver(user: User, goods_order_id: number) {
  const order = byId(ordersSoldBy(user), goods_order_id)
  if (distributionOf(order) !== Distribution.errand) throw new Refusal(2000, '该订单不通过捎货配送')
  ship(order, {})
}

/** Published and waiting for its payment. */
export function placeErrand(user: User, content: ErrandContent) {
  if (content.goods_order_id) handOver(user, content.goods_order_id)
  const priced = { ...content, feeCents: feeOf(content) }
  const order = newErrand(idsAfter(errandOrders())(), user.id, priced, inSeconds(-1))
  errandOrders().push(order)
  return order
}
