/*
 * Turns an order's amounts into rows of label and value for display. `amountRows` shows either the
 * freight or the way of distribution, `amountRowsWithWay` shows the way and adds any freight; both
 * end with the same discounts.
 */
import type { AmountRow } from '@/components/orders/OrderAmountBlock'
import { int, isOne, yuan, type Id } from '@/utils/values'
import type { GoodsOrderRecord } from '../GoodsOrderRecord'

type Order = Partial<GoodsOrderRecord>

const WAYS: Record<number, string> = { 1: '快递配送', 2: '稍货配送', 3: '商家自行配送', 4: '核销商品' }

/**
 * A way missing from `WAYS` leaves the value undefined, and the row keeps its label.
 */
const wayRow = (order: Order): AmountRow => ['配送方式', WAYS[int(order.distribution_type)]]

/**
 * Gives a list of one or none, to be spread: '0.00' becomes 0 and a missing amount NaN, so both
 * vanish, while '0.50' stays.
 */
const any = (label: string, amount: Id | undefined, sign: string): AmountRow[] =>
  Number(amount) ? [[label, yuan(amount, sign)]] : []

/**
 * Unlike the other discounts, these two rows appear even at zero.
 */
const helpRows = (order: Order): AmountRow[] => [
  ['助力优惠', yuan(order.assistance_discount_money, '-￥')],
  ['助力人数', order.assistance_num],
]

/** What has been taken off an order, where anything has. */
const discountRows = (order: Order) => [
  ...any('店铺优惠', order.total_activity_coupon_money, '-￥'),
  ...any('优惠券', order.total_coupon_money, '-￥'),
  ...any('代金券', order.total_cash_coupon_money, '-￥'),
  ...any('服务费', Number(order.service_charge_price) > 0 ? order.service_charge_price : 0, '-￥'),
  ...(isOne(order.is_assistance) ? helpRows(order) : []),
]

export const amountRows = (order: Order): AmountRow[] => [
  ['商品金额', yuan(order.total_goods_price)],
  Number(order.total_freight_fee) ? ['运费', order.total_freight_fee] : wayRow(order),
  ...discountRows(order),
]

/** Of an order that waits to be received or used: how it comes is told too. */
export const amountRowsWithWay = (order: Order): AmountRow[] => [
  ['商品金额', yuan(order.total_goods_price, '￥')],
  wayRow(order),
  ...any('运费', order.total_freight_fee, '￥'),
  ...discountRows(order),
]
