/** What `MoreWelfare` lists, its `type`. */
export const OfferKind = { vouchers: 1, coupons: 2 } as const

/** `couponList`'s `receive_type`, in place of a `ReceiveType`. */
export const ALL_COUPONS = 4
