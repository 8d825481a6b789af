/** An `activity_type`, and the `type` of `ActiveWebview`. */
export const ActivityType = { luckyBag: 1, goldenEggs: 2, wheel: 3, couponSharing: 4 } as const

/** What `MoreWelfare` lists, its `type`. */
export const OfferKind = { vouchers: 1, coupons: 2 } as const

/** `couponList`'s `receive_type`, in place of a `ReceiveType`. */
export const ALL_COUPONS = 4

/** A `goods_type`: delivered to the user, or used at a shop, with a code. */
export const GoodsType = { delivered: 1, atShop: 2 } as const
