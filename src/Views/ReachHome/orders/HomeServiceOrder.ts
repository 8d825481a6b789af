import type { Receiver } from '@/components/orders/ReceiverCard'
import { int, type Id } from '@/utils/values'
import { PeerKind } from '../components/contact'
import type { OrderedService } from '../components/ServiceOrderGoodsRow'

/** Who looks at an order: the `userType` of its page, and the `userStatus` by which it is cancelled. */
export const Side = { customer: 1, provider: 2 } as const

/** An order's `order_type`. What is no service is shown as a need. */
export const OrderKind = { service: 1, need: 2 } as const

/** A service that somebody has booked, or a need that a shop has taken. */
export interface HomeServiceOrder extends OrderedService, Receiver {
  order_id: Id
  /** Of a need in its customer's list, in place of a missing `order_id`. */
  id?: Id
  /** An `OrderKind`. */
  order_type?: Id
  order_sn?: string
  /** A `HomeOrderStatus`. */
  order_status?: Id
  /** 2: the customer has judged it. */
  evaluate_status?: Id
  /** Of a need, in place of `evaluate_status`, unless it is 0. */
  user_evaluate_status?: Id
  /** A `RefundStatus`. */
  refund_status?: Id
  /** 0: not cancelled. 2: the refund is due by `order_expire_time`. */
  cancel_order_type?: Id
  cancel_order_reason?: string
  /** In seconds, until it is cancelled or paid back; 0 = no limit. */
  order_expire_time?: Id

  user_id?: Id
  user_name?: string
  user_pic?: string
  user_phone?: string
  user_score?: Id
  user_note?: string
  /** 0: none yet. */
  shop_id?: Id
  shop_name?: string
  shop_phone?: string
  /** Who comes. */
  deliver_id?: Id
  deliver_name?: string
  deliver_pic?: string
  deliver_phone?: string

  /** The day and the hours for which it is booked. */
  service_time_day?: string
  service_time_hour?: string
  /** 1: the customer may choose another time. */
  is_can_edit_service_time?: Id
  /** Read by the shop at the beginning and at the end. */
  start_write_off_code?: Id
  end_write_off_code?: Id

  total_order_money?: Id
  activity_coupon_money?: Id
  coupon_money?: Id
  cash_coupon_money?: Id
  order_amount?: Id

  // Of a need.
  goods_classify_1_name?: string
  goods_classify_2_name?: string
  need_content?: string
  service_date?: string
  /** 1: shops have made offers that can be paid. */
  is_difference_price?: Id

  time_list?: { title?: string; time?: string }[]
}

export const isNeed = ({ order_type }: Partial<HomeServiceOrder>) => int(order_type) !== OrderKind.service

/** For `contact`. */
export const shopOf = ({ shop_id: id, shop_phone: phone }: HomeServiceOrder) => ({ userType: PeerKind.shop, id, phone })
export const customerOf = ({ user_id: id, user_phone: phone }: HomeServiceOrder) => ({
  userType: PeerKind.user,
  id,
  phone,
})
