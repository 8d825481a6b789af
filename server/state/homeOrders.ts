// What residents have had done at home: services that they have booked, and needs for which shops bid.
import { randomInt } from 'node:crypto'
import { HomeOrderStatus, RefundStatus } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now, schedule } from '../clock'
import { notify } from './notices'
import type { Saving } from './orders'
import { isPaid } from './payments'
import type { Destination } from '../records/addresses'
import { allHomeServices, asGoods, specificationOf, type HomeService } from '../records/services'
import { byId, idsAfter, region } from '../region'

export type HomeOrderState = keyof typeof HomeOrderStatus

interface Bought {
  /** A copy: what its shop changes later doesn't reach it. */
  service: HomeService
  goods_spec_id?: number
  spec_name: string
  /** The activity whose price it has. */
  activity_id?: number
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

/** Who calls an order off. */
export const CalledOffBy = { customer: 1, shop: 2, platform: 3 } as const

interface Cancelling {
  by: number
  reason: string
  /** A `RefundStatus`, where something was paid. */
  refund?: number
  /** When the platform pays it back by itself. */
  due?: number
}

/** A code that the shop has read at the door. */
interface HomeVisit {
  time: number
  staff_id: number
  code: string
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
  /** The first begins the work, the second ends it. */
  codes: string[]
  voucher?: Saving
  /** A `PayType`, once it is paid. */
  pay_type?: number
  /** Who does it, once that is settled. */
  shop_id?: number
  /** And who of the shop comes. */
  staff_id?: number
  /** What the shop asks on top of a service's price, in cents. Until it `isPaid` the customer can refuse it. */
  difference?: { cents: number; isPaid: boolean }
  cancelling?: Cancelling
  visits: HomeVisit[]
  /** What the customer thinks of it: a service's review, a need's stars. */
  review?: NonNullable<HomeService['reviews']>[number]
  stars?: number
  bought?: Bought
  need?: Need
  deletedBy: Set<number>
}
export type ServiceOrder = HomeOrder & { bought: Bought }
export type NeedOrder = HomeOrder & { need: Need }

const TIME_TO_PAY = 30 * 60_000
const newBidId = idsAfter([{ id: 70_000 }])

export const isNeed = (order: HomeOrder): order is NeedOrder => !!order.need
export const isBought = (order: HomeOrder): order is ServiceOrder => !!order.bought

export const billKeyOf = ({ id }: { id: number }) => `home order ${id}`
export const differenceKeyOf = (order: { id: number }) => `difference for ${billKeyOf(order)}`

const tell = ({ id, bought, need }: HomeOrder, title: string, person_id: number, side: number) =>
  notify({
    module: 'homeServices',
    person_id,
    title,
    to: { home_order_id: id, side },
    text: `订单“${bought?.service.name ?? need?.text.slice(0, 12)}”`,
  })
export const tellCustomer = (order: HomeOrder, title: string) => tell(order, title, order.user_id, 1)
/** The shop's owner, and who of its staff comes. */
export function tellShop(order: HomeOrder, title: string) {
  const people = new Set([byId(region.shops, order.shop_id!).owner_id, order.staff_id])
  for (const id of people) if (id) tell(order, title, id, 2)
}

export function mustBe(order: HomeOrder, ...states: HomeOrderState[]) {
  if (order.cancelling?.refund === RefundStatus.underWay) throw new Refusal(2000, '订单正在退款，请等待处理结果')
  if (states.includes(order.state)) return
  throw new Refusal(2000, order.state === 'cancelled' ? '订单已取消' : '订单状态已变化')
}

/** In cents: what it costs, what is taken off, what is due, and how much of that the customer has agreed to. */
export function totalsOf(order: HomeOrder) {
  const { need, bought, voucher, shop_id, difference, cancelling } = order
  const extra = need?.bids.find((bid) => bid.shop_id === shop_id)?.cents ?? 0
  const price = bought ? bought.cents * bought.count : (need?.bountyCents ?? 0) + extra
  const isLeaving = cancelling?.refund === RefundStatus.underWay // and gets back no more than was paid
  const added = isLeaving && !isPaid(differenceKeyOf(order)) ? 0 : (difference?.cents ?? 0)
  const saved = { coupon: bought?.coupon?.cents ?? 0, voucher: voucher?.cents ?? 0 }
  const due = price + added - saved.coupon - saved.voucher
  return { price, added, ...saved, due, agreed: difference?.isPaid === false ? due - added : due }
}

function move(order: HomeOrder, state: HomeOrderState, title: string, time = now()) {
  order.state = state
  order.history = [...order.history, { title, time }]
  // A refund that was refused is forgotten once the order goes on.
  if (state !== 'cancelled' && order.cancelling?.refund !== RefundStatus.underWay) order.cancelling = undefined
}

const serviceOf = ({ bought }: HomeOrder) => allHomeServices().find(({ id }) => id === bought?.service.id)

/** Adds it to what the service and its shop have sold, or takes it off that. */
export function countSale(order: HomeOrder, sign: 1 | -1) {
  const sold = sign * (order.bought?.count ?? 1)
  const service = serviceOf(order)
  if (service) service.sold += sold
  if (order.shop_id) byId(region.shops, order.shop_id).sales += sold
}

export const cancelHomeOrder = (order: HomeOrder, time?: number) => {
  if (order.pay_type) countSale(order, -1)
  if (!isPaid(differenceKeyOf(order))) order.difference = undefined // nobody will pay it any more
  move(order, 'cancelled', '取消时间', time)
  hold(order, false)
}

export const payHomeOrder = (order: HomeOrder, pay_type: number, time?: number) => {
  order.pay_type = pay_type
  if (order.state !== 'unpaid') return // it was called off before the notice came
  countSale(order, 1)
  move(order, 'open', '支付时间', time)
}

const TIME_TO_REFUND = 24 * 3_600_000

/** What the customer has paid they must be paid back: by a shop at once, else when the platform agrees. */
export function callOff(order: HomeOrder, by: number, reason: string, time = now()) {
  const isPaidFor = !!order.pay_type || isPaid(billKeyOf(order))
  if (isPaidFor && by === CalledOffBy.customer) {
    const due = time + TIME_TO_REFUND
    order.cancelling = { by, reason, refund: RefundStatus.underWay, due }
    schedule(due, () => order.cancelling?.due === due && answerRefund(order, RefundStatus.refunded))
    return
  }
  order.cancelling = { by, reason, refund: isPaidFor ? RefundStatus.refunded : undefined }
  cancelHomeOrder(order, time)
}

export function answerRefund(order: HomeOrder, answer: number, time?: number) {
  if (order.cancelling?.refund !== RefundStatus.underWay) throw new Refusal(2000, '该订单没有待处理的退款')
  order.cancelling = { ...order.cancelling, refund: answer, due: undefined }
  if (answer === RefundStatus.refunded) cancelHomeOrder(order, time)
  if (time) return // long known
  const title = answer === RefundStatus.refunded ? '订单已取消，退款成功' : '退款未通过，订单继续'
  tellCustomer(order, title)
  if (order.shop_id && order.pay_type) tellShop(order, title)
}

/** A booked service is taken on by its shop. */
export function acceptHomeOrder(order: HomeOrder, staff_id: number, time?: number) {
  mustBe(order, 'open')
  order.staff_id = staff_id
  move(order, 'agreed', '接单时间', time)
}

/** The shop asks for more. The customer agrees by paying. */
export function askMore(order: HomeOrder, cents: number, time?: number) {
  mustBe(order, 'agreed')
  order.difference = { cents, isPaid: false }
  move(order, 'offered', '调整价格时间', time)
}

export function settleMore(order: HomeOrder, isAgreed: boolean, time?: number) {
  order.difference = isAgreed ? { cents: order.difference!.cents, isPaid: true } : undefined
  move(order, 'agreed', isAgreed ? '补差价时间' : '拒绝调价时间', time)
}

/** A shop bids for a need, once. Where the need stays open, its offers are paid from the list. */
export function bid(order: NeedOrder, shop_id: number, cents: number, time?: number, staysOpen?: boolean) {
  mustBe(order, 'open', 'offered')
  if (order.need.bids.some((one) => one.shop_id === shop_id)) throw new Refusal(2000, '您已抢过该需求')
  order.need.bids.push({ id: newBidId(), shop_id, cents })
  if (order.state === 'open' && !staysOpen) move(order, 'offered', '抢单时间', time)
}

/** The need is given to the shop whose bid is paid. */
export function settleDeal({ order, bid, voucher }: Omit<Deal, 'id'>, time?: number) {
  Object.assign(order, { shop_id: bid.shop_id, voucher })
  countSale(order, 1)
  if (voucher) voucher.copy.isSpent = true
  move(order, 'agreed', '接单时间', time)
}

export const beginWork = (order: HomeOrder, time?: number) => move(order, 'begun', '开始服务时间', time)
export const endWork = (order: HomeOrder, time?: number) => move(order, 'done', '完成时间', time)

/** The first code begins the work, the second ends it. */
export function readCode(order: HomeOrder, code: string, staff_id: number, time = now()) {
  const [isFirst, isLast] = order.codes.map((one) => one === code)
  if (isFirst && order.state === 'begun') throw new Refusal(2000, '服务已开始，请在完成后扫描新的服务码')
  mustBe(order, isLast ? 'begun' : 'agreed')
  order.visits.push({ time, staff_id, code })
  if (isLast) endWork(order, time)
  else beginWork(order, time)
}

/** Takes stock, coupon and voucher for an order, or gives them back. */
export function hold(order: HomeOrder, isHeld: boolean) {
  const { bought, voucher } = order
  for (const saving of [bought?.coupon, voucher]) if (saving) saving.copy.isSpent = isHeld
  if (!bought) return
  const service = serviceOf(order)
  if (!service) return
  const { activity } = asGoods(service)
  const terms = activity?.id === bought.activity_id ? activity : undefined
  const offered = terms?.specifications?.find(({ id }) => id === bought.goods_spec_id) ?? terms
  for (const shelf of [service, specificationOf(service, bought.goods_spec_id), offered])
    if (shelf?.stock !== undefined) shelf.stock += isHeld ? -bought.count : bought.count
}

export type Placed = Pick<HomeOrder, 'address' | 'day' | 'hours' | 'voucher' | 'shop_id' | 'bought' | 'need'>

const newCode = () => String(randomInt(1e7, 1e8))

export function newHomeOrder(id: number, user_id: number, placed: Placed, time = now()): HomeOrder {
  const order: HomeOrder = {
    ...placed,
    id,
    user_id,
    state: 'unpaid',
    codes: [newCode(), newCode()],
    visits: [],
    deletedBy: new Set(),
    history: [{ title: '下单时间', time }],
  }
  schedule(time + TIME_TO_PAY, () => {
    // The money may have come while its notice hasn't.
    if (order.state === 'unpaid' && !isPaid(billKeyOf(order))) callOff(order, CalledOffBy.platform, '超时未支付')
  })
  return order
}
