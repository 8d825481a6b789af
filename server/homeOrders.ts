// What residents have had done at home: services that they have booked, and needs for which shops bid.
import { randomInt } from 'node:crypto'
import { Refusal } from './answers'
import { now, schedule } from './clock'
import { centsOf } from './money'
import type { Saving } from './orders'
import { isPaid } from './payments'
import { photo } from './pictures/photo'
import { addressBookOf, townArea, type Destination } from './records/addresses'
import { allHomeServices, specificationOf, type HomeService } from './records/services'
import { byId, dayText, idsAfter, region, timeOf, timeText, type Fact } from './region'
import type { User } from './region/users'

/** An order's `order_status`. */
export const HomeOrderStatus = {
  unpaid: 1,
  open: 2,
  agreed: 3,
  offered: 4,
  begun: 5,
  done: 6,
  cancelled: 7,
} as const
export type HomeOrderState = keyof typeof HomeOrderStatus

interface Bought {
  /** A copy: what its shop changes later doesn't reach it. */
  service: HomeService
  goods_spec_id?: number
  spec_name: string
  /** Of one. */
  cents: number
  count: number
  coupon?: Saving
  note: string
}

/** What a shop asks for on top of the bounty. */
export interface Bid {
  id: number
  shop_id: number
  cents: number
}

interface Need {
  id: number
  /** In two levels. */
  classes: string[]
  text: string
  pictures: string[]
  /** 0 whoever, 1 a man, 2 a woman. */
  sex: number
  bountyCents: number
  bids: Bid[]
}

/** One bid that the customer has settled on. It is paid under an id of its own. */
export interface Deal {
  id: number
  order: NeedOrder
  bid: Bid
  voucher?: Saving
}

export interface HomeOrder {
  id: number
  user_id: number
  state: HomeOrderState
  history: { title: string; time: number }[]
  /** A copy. */
  address: Destination
  /** As 2026-12-30, and as 16:00-17:00. */
  day: string
  hours: string
  /** Read at the beginning and at the end. */
  codes: string[]
  voucher?: Saving
  /** A `PayType`, once it is paid. */
  pay_type?: number
  /** Who does it, once that is settled. */
  shop_id?: number
  bought?: Bought
  need?: Need
  deletedBy: Set<number>
}
export type ServiceOrder = HomeOrder & { bought: Bought }
export type NeedOrder = HomeOrder & { need: Need }

const TIME_TO_PAY = 30 * 60_000

let orders: HomeOrder[] | undefined

/** Made when first asked for: they need the region's time, which a test may still want to set. */
export const homeOrders = () => (orders ??= readyOrders())

export const homeOrdersOf = (user: User) =>
  homeOrders().filter(({ user_id, deletedBy }) => user_id === user.id && !deletedBy.has(user.id))

export const isNeed = (order: HomeOrder): order is NeedOrder => !!order.need
const isBought = (order: HomeOrder): order is ServiceOrder => !!order.bought

export const ownNeed = (user: User, order_id: string) => byId(homeOrdersOf(user).filter(isNeed), order_id)
export const ownServiceOrder = (user: User, order_id: string) => byId(homeOrdersOf(user).filter(isBought), order_id)

/** How many of a service the user has ordered. */
export const bookedBy = (user: User, { id }: HomeService) =>
  homeOrders()
    .filter(isBought)
    .filter(({ user_id, state, bought }) => user_id === user.id && state !== 'cancelled' && bought.service.id === id)
    .reduce((sum, { bought }) => sum + bought.count, 0)

export const billKeyOf = ({ id }: { id: number }) => `home order ${id}`

export function mustBe(order: HomeOrder, ...states: HomeOrderState[]) {
  if (states.includes(order.state)) return
  throw new Refusal(2000, order.state === 'cancelled' ? '订单已取消' : '订单状态已变化，请刷新后再试')
}

/** In cents: what it costs, what is taken off, and what is left to pay. */
export function totalsOf({ need, bought, voucher, shop_id }: HomeOrder) {
  const extra = need?.bids.find((bid) => bid.shop_id === shop_id)?.cents ?? 0
  const price = bought ? bought.cents * bought.count : (need?.bountyCents ?? 0) + extra
  const saved = { coupon: bought?.coupon?.cents ?? 0, voucher: voucher?.cents ?? 0 }
  return { price, ...saved, due: price - saved.coupon - saved.voucher }
}

function move(order: HomeOrder, state: HomeOrderState, title: string, time = now()) {
  order.state = state
  order.history = [...order.history, { title, time }]
}

export const cancelHomeOrder = (order: HomeOrder, time?: number) => {
  move(order, 'cancelled', '取消时间', time)
  hold(order, false)
}

export const payHomeOrder = (order: HomeOrder, pay_type: number, time?: number) => {
  order.pay_type = pay_type
  move(order, 'open', '支付时间', time)
}

/** A shop bids for a need, once. */
export function bid(order: NeedOrder, shop_id: number, cents: number, time?: number) {
  mustBe(order, 'open', 'offered')
  if (order.need.bids.some((one) => one.shop_id === shop_id)) throw new Refusal(2000, '您已抢过该需求')
  order.need.bids.push({ id: newBidId(), shop_id, cents })
  if (order.state === 'open') move(order, 'offered', '抢单时间', time)
}

/** The need is given to the shop whose bid is paid. */
export function settleDeal({ order, bid, voucher }: Omit<Deal, 'id'>, time?: number) {
  mustBe(order, 'offered')
  Object.assign(order, { shop_id: bid.shop_id, voucher })
  if (voucher) voucher.copy.isSpent = true
  move(order, 'agreed', '接单时间', time)
}

export const beginWork = (order: HomeOrder, time?: number) => move(order, 'begun', '开始服务时间', time)
export const endWork = (order: HomeOrder, time?: number) => move(order, 'done', '完成时间', time)

/** Takes stock, coupon and voucher for an order, or gives them back. */
function hold({ bought, voucher }: HomeOrder, isHeld: boolean) {
  for (const saving of [bought?.coupon, voucher]) if (saving) saving.copy.isSpent = isHeld
  if (!bought) return
  const service = allHomeServices().find(({ id }) => id === bought.service.id)
  if (!service) return
  for (const shelf of [service, specificationOf(service, bought.goods_spec_id)])
    if (shelf?.stock !== undefined) shelf.stock += isHeld ? -bought.count : bought.count
}

type Placed = Pick<HomeOrder, 'address' | 'day' | 'hours' | 'voucher' | 'shop_id' | 'bought' | 'need'>

const newCode = () => String(randomInt(1e7, 1e8))

function newOrder(id: number, user_id: number, placed: Placed, time = now()): HomeOrder {
  const order: HomeOrder = {
    ...placed,
    ...{ id, user_id, state: 'unpaid', codes: [newCode(), newCode()], deletedBy: new Set() },
    history: [{ title: '下单时间', time }],
  }
  schedule(time + TIME_TO_PAY, () => {
    // The money may have come while its notice hasn't.
    if (order.state === 'unpaid' && !isPaid(billKeyOf(order))) cancelHomeOrder(order)
  })
  return order
}

export function placeHomeOrder(user: User, placed: Placed) {
  const order = newOrder(idsAfter(homeOrders())(), user.id, placed)
  homeOrders().push(order)
  hold(order, true)
  return order
}

// Needs and bids of the town keep their place in its files: 7101 is order 7801.

type Wanted = 'person_id' | 'text' | 'wanted_at' | 'budget' | 'state' | 'at'
type NeedFact = Fact<'services'> & Required<Pick<Fact<'services'>, Wanted>>

const newBidId = idsAfter([{ id: 70_000 }])
export const newNeedId = idsAfter(region.services)
const ORDERS_AFTER = 700
const SEXES = ['', '男', '女']

const STEPS: Record<HomeOrderState, ((order: NeedOrder, time: number) => void)[]> = {
  unpaid: [],
  open: [paid],
  offered: [paid],
  agreed: [paid, agreed],
  begun: [paid, agreed, beginWork],
  done: [paid, agreed, beginWork, endWork],
  cancelled: [paid, cancelHomeOrder],
}
function paid(order: HomeOrder, time: number) {
  payHomeOrder(order, 1, time)
}
function agreed(order: NeedOrder, time: number) {
  const chosen = order.need.bids.find(({ shop_id }) => shop_id === order.shop_id)
  if (chosen) settleDeal({ order, bid: chosen }, time)
}

const hourText = (time: number) => timeText(time).slice(11, 13)

function readyNeed(fact: NeedFact) {
  const { id, classes, text, photos, sex = '', budget, offers = [], state, shop_id } = fact
  const begun = timeOf(fact.at)
  const wanted = timeOf(fact.wanted_at)
  const order = newOrder(
    id + ORDERS_AFTER,
    fact.person_id,
    {
      address: addressOf(fact),
      day: dayText(wanted),
      hours: `${hourText(wanted)}:00-${hourText(wanted + 2 * 3_600_000)}:00`,
      need: {
        ...{ id, classes, text, bids: [] },
        pictures: photos.map((name) => photo(name, id)),
        sex: SEXES.indexOf(sex),
        bountyCents: centsOf(budget),
      },
    },
    begun,
  ) as NeedOrder
  const apart = Math.min(20 * 60_000, (now() - begun) / 7)
  STEPS[state as HomeOrderState].forEach((step, i) => {
    step(order, begun + (2 * i + 1) * apart)
    if (step !== paid) return
    for (const offer of offers) bid(order, offer.shop_id, centsOf(offer.extra), begun + 2 * apart)
    order.shop_id = shop_id
  })
  return order
}

/** Where it is wanted: at home, or at the place that it names. */
function addressOf({ person_id, place_id }: NeedFact): Destination {
  const person = byId(region.people, person_id)
  const home = addressBookOf(person, 'homes').find(({ isDefault }) => isDefault)
  if (home && !place_id) return structuredClone(home)
  const place = byId(region.places, place_id ?? person.place_id)
  return {
    ...{ id: 0, user_id: person_id, linkman: person.name, phone: person.phone, isDefault: false },
    area: townArea(place.district, place.street),
    detail: place.address + place.name + (place_id ? '' : person.room),
  }
}

const readyOrders = () => region.services.filter((one): one is NeedFact => one.kind === 'need').map(readyNeed)
