import type { HealthLog } from '@/components/cards/CourierHealthBar'
import type { ErrandOrder } from '@/components/cards/ErrandOrderCard'
import type { ErrandPlaces } from '@/components/lists/DeliveryOrderSection'
import { int, yuan, type Id } from '@/utils/values'

/** An errand as its page and its publisher's list get it. Amounts are in yuan. */
export interface ErrandOrderRecord extends ErrandOrder, Omit<ErrandPlaces, keyof ErrandOrder> {
  order_sn?: string
  create_time?: string
  /** An `ErrandStatus`. */
  order_status?: Id
  /** A `Review`. */
  examine_status?: Id
  examine_reason?: string
  /** The minutes until an unpaid order is cancelled. */
  order_expire_time?: Id
  /** 1 = who asks carries it, or might. */
  is_cargo_man?: Id
  /** 1 = not yet, 2 = done. */
  user_evaluate_status?: Id
  /** 1 = not yet. */
  cargo_man_evaluate_status?: Id
  /** The publisher tells it to the courier who brings the goods. */
  receiving_goods_code?: Id
  time_list?: { name?: string }[]
  goods_pic?: string[]

  insured_price?: Id
  premium?: Id
  /** Of what is bought, as the courier has corrected it. */
  price?: Id
  old_goods_price?: Id
  price_difference?: Id
  /** 1 = the publisher owes it, 2 = gets it back. */
  price_difference_type?: Id
  /** 0 = none to settle. */
  price_difference_refund_status?: Id

  sender_id?: Id
  recipient_id?: Id
  pick_up_goods_time_id?: Id
  send_goods_time_id?: Id

  user_name?: string
  cargo_man_name?: string
  user_pic?: string
  cargo_man_pic?: string
  cargo_man_phone?: string
  cargo_man_lat?: Id
  cargo_man_lng?: Id
  /** From 0 to 5. */
  evaluate_star?: Id
  health_log?: HealthLog
}

/** The goods were cheaper than expected. */
export const isPaidBack = ({ price_difference_type }: ErrandOrderRecord) => int(price_difference_type) === 2

export const differenceText = (order: ErrandOrderRecord) =>
  `${isPaidBack(order) ? '退' : '补'}差价：${yuan(order.price_difference, '￥')}`
