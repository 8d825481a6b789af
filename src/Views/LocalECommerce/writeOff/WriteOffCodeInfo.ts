import type { WriteOffCode } from '@/components/orders/CodeBlock'
import type { OrderGoods } from '@/components/orders/OrderGoodsRow'
import type { Id } from '@/utils/values'

/** The code of one line of an order, with its goods. */
export interface WriteOffCodeInfo extends OrderGoods, WriteOffCode {
  /** 2 = not yet. */
  code_is_use?: Id
  /** Of the lottery that follows the write-off. */
  activity_id?: Id
  cart_type?: Id
  /** Of a suit. */
  goods_list?: OrderGoods[]
  business_time?: string
  shop_address_info?: string
}
