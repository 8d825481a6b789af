export const ActivityKind = { viewing: 1, decoration: 2, leasing: 3 } as const

/** As what somebody signs up: the `type` of price and order. */
export const JoinsAs = { salesOffice: 1, visitor: 2 } as const
