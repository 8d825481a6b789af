/** A `user_identity`, and of one errand the `userType`: who has it done, and who does it. */
export const ErrandUser = { resident: 1, courier: 2 } as const

/** An errand's `type`. */
export const ErrandType = { buy: 1, send: 2 } as const

/** An errand's `order_status`. While it is published, its `examine_status` tells how its review stands. */
export const ErrandStatus = {
  unpaid: 1,
  published: 2,
  taken: 3,
  /** The courier paid another price than expected, and the publisher has yet to settle that. */
  changed: 4,
  onItsWay: 5,
  delivered: 6,
  cancelled: 7,
} as const
