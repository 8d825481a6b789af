// What the write-off page of an order offers for the counter. With several lines, each has a certificate of its own.
import { isUsedUp } from '@/components/orders/OrderGoodsRow'
import { GoodsOrderStatus, RefundStatus, Way } from '@/utils/numberings'
import { int, listOf } from '@/utils/values'
import { linesOf, type GoodsOrderLine, type GoodsOrderRecord } from '../orders/GoodsOrderRecord'
import type { WriteOffCodeInfo } from './WriteOffCodeInfo'

type Order = Partial<GoodsOrderRecord>

export const firstShopsLines = (order: Order) => listOf(listOf(order.shop_list)[0]?.goods_list)

/** The code that shows, and below which line: one for all that the shop brings, else that of the first line. */
export function shownCode(order: Order, lineCode: WriteOffCodeInfo) {
  const status = int(order.order_status)
  const isToReceive = status === GoodsOrderStatus.toReceive
  if (status === GoodsOrderStatus.expired || (isToReceive && !order.order_code)) return
  const isBrought = ({ goods_type, refund_status }: GoodsOrderLine) =>
    int(goods_type) === Way.delivered && int(refund_status) !== RefundStatus.refunded
  const delivered = linesOf(order).find(isBrought)
  if (isToReceive && delivered)
    return { line: delivered, code: { goods_code: order.order_code, goods_code_pic: order.order_code_pic } }

  const [line, ...others] = firstShopsLines(order)
  if (others.length && (isToReceive || status === GoodsOrderStatus.toUse)) return
  if (int(line?.goods_type) === Way.atStore && !isUsedUp(line) && lineCode.goods_code) return { line, code: lineCode }
}

const AT_STORE: number[] = [GoodsOrderStatus.toUse, GoodsOrderStatus.inUse, GoodsOrderStatus.expired]

export function showsStores(order: Order) {
  const status = int(order.order_status)
  return status === GoodsOrderStatus.toReceive || (AT_STORE.includes(status) && firstShopsLines(order).length === 1)
}
