import type { OrderGoods } from '../../../components/orders/OrderGoodsRow'
import type { Id } from '../../../utils/values'

/** The code of one line of an order, with its goods. */
export interface WriteOffCodeInfo extends OrderGoods {
  goods_code?: Id
  /** The code as the shop's scanner reads it. */
  goods_code_pic?: string
  use_start_time?: string
  use_end_time?: string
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
