/** A `user_identity`, and of one errand the `userType`: who has it done, and who does it. */
export const ErrandUser = { resident: 1, courier: 2 } as const

/** An errand's `type`. */
export const ErrandType = { buy: 1, send: 2 } as const
