import type { Id } from '@/utils/values'

/** A coupon's `is_receive`. */
export const Receive = { taken: 1, notTaken: 2 } as const

/** A coupon's `receive_type`: what it costs. */
export const ReceiveType = { free: 1, points: 2 } as const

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
  /** A `CouponRange`. */
  coupon_range_type?: Id
  /** A `CouponStatus`. */
  coupon_status?: Id
  /** When it can be used, in words. */
  use_time?: string
  /** When it can be taken, in words. */
  get_time?: string
  use_start_time?: string
  use_end_time?: string
  /** A `Receive`. */
  is_receive?: Id
  /** 1 = the user has taken this one of those on offer. */
  is_receive_coupon?: Id
  /** A `ReceiveType`. */
  receive_type?: Id
  /** The points that it costs. */
  exchange_integral?: Id
  /** A `ShopOrFamily`. */
  shop_or_family?: Id
  cash_coupon_price?: Id
  /** In a coupon box: 1 = a coupon, 2 = a voucher. */
  coupon_or_cash?: Id
}

/** A coupon that the platform offers to everybody. */
export interface OfferedCoupon extends CouponRecord {
  coupon_id: Id
  /** 1 = who takes it follows its shop. */
  is_focus_shop?: Id
  /** 2 = the user doesn't follow the shop yet. */
  is_focus?: Id
  shop_id?: Id
  shop_name?: string
}

/** A voucher that the platform sells or gives away. */
export interface OfferedVoucher extends CouponRecord {
  cash_id: Id
}
