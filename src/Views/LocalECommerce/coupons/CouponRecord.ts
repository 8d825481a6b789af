import type { Id } from '../../../utils/values'

/** A coupon or a voucher, as every list of them gives it. */
export interface CouponRecord {
  coupon_id?: Id
  /** In place of `coupon_id` among those that a shop or its goods offer. */
  id?: Id
  /** Of the buyer's own copy. */
  user_coupon_id?: Id
  coupon_title?: string
  /** A `CouponType`. */
  coupon_type?: Id
  /** Yuan, or the discount's figure. */
  coupon_money?: Id
  /** A `CouponCondition`. */
  condition_type?: Id
  condition_money?: Id
  condition_num?: Id
  use_start_time?: string
  use_end_time?: string
  /** A `Receive`. */
  is_receive?: Id
  /** 1 = of a shop, 2 = of home services. */
  shop_or_family?: Id
  cash_coupon_price?: Id
  /** In a coupon box: 1 = a coupon, 2 = a voucher. */
  coupon_or_cash?: Id
}
