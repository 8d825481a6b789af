import type { OrderGoods } from '@/components/orders/OrderGoodsRow'
import { GoodsOrderStatus } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** An order that the user's shop brings itself. The fields of the last two groups come with its page only. */
export interface Delivery {
  id: Id
  order_sn?: string
  order_status?: Id
  goods_list?: OrderGoods[]
  activity_type?: Id
  total_num?: Id
  phone?: string
  deliver_note?: string

  linkman?: string
  address_info?: string
  user_note?: string
  user_id?: Id
  user_name?: string
  user_pic?: string
  user_score?: Id

  delivery_id?: Id
  delivery_name?: string
  delivery_phone?: string
  delivery_pic?: string
}

/** `toShip`, `toReceive` or `done`: once the goods are there, the `order_status` goes on to higher numbers. */
export const stageOf = ({ order_status }: Partial<Delivery>) => Math.min(int(order_status), GoodsOrderStatus.done)
