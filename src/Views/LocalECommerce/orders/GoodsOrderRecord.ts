import type { OrderEntry, OrderShop } from '@/components/orders/OrderShops'
import { isDue } from '@/components/payment/paidOrders'
import { Distribution, GoodsOrderStatus, ModuleType, RefundStatus } from '@/utils/numberings'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import { int, isRecord, listOf, type Id } from '@/utils/values'

/** What an order shows as, its `oStatus`. Its 7 isn't the server's 7. */
export const DisplayState = {
  unpaid: 1,
  toShip: 2,
  toReceive: 3,
  toUse: 4,
  toEvaluate: 5,
  cancelled: 6,
  evaluated: 7,
  inUse: 8,
  lapsed: 9,
  refunding: 10,
  refundEnded: 11,
} as const

export const DISTRIBUTION_NAMES: Record<number, string> = {
  [Distribution.express]: '快递配送',
  [Distribution.errand]: '捎货配送',
  [Distribution.byShop]: '商家自行配送',
  [Distribution.writeOff]: '核销商品',
}

/** What the `goods_list` of an order in a list holds: its `is_multi_store`. */
export const GoodsShape = { pictures: 1, lines: 2 } as const

/** Who looks at an order: the `userStatus` of routes and the `type` of lists. */
export const Side = { buyer: 1, seller: 2 } as const

export interface GoodsOrderLine extends OrderEntry {
  order_goods_id: Id
  /** A `Way`. */
  goods_type?: Id
  order_status?: Id
  refund_id?: Id
  /** In lists. */
  suit_goods_num?: Id
  /** In lists. */
  write_off_surplus_total_num?: Id
  use_start_time?: string
  use_end_time?: string
  goods_list?: GoodsOrderLine[]
}

export interface OrderShopEntry extends OrderShop {
  goods_list?: GoodsOrderLine[]
  freight_fee?: Id
  activity_coupon_money?: Id
  user_note?: string
}

interface OrderTrackEntry {
  AcceptStation?: string
  name?: string
  AcceptTime?: string
  time?: string
}

/** Lists have its goods in `goods_list`, details in `shop_list`. */
export interface GoodsOrderRecord {
  id: Id
  order_sn?: string
  order_status?: Id
  evaluate_status?: Id
  is_in_use?: Id
  refund_status?: Id
  refund_id?: Id
  distribution_type?: Id
  is_multi_store?: Id
  goods_list?: GoodsOrderLine[] | string[]
  shop_list?: OrderShopEntry[]
  shop_id: Id
  shop_name?: string
  goods_num?: Id
  /** The seconds until an unpaid order is cancelled. */
  order_expire_time?: Id
  cancel_order_type?: Id
  user_note?: string
  time_list?: { title?: string; time?: string }[]

  /** 1 once the goods are handed over for delivery. */
  is_send?: Id
  /** 1 used, 2 not yet. */
  code_is_use?: Id
  order_code?: string
  order_code_pic?: string
  /** Of the lottery that follows a write-off. */
  activity_id?: Id

  linkman?: string
  phone?: string
  address_info?: string
  courier_number?: string
  express_company?: string
  express_code?: string
  logistics?: OrderTrackEntry[]
  delivery_list?: OrderTrackEntry[]
  deliver_order_status?: Id
  delivery_user_id?: Id
  delivery_user_name?: string
  delivery_user_phone?: string
  delivery_user_pic?: string

  total_money?: Id
  /** What is to be paid, in lists. */
  order_amount?: Id
  /** What is to be paid, in details. */
  pay_order_money?: Id
  total_goods_price?: Id
  total_freight_fee?: Id
  total_activity_coupon_money?: Id
  total_coupon_money?: Id
  total_cash_coupon_money?: Id
  service_charge_price?: Id
  is_assistance?: Id
  assistance_discount_money?: Id
  assistance_num?: Id
  total_num?: Id

  user_id?: Id
  user_name?: string
  user_pic?: string
  user_score?: Id
}

type Order = Partial<GoodsOrderRecord>

/** The goods lines of all shops. An order that is shown by pictures has none. */
export function linesOf({ shop_list, goods_list }: Order) {
  const entries = shop_list ? listOf(shop_list).flatMap((shop) => listOf(shop?.goods_list)) : goods_list
  return listOf<unknown>(entries).filter((entry): entry is GoodsOrderLine => isRecord(entry))
}

/**
 * What was exchanged for points or won isn't on sale, so its goods have no id of the shops: nothing of it is paid
 * back, judged or bought again. A suit has its goods below it.
 */
export function isExchange(order: Order) {
  const lines = linesOf(order)
  return lines.length > 0 && lines.every(({ goods_id, goods_list }) => int(goods_id) === 0 && !goods_list)
}

/** The phone may know of a payment before the server does. */
export const isToPay = ({ id, order_status }: Order) =>
  isDue({ line: ModuleType.shops, order_id: id }, order_status, GoodsOrderStatus.unpaid)

/** What an order is called while only the phone knows that it is paid. */
export const paidLate = (order: Order) =>
  int(order.order_status) === GoodsOrderStatus.unpaid && !isToPay(order) ? '已支付' : undefined

const PAID: number[] = [
  GoodsOrderStatus.toShip,
  GoodsOrderStatus.toReceive,
  GoodsOrderStatus.toUse,
  GoodsOrderStatus.inUse,
  GoodsOrderStatus.done,
]
const DENIED: number[] = [RefundStatus.refused, RefundStatus.failed]

/** A paid order whose refund was refused or has failed goes on as before. */
export const goesOn = (order: Order) =>
  DENIED.includes(int(order.refund_status)) && PAID.includes(int(order.order_status))

/** The `DisplayState` that decides an order's buttons and which page opens it. */
export const stateOf = (order: Order) =>
  OrderStatusTexts.oStatus(goesOn(order) ? { ...order, refund_status: 0 } : order).oStatus

/** The order's application for a refund, else that of its line in refund. */
export function refundIdOf(order: Order) {
  const lines = linesOf(order).filter((line) => int(line.refund_id))
  const line = lines.find(({ refund_status }) => int(refund_status) === RefundStatus.underWay) ?? lines[0]
  return int(order.refund_id) ? order.refund_id : line?.refund_id
}

/** The application that a tap on an order means, or on one of its lines. */
export const applicationOf = (order: Order, line?: GoodsOrderLine) =>
  int(line?.refund_id) ? line?.refund_id : refundIdOf(order)

/** How far the errand that carries an order has come, 0 to 3; nothing without an errand. */
export function errandStepOf({ deliver_order_status }: Order) {
  const status = int(deliver_order_status)
  return Number.isNaN(status) ? undefined : [2, 3, 5].filter((last) => status > last).length
}
