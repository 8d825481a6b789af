// What the write-off page of an order offers for the counter. With several lines, each has a certificate of its own.
import { int, listOf } from '../../../utils/values'
import { Way } from '../codes'
import { OrderStatus, type GoodsOrderRecord } from '../orders/GoodsOrderRecord'
import type { WriteOffCodeInfo } from './WriteOffCodeInfo'

type Order = Partial<GoodsOrderRecord>

export const firstShopsLines = (order: Order) => listOf(listOf(order.shop_list)[0]?.goods_list)

/** The code below the order's first line. Delivered goods have the order's own, `lineCode` is that of the line. */
export function shownCode(order: Order, lineCode: WriteOffCodeInfo): WriteOffCodeInfo | undefined {
  const status = int(order.order_status)
  const lines = firstShopsLines(order)
  const isToReceive = status === OrderStatus.toReceive
  if (status === OrderStatus.expired || (isToReceive && !order.order_code)) return
  if ((isToReceive || status === OrderStatus.toUse) && lines.length !== 1) return

  const way = int(lines[0]?.goods_type)
  if (way === Way.atStore && lineCode.goods_code) return lineCode
  if (way === Way.delivered && isToReceive)
    return { goods_code: order.order_code, goods_code_pic: order.order_code_pic }
}

const AT_STORE: number[] = [OrderStatus.toUse, OrderStatus.inUse, OrderStatus.expired]

export function showsStores(order: Order) {
  const status = int(order.order_status)
  return status === OrderStatus.toReceive || (AT_STORE.includes(status) && firstShopsLines(order).length === 1)
}
