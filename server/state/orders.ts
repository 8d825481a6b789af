import { randomInt } from 'node:crypto'
import { CancelledBy, Distribution, EITHER_WAY, GoodsOrderStatus, RefundStatus, Way } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now, schedule } from '../clock'
import { centsOf, sumOf, yuanText } from '../money'
import { notify, type Notice } from './notices'
import { isPaid } from './payments'
import type { Destination } from '../records/addresses'
import type { Copy } from '../records/coupons'
import type { Review } from '../records/evaluations'
import { freightCentsOf, type FreightRule } from '../records/freight'
import { kindOf, specificationIn, specificationsOf } from '../records/goods'
import { goodsDetail } from '../records/goodsDetail'
import type { Shop } from '../records/shops'
import { contentsOf, wareOf, type Ware } from '../records/suits'
import { byId, dayText, region, timeOf } from '../region'
import type { User } from '../region/users'

const EXPRESS_FROM_KM = 10

const TIME_TO_PAY = 30 * 60_000
/** As the checkout says. */
const TIME_TO_USE = 31 * 24 * 3_600_000

/** A store has taken a code. The `staff_id` is that of who has read it. */
export interface Redemption {
  shop_id: number
  time: number
  staff_id?: number
}

export interface OrderLine {
  order_goods_id: number
  /** A copy, made when the order was placed: what the shop changes later doesn't reach it. */
  ware: Ware
  /** Missing where the goods have no specifications. */
  goods_spec_id?: number
  goods_spec_name: string
  /** Of one piece. */
  cents: number
  goods_num: number
  /** A `Way`. */
  way: number
  activity_type: number
  /** What the shop's promotion takes off the whole line. */
  promotionCents: number
  /** What the friends' help takes off it. */
  helpCents: number
  /** By which it is sent, together with whatever else goes by it. Without one the shop's usual fee holds. */
  freightRule?: FreightRule
  /** What the buyer shows at the counter. */
  code: string
  /** Each use that is spent. */
  redeemedAt: Redemption[]
  /** The latest application that covers it. */
  refund?: Refund
  /** The buyer has their money back: after an application, or because it was cancelled or never used. */
  isRefunded?: boolean
  /** The goods of a suit. */
  members: OrderLine[]
}

/** A coupon or voucher on an order, with what it takes off. */
export interface Saving {
  copy: Copy
  cents: number
}

/** All that decides the price. */
export interface Quote {
  lines: OrderLine[]
  coupon?: Saving
  voucher?: Saving
}

/** An application for money back. */
export interface Refund {
  id: number
  lines: OrderLine[]
  cents: number
  /** A `RefundStatus`. */
  status: number
  /** The order's status before, which it gets back unless all of it is refunded. */
  formerStatus: number
  refund_type: number
  refund_reason: string
  user_refund_reason: string
  pic: string[]
  shop_deny_reason: string
  askedAt: number
  closedAt?: number
  /** The users who have taken it off their list. */
  deletedBy: Set<number>
}

/** A parcel's number, or who of the shop brings it. An errand has neither. */
interface Carriage {
  courier_number?: string
  staff_id?: number
}

export interface GoodsOrder extends Quote {
  id: number
  user_id: number
  /** A `GoodsOrderStatus`. */
  status: number
  /** What has happened to it, from its placing on. */
  history: { title: string; time: number }[]
  /** A copy. Missing where nothing is delivered. */
  address?: Destination
  /** A `Distribution`, where it isn't the shop's usual one. */
  plan?: number
  /** The buyer's messages, by shop. */
  notes: Map<number, string>
  /** The live show out of which it was bought. */
  live_id?: number
  /** The shop's own, which the buyer never sees. */
  remark?: string
  /** Of whoever brings it, for their colleagues. */
  deliver_note?: string
  /** A `PayType`, once it is paid. */
  pay_type?: number
  /** Once the buyer has asked a friend. From then on others may see and pay the order. */
  friend_pay_desc?: string
  /** What was paid at once, before each shop got an order of its own. */
  billed?: Quote
  /** A `CancelledBy`. */
  cancelledBy?: number
  /** Once it has left the shop. The `code` is the buyer's receipt where the shop delivers itself. */
  shipment?: Carriage & { time: number; code: string; receivedAt?: number; redemption?: Redemption }
  /** One for each of its goods. */
  reviews?: (Review & { order_goods_id: number })[]
  /** The oldest first. */
  refunds: Refund[]
  /** The users who have taken it off their list. */
  deletedBy: Set<number>
}

let lastLineId = 8500

const newCode = () => String(randomInt(1e11, 1e12))

export const sellerOf = ({ ware }: { ware: Ware }) => byId(region.shops, ware.shop_id)

/** By its shop, or as was chosen for these goods alone. */
export const isDeliverable = (ware: Ware) => !!(ware.deliver_plan || sellerOf({ ware }).delivery)

/** The `wish` is a `Way`. It counts where the goods can go either way and their shop delivers. */
export function orderLine(ware: Ware, goods_num: number, specId?: number, wish?: number): OrderLine {
  const { goods_price, goods_spec_id, activity_type } = goodsDetail(ware, undefined, specId)
  const specification = specificationsOf(ware).find((one) => one.goods_spec_id === goods_spec_id)
  const kind = kindOf(ware)
  const chosen = wish === Way.delivered && isDeliverable(ware) ? Way.delivered : Way.atStore
  const way = kind === EITHER_WAY ? chosen : kind
  return {
    order_goods_id: ++lastLineId,
    ware: structuredClone(ware),
    goods_spec_id: specification?.goods_spec_id,
    goods_spec_name: specification?.spec_name ?? '',
    cents: centsOf(goods_price),
    goods_num,
    way,
    activity_type,
    promotionCents: activity_type ? Math.floor(goods_num / 2) * centsOf(ware.activity?.pair_off ?? 0) : 0,
    helpCents: 0,
    code: newCode(),
    redeemedAt: [],
    members: contentsOf(ware).map(({ goods, goods_spec_id, count }) =>
      orderLine(goods, goods_num * count, goods_spec_id, way),
    ),
  }
}

/** The activity in which a line is bought, as long as its goods are in it. */
function termsOf({ ware, activity_type }: OrderLine) {
  const { activity } = wareOf(ware.id)
  return activity_type && activity?.id === ware.activity?.id ? activity : undefined
}

export const isDelivered = ({ way }: OrderLine) => way === Way.delivered

/** Who delivers far sends parcels, a market's stalls send a courier, the others go themselves. */
function deliverPlanOf({ delivery, kind }: Shop) {
  if (delivery && delivery.km >= EXPRESS_FROM_KM) return Distribution.express
  return kind === 'market' ? Distribution.errand : Distribution.byShop
}

/** As was chosen for these goods, or as their shop does it. */
export const planOf = (line: OrderLine) => Number(line.ware.deliver_plan) || deliverPlanOf(sellerOf(line))

export function distributionOf({ lines, plan }: GoodsOrder) {
  const delivered = lines.find(isDelivered)
  return delivered ? (plan ?? planOf(delivered)) : Distribution.writeOff
}

export const usesOf = (line: OrderLine) => (isDelivered(line) ? 0 : (line.ware.uses ?? 1) * line.goods_num)

export const usesLeft = (line: OrderLine) => usesOf(line) - line.redeemedAt.length

export const storesOf = ({ shop_id, usable_shop_ids = [shop_id] }: Ware) =>
  usable_shop_ids.map((id) => byId(region.shops, id))

export const keptLines = ({ lines }: GoodsOrder) => lines.filter(({ isRefunded }) => !isRefunded)

export const byShop = (lines: OrderLine[]) =>
  [...new Set(lines.map(sellerOf))].map((shop) => ({ shop, lines: lines.filter((line) => sellerOf(line) === shop) }))

/** For all that goes by one rule together. Its usual fee a shop takes once. */
const freightOf = ({ shop, lines }: ReturnType<typeof byShop>[number]) =>
  sumOf([...new Set(lines.map(({ freightRule }) => freightRule))], (rule) => {
    const pieces = sumOf(lines, (line) => (line.freightRule === rule ? line.goods_num : 0))
    return rule ? freightCentsOf(rule, pieces) : centsOf(shop.delivery?.fee ?? 0)
  })

/** In cents, but for the pieces. */
export function totalsOf({ lines, coupon, voucher }: Quote) {
  const goods = sumOf(lines, (line) => line.cents * line.goods_num)
  const promotion = sumOf(lines, (line) => line.promotionCents)
  const help = sumOf(lines, (line) => line.helpCents)
  const freight = sumOf(byShop(lines.filter(isDelivered)), freightOf)
  const saved = { coupon: coupon?.cents ?? 0, voucher: voucher?.cents ?? 0 }
  const net = goods - promotion - help - saved.coupon - saved.voucher
  const pieces = sumOf(lines, (line) => line.goods_num)
  return { goods, promotion, help, freight, ...saved, net, due: net + freight, pieces }
}

export const billKeyOf = ({ id }: GoodsOrder) => `goods order ${id}`

export const payDeadlineOf = ({ history }: GoodsOrder) => history[0].time + TIME_TO_PAY

/** The first and the last moment at which a line can be used: on the days that its shop has set, or from its order on. */
function timeToUse({ history: [{ time }] }: GoodsOrder, line: OrderLine) {
  const { use_start_time, use_end_time }: Partial<Ware> = usesOf(line) ? line.ware : {}
  const { raised, end_at } = line.ware.activity ?? {}
  const from = raised === undefined ? time : Math.max(time, timeOf(end_at!)) // else it may run out before it is funded
  return [
    use_start_time ? Date.parse(`${use_start_time}T00:00+08:00`) : time,
    use_end_time ? Date.parse(`${use_end_time}T23:59:59+08:00`) : from + TIME_TO_USE,
  ]
}

/** The days for whoever has bought it. */
export function validityOf(order: GoodsOrder, line: OrderLine) {
  const [use_start_time, use_end_time] = timeToUse(order, line).map(dayText)
  return { use_start_time, use_end_time }
}

/** That of the line which can be used longest. */
export const lastUseOf = (order: GoodsOrder) => Math.max(...order.lines.map((line) => timeToUse(order, line)[1]))

export const isIn = ({ status }: GoodsOrder, ...states: (keyof typeof GoodsOrderStatus)[]) =>
  states.some((state) => GoodsOrderStatus[state] === status)

export function moveOrder(order: GoodsOrder, status: number, title: string, time = now()) {
  order.status = status
  order.history.push({ title, time })
}

/** Takes stock, coupon and voucher for an order, or gives them back. */
export function hold({ lines, coupon, voucher }: Quote, isHeld: boolean) {
  for (const line of lines) {
    const { ware, goods_spec_id, goods_num } = line
    const goods = wareOf(ware.id)
    const specification = specificationIn(goods, goods_spec_id)
    if (goods_spec_id && !specification) continue // the shop sells it no longer
    const terms = termsOf(line)
    const offered = terms?.specifications?.find(({ id }) => id === goods_spec_id) ?? terms
    for (const shelf of [goods, specification, offered])
      if (shelf?.stock !== undefined) shelf.stock += isHeld ? -goods_num : goods_num
  }
  for (const saving of [coupon, voucher]) if (saving) saving.copy.isSpent = isHeld
}

export type OrderContent = Quote & Pick<GoodsOrder, 'address' | 'notes' | 'live_id'>

/** An unpaid order, with its deadlines running. */
export function newOrder(id: number, user: Pick<User, 'id'>, content: OrderContent, time = now()) {
  const order: GoodsOrder = {
    ...content,
    id,
    user_id: user.id,
    status: GoodsOrderStatus.unpaid,
    history: [{ title: '下单时间', time }],
    refunds: [],
    deletedBy: new Set(),
  }
  schedule(payDeadlineOf(order), () => {
    // The money may have come while its notice hasn't.
    if (isIn(order, 'unpaid') && !isPaid(billKeyOf(order))) cancelOrder(order, CancelledBy.timeout)
  })
  schedule(lastUseOf(order), () => expire(order))
  return order
}

/** Who has supported what wasn't funded in time is paid back. Such goods are ordered alone. */
function awaitFunding(order: GoodsOrder) {
  const { raised, goal = 0, end_at } = termsOf(order.lines[0]) ?? {}
  if (raised === undefined) return
  const end = timeOf(end_at!)
  if (end > now()) return schedule(end, () => awaitFunding(order))
  if (raised >= goal || !isIn(order, 'toShip', 'toUse')) return
  tellBuyer(order, '众筹未成功', `${yuanText(totalsOf(order).due)}元将原路退回`)
  cancelOrder(order, CancelledBy.timeout)
}

/** Adds them to what was sold, or takes them off it. */
export function countSales(lines: OrderLine[], sign: 1 | -1) {
  for (const line of lines) {
    const pieces = sign * line.goods_num
    wareOf(line.ware.id).sold += pieces
    sellerOf(line).sales += pieces
    const terms = termsOf(line)
    if (terms?.sold !== undefined) terms.sold += pieces
    if (terms?.raised !== undefined) terms.raised = (centsOf(terms.raised) + line.cents * pieces) / 100
  }
}

/** Undoes the sale of these lines. What hasn't left the shop can be bought again. */
export function takeBack(order: GoodsOrder, lines: OrderLine[], savings: Omit<Quote, 'lines'> = {}) {
  if (order.pay_type) {
    countSales(lines, -1)
    for (const line of lines) line.isRefunded = true
  }
  hold({ ...savings, lines: lines.filter((line) => !order.shipment || !isDelivered(line)) }, false)
}

export function markPaid(order: GoodsOrder, pay_type: number, time = now()) {
  order.pay_type = pay_type
  countSales(order.lines, 1)
  moveOrder(order, order.lines.some(isDelivered) ? GoodsOrderStatus.toShip : GoodsOrderStatus.toUse, '支付时间', time)
  awaitFunding(order)
}

/** Just now: the shops hear what they have sold. */
export function takePayment(order: GoodsOrder, pay_type: number) {
  markPaid(order, pay_type)
  if (!isIn(order, 'cancelled')) tellShops(order, order.lines, '您有新的订单')
}

/** What was never used is paid back, as the checkout promises. */
export function expire(order: GoodsOrder) {
  if (!isIn(order, 'toUse', 'inUse')) return
  takeBack(
    order,
    keptLines(order).filter((line) => usesOf(line) && !line.redeemedAt.length),
  )
  moveOrder(order, GoodsOrderStatus.expired, '过期时间', lastUseOf(order))
}

/** Once nothing is on its way any more, an order stands as its codes do. */
export function settleOrder(order: GoodsOrder, time = now()) {
  const lines = keptLines(order)
  if (lines.some(isDelivered) && !order.shipment?.receivedAt) return
  if (!lines.some(usesLeft)) moveOrder(order, GoodsOrderStatus.done, '完成时间', time)
  else
    order.status = lines.some(({ redeemedAt }) => redeemedAt.length) ? GoodsOrderStatus.inUse : GoodsOrderStatus.toUse
}

/** The buyer or a colleague may have been first: then whoever comes second reads what they did. */
const ENDINGS = new Map<number, string>([
  [GoodsOrderStatus.done, '该订单已完成'],
  [GoodsOrderStatus.cancelled, '该订单已取消'],
  [GoodsOrderStatus.afterSale, '该订单已申请退款'],
])

export const refusalOf = ({ status }: GoodsOrder, otherwise: string) =>
  new Refusal(2000, ENDINGS.get(status) ?? otherwise)

export function ship(order: GoodsOrder, carriage: Carriage, time = now()) {
  if (order.shipment) throw new Refusal(2000, '该订单已发货，请勿重复发货')
  if (!isIn(order, 'toShip')) throw refusalOf(order, '该订单当前不能发货')
  order.shipment = { ...carriage, time, code: newCode() }
  moveOrder(order, GoodsOrderStatus.toReceive, '发货时间', time)
}

type Link = Notice['to']

const tell = (person_id: number, to: Link, lines: OrderLine[], title: string, reason = '') =>
  notify({
    module: 'shops',
    person_id,
    title,
    to,
    text: `订单“${lines[0].ware.name}”${lines.length > 1 ? '等' : ''}${reason && `：${reason}`}`,
  })
/** The buyer hears what the shop has done. */
export const tellBuyer = (order: GoodsOrder, title: string, reason?: string, to: Link = { order_id: order.id }) =>
  tell(order.user_id, { ...to, side: 1 }, order.lines, title, reason)
/** The shops whose goods these are hear what the buyer has done. */
export const tellShops = (
  order: GoodsOrder,
  lines: OrderLine[],
  title: string,
  reason?: string,
  to: Link = { order_id: order.id },
) => byShop(lines).forEach((one) => tell(one.shop.owner_id, { ...to, side: 2 }, one.lines, title, reason))

export function receive(order: GoodsOrder, time = now()) {
  if (!order.shipment || !isIn(order, 'toReceive')) throw refusalOf(order, '该订单当前不能确认收货')
  order.shipment.receivedAt = time
  settleOrder(order, time)
}

/** The shop has brought it, and whoever did has read the buyer's receipt. */
export function redeemReceipt(order: GoodsOrder, redemption: Redemption) {
  receive(order, redemption.time)
  order.shipment!.redemption = redemption
}

/** An errand has brought it. While its buyer asks for the money back, it stays theirs to confirm. */
export function arrive(order: GoodsOrder, time = now()) {
  if (isIn(order, 'toReceive')) receive(order, time)
}

/** The errand that was to bring it came to nothing: the shop has it still. */
export function unship(order: GoodsOrder, time = now()) {
  order.shipment = undefined
  const refund = order.refunds.at(-1)
  if (isIn(order, 'toReceive')) moveOrder(order, GoodsOrderStatus.toShip, '捎货取消时间', time)
  else if (refund) refund.formerStatus = GoodsOrderStatus.toShip
}

/** Spends one use of a line. */
export function writeOff(
  order: GoodsOrder,
  line: OrderLine,
  { shop_id = line.ware.shop_id, time = now(), staff_id }: Partial<Redemption> = {},
) {
  const isAskedBack = line.isRefunded || line.refund?.status === RefundStatus.underWay
  if (!isIn(order, 'toShip', 'toReceive', 'toUse', 'inUse', 'afterSale') || isAskedBack || !usesLeft(line))
    throw new Refusal(2000, '该核销码已使用或已失效')
  if (!storesOf(line.ware).some(({ id }) => id === shop_id)) throw new Refusal(2000, '该核销码不能在本店使用')
  const [first, last] = timeToUse(order, line)
  if (time < first || time > last) throw new Refusal(2000, '不在该商品的使用期限内')
  line.redeemedAt.push({ shop_id, time, staff_id })
  if (!isIn(order, 'afterSale')) settleOrder(order, time) // else once the shop has answered for the other lines
}

export function cancelOrder(order: GoodsOrder, by: number, time = now()) {
  if (order.status === GoodsOrderStatus.cancelled) return
  takeBack(order, keptLines(order), order)
  order.cancelledBy = by
  moveOrder(order, GoodsOrderStatus.cancelled, '取消时间', time)
}
