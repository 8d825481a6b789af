// All the goods orders of the town, and whose they are.
import { GoodsOrderStatus, PayType } from '@/utils/numberings'
import { sumOf } from '../money'
import {
  byShop,
  hold,
  isDelivered,
  keptLines,
  takePayment,
  newOrder,
  sellerOf,
  totalsOf,
  type GoodsOrder,
  type OrderContent,
  type OrderLine,
  type Saving,
} from './orders'
import { readyOrders } from './readyOrders'
import { limitOf } from '../records/goods'
import { lines, workplaceOf } from '../records/offers'
import { worksAt } from '../records/shops'
import { wareOf } from '../records/suits'
import type { User } from '../region/users'

let orders: GoodsOrder[] | undefined
let lastId = 8100

/** Made when first asked for: a price needs the region's time, which a test may still want to set. */
export const goodsOrders = () => (orders ??= readyOrders())

export const ordersOf = (user: User) => goodsOrders().filter(({ user_id }) => user_id === user.id)

const SELLER = 2

/** Those of the shop where the user works, or a refusal. */
export function ordersSoldBy(user: User) {
  const shop = workplaceOf(lines.goods, user)
  return goodsOrders().filter((order) => order.lines.some((line) => sellerOf(line) === shop))
}

/** Those that the user has placed, or on the seller's `side` those of the user's shop. */
export const ordersOnSide = (user: User, side: string) =>
  Number(side) === SELLER ? ordersSoldBy(user) : ordersOf(user)

export const sells = (user: User | undefined, { lines }: { lines: OrderLine[] }) =>
  lines.some((line) => worksAt(user, sellerOf(line)))

/** On either side. */
export const ordersOpenTo = (user: User) =>
  goodsOrders().filter((order) => order.user_id === user.id || sells(user, order))

/** The lines of these goods that the user has kept, in orders of a state or in all that aren't cancelled. */
export const linesOrdered = (user: User, goods_id: number, status?: number) =>
  ordersOf(user)
    .filter((order) => (status ? order.status === status : order.status !== GoodsOrderStatus.cancelled))
    .flatMap((order) => keptLines(order).filter(({ ware }) => ware.id === goods_id))

/** How many count for the buyer's limit. An activity's own limit counts only what was bought in it. */
export function orderedBy(user: User, goods_id: number, status?: number) {
  const { activity_id } = limitOf(wareOf(goods_id))
  const counted = linesOrdered(user, goods_id, status).filter(
    ({ ware, activity_type }) => !activity_id || (activity_type && ware.activity?.id === activity_id),
  )
  return sumOf(counted, (line) => line.goods_num)
}

export function placeOrder(user: User, content: OrderContent) {
  const order = newOrder(++lastId, user, content)
  goodsOrders().push(order)
  hold(order, true)
  if (!totalsOf(order).due) completePayment(order, PayType.balance)
  return order
}

/** Once it is paid, each shop has an order of its own: to send, to cancel and to pay back. */
export function completePayment(order: GoodsOrder, pay_type: number) {
  const [own, ...others] = partsOf(order)
  const placedAt = order.history[0].time
  const { lines, coupon, voucher } = order
  Object.assign(order, own, { billed: { lines, coupon, voucher } })
  const added = others.map((part) => newOrder(++lastId, { id: order.user_id }, part, placedAt))
  goodsOrders().push(...added)
  for (const one of [order, ...added]) takePayment(one, pay_type)
}

function partsOf({ lines, coupon, voucher, address, notes }: GoodsOrder): OrderContent[] {
  const shops = byShop(lines)
  if (shops.length === 1) return [{ lines, coupon, voucher, address, notes }]
  const prices = shops.map((one) => totalsOf(one).net)
  const coupons = shareOut(coupon, shops, prices)
  const vouchers = shareOut(
    voucher,
    shops,
    prices.map((price, at) => price - (coupons[at]?.cents ?? 0)),
  )
  return shops.map(({ shop, lines }, at) => ({
    lines,
    coupon: coupons[at],
    voucher: vouchers[at],
    address: lines.some(isDelivered) ? address : undefined,
    notes: new Map([[shop.id, notes.get(shop.id) ?? '']]),
  }))
}

/** Shares out a coupon: a shop's own goes to that shop, any other to all by what their goods cost. */
function shareOut(saving: Saving | undefined, shops: ReturnType<typeof byShop>, prices: number[]) {
  const shop_id = saving?.copy.coupon.shop_id
  const weights = prices.map((price, at) => (!shop_id || shop_id === shops[at].shop.id ? price : 0))
  let [left, rest] = [saving?.cents ?? 0, sumOf(weights, Number)]
  return weights.map((weight) => {
    const cents = Math.round((left * weight) / (rest || 1))
    left -= cents
    rest -= weight
    return saving && cents ? { copy: { ...saving.copy }, cents } : undefined
  })
}
