import type { Id } from '@/utils/values'

/** What a need's order and the confirmation of an offer both tell. */
export interface Need {
  /** A `HomeOrderStatus`, and its name. */
  order_status: Id
  order_status_name?: string
  /** A `RefundStatus`. */
  refund_status?: Id
  goods_classify_1_name?: string
  goods_classify_2_name?: string
  need_content?: string
  cover_pic?: string[]
  address_info?: string
  /** Read by the shop at the beginning and at the end. */
  start_write_off_code?: Id
  end_write_off_code?: Id
  cash_coupon_money?: Id
  order_amount?: Id
}

export interface NeedOrder extends Need {
  id: Id
  need_id: Id
  service_date?: string
  goods_money?: Id
  /** Who comes. */
  deliver_phone?: string
  deliver_id?: Id
  time_list?: { title?: string; time?: string }[]
}

/** A shop's offer. */
export interface NeedBid {
  id: Id
  shop_id: Id
  logo?: string
  name?: string
  /** The bounty, and what the shop asks for on top. */
  need_price?: Id
  difference_price?: Id
  sum_deal_num?: Id
  shop_score?: Id
}
