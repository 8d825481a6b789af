import { CartType } from '@/utils/numberings'
import { int, listOf, type Id } from '@/utils/values'
import type { GoodsOrderLine, GoodsOrderRecord } from '../orders/GoodsOrderRecord'

/**
 * One application for a refund, a return or an exchange, with the fields of its order and, where it is about one line,
 * those of that line. Its `id` is its own.
 */
export interface AfterSaleOrder extends Omit<GoodsOrderRecord, 'goods_list'>, GoodsOrderLine {
  order_id: Id
  refund_type?: Id
  refund_money?: Id
  refund_reason?: string
  user_refund_reason?: string
  shop_deny_reason?: string
  pic?: string[]
  shop_agree_refund_time?: string
  shop_no_refund_time?: string

  /** In lists: a `GoodsShape`. */
  is_show_pic?: Id
  pic_list?: string[]
  goods_order_amount?: Id
  goods_total_num?: Id

  /** In details: 1 about the whole order, 2 about one line. */
  is_show_goods_list?: Id
  show_goods_list?: GoodsOrderLine[]
}

/** The goods that an application's detail shows. */
export function goodsOf(sale: Partial<AfterSaleOrder>): Partial<GoodsOrderLine>[] {
  switch (int(sale.is_show_goods_list)) {
    case 1:
      return sale.show_goods_list ? listOf(sale.show_goods_list) : [sale]
    case 2:
      return int(sale.cart_type) === CartType.suit ? listOf(sale.goods_list) : [sale]
    default:
      return []
  }
}
