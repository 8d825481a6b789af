import { PayType } from '../src/utils/numberings'
import { now, schedule } from './clock'
import { centsOf, sumOf } from './money'
import { isPaid } from './payments'
import { addressBookOf, type Address } from './records/addresses'
import type { Copy } from './records/coupons'
import { EITHER_WAY, kindOf, specificationsOf, Way } from './records/goods'
import { goodsDetail } from './records/goodsDetail'
import { membersOf, wareOf, type Ware } from './records/suits'
import { byId, region, timeOf } from './region'
import { sampleUser, type User } from './region/users'

export const OrderStatus = {
  unpaid: 1,
  toShip: 2,
  shipped: 3,
  toUse: 4,
  done: 5,
  cancelled: 6,
  afterSale: 7,
  inUse: 8,
  expired: 9,
} as const

export const CancelledBy = { buyer: 1, shop: 2, timeout: 3 } as const

const TIME_TO_PAY = 30 * 60_000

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
  /** How many of the goods' `uses` are spent. */
  redeemed: number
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

export interface GoodsOrder extends Quote {
  id: number
  user_id: number
  /** An `OrderStatus`. */
  status: number
  /** What has happened to it, from its placing on. */
  history: { title: string; time: number }[]
  /** A copy. Missing where nothing is delivered. */
  address?: Address
  /** The buyer's messages, by shop. */
  notes: Map<number, string>
  /** A `PayType`, once it is paid. */
  pay_type?: number
  /** Once the buyer has asked a friend. From then on others may see and pay the order. */
  friend_pay_desc?: string
  /** A `CancelledBy`. */
  cancelledBy?: number
}

let lastLineId = 8500

export const sellerOf = ({ ware }: { ware: Ware }) => byId(region.shops, ware.shop_id)

/** The `wish` for a way counts where goods leave the choice and their shop delivers. */
export function orderLine(ware: Ware, goods_num: number, specId?: number, wish?: number): OrderLine {
  const { goods_price, goods_spec_id, activity_type } = goodsDetail(ware, undefined, specId)
  const specification = specificationsOf(ware).find((one) => one.goods_spec_id === goods_spec_id)
  const kind = kindOf(ware)
  const chosen = wish === Way.delivered && sellerOf({ ware }).delivery ? Way.delivered : Way.store
  return {
    order_goods_id: ++lastLineId,
    ware: structuredClone(ware),
    goods_spec_id: specification?.goods_spec_id,
    goods_spec_name: specification?.spec_name ?? '',
    cents: centsOf(goods_price),
    goods_num,
    way: kind === EITHER_WAY ? chosen : kind,
    activity_type,
    promotionCents: activity_type ? Math.floor(goods_num / 2) * centsOf(ware.activity?.pair_off ?? 0) : 0,
    helpCents: 0,
    redeemed: 0,
    members: membersOf(ware).map((goods) => orderLine(goods, goods_num)),
  }
}

export const isDelivered = ({ way }: OrderLine) => way === Way.delivered

export const byShop = (lines: OrderLine[]) =>
  [...new Set(lines.map(sellerOf))].map((shop) => ({ shop, lines: lines.filter((line) => sellerOf(line) === shop) }))

/** In cents, but for the pieces. Each shop that delivers takes its fee once. */
export function totalsOf({ lines, coupon, voucher }: Quote) {
  const goods = sumOf(lines, (line) => line.cents * line.goods_num)
  const promotion = sumOf(lines, (line) => line.promotionCents)
  const help = sumOf(lines, (line) => line.helpCents)
  const freight = sumOf(byShop(lines.filter(isDelivered)), ({ shop }) => centsOf(shop.delivery?.fee ?? 0))
  const saved = { coupon: coupon?.cents ?? 0, voucher: voucher?.cents ?? 0 }
  const net = goods - promotion - help - saved.coupon - saved.voucher
  const pieces = sumOf(lines, (line) => line.goods_num)
  return { goods, promotion, help, freight, ...saved, net, due: net + freight, pieces }
}

const sampleOrders = (): GoodsOrder[] => [
  {
    id: 8001,
    user_id: sampleUser('buyer').id,
    status: OrderStatus.inUse,
    history: [
      { title: '下单时间', time: timeOf('-6d 07:20') },
      { title: '支付时间', time: timeOf('-6d 07:21') },
    ],
    address: structuredClone(addressBookOf(sampleUser('buyer')).at(0)),
    notes: new Map(),
    pay_type: PayType.wechat,
    lines: [
      orderLine(wareOf(2001), 2, 200102),
      orderLine(wareOf(2282), 1),
      { ...orderLine(wareOf(2006), 1), redeemed: 2 },
    ],
  },
]

let orders: GoodsOrder[] | undefined
let lastId = 8100

/** Made when first asked for: a price needs the region's time, which a test may still want to set. */
export const goodsOrders = () => (orders ??= sampleOrders())

export const ordersOf = (user: User) => goodsOrders().filter(({ user_id }) => user_id === user.id)

/** The lines of these goods in the user's orders of a state, or in all that aren't cancelled. */
export const linesOrdered = (user: User, goods_id: number, status?: number) =>
  ordersOf(user)
    .filter((order) => (status ? order.status === status : order.status !== OrderStatus.cancelled))
    .flatMap(({ lines }) => lines.filter(({ ware }) => ware.id === goods_id))

export const orderedBy = (user: User, goods_id: number, status?: number) =>
  sumOf(linesOrdered(user, goods_id, status), (line) => line.goods_num)

export const billKeyOf = ({ id }: GoodsOrder) => `goods order ${id}`

export const payDeadlineOf = ({ history }: GoodsOrder) => history[0].time + TIME_TO_PAY

export function moveOrder(order: GoodsOrder, status: number, title: string) {
  order.status = status
  order.history.push({ title, time: now() })
}

/** Takes stock, coupon and voucher for an order, or gives them back. */
function hold({ lines, coupon, voucher }: Quote, isHeld: boolean) {
  for (const { ware, goods_spec_name, goods_num } of lines) {
    const goods = wareOf(ware.id)
    const specification = goods.specifications?.find(({ name }) => name === goods_spec_name)
    for (const shelf of [goods, specification]) if (shelf) shelf.stock += isHeld ? -goods_num : goods_num
  }
  for (const saving of [coupon, voucher]) if (saving) saving.copy.isSpent = isHeld
}

export function placeOrder(user: User, content: Quote & Pick<GoodsOrder, 'address' | 'notes'>) {
  const history = [{ title: '下单时间', time: now() }]
  const order: GoodsOrder = { ...content, id: ++lastId, user_id: user.id, status: OrderStatus.unpaid, history }
  goodsOrders().push(order)
  hold(order, true)
  if (!totalsOf(order).due) markPaid(order, PayType.balance)
  schedule(payDeadlineOf(order), () => {
    // The money may have come while its notice hasn't.
    if (order.status === OrderStatus.unpaid && !isPaid(billKeyOf(order))) cancelOrder(order, CancelledBy.timeout)
  })
  return order
}

export function markPaid(order: GoodsOrder, pay_type: number) {
  order.pay_type = pay_type
  moveOrder(order, order.lines.some(isDelivered) ? OrderStatus.toShip : OrderStatus.toUse, '支付时间')
}

export function cancelOrder(order: GoodsOrder, by: number) {
  if (order.status === OrderStatus.cancelled) return
  order.cancelledBy = by
  moveOrder(order, OrderStatus.cancelled, '取消时间')
  hold(order, false)
}
