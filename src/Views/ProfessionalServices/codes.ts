/** The tabs of the collections, a numbering of their own: experts and services are otherwise told by `ProServiceType`. */
export const CollectKind = { advice: 2, needs: 1, experts: 3 } as const

/** On an order's pages, whose side its viewer is on: `type`. */
export const OrderSide = { customer: 1, provider: 2 } as const

/** How an order is served: `advisory_type`. Any other is served either way. */
export const AdvisoryType = { phone: 1, online: 2 } as const

/** Whose need an order is for: `need_type`. */
export const NeedType = { person: 1, company: 2 } as const
