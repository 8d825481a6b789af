/** A `user_identity`, and of one errand the `userType`: who has it done, and who does it. */
export const ErrandUser = { resident: 1, courier: 2 } as const

/** An errand's `type`. */
export const ErrandType = { buy: 1, send: 2 } as const

/** What the list of the user's errands is narrowed to. These are no `ErrandStatus`. */
export const ErrandFilter = { unpaid: 1, open: 3, taken: 4, onItsWay: 5, changed: 9 } as const

/** The `car_type` of whatever a courier drives. */
export const CarType = { motor: 1, other: 2 } as const

export const CAR_TYPES = new Map<number, string>([
  [CarType.motor, '机动车'],
  [CarType.other, '非机动车'],
])

/** A route's `status`. */
export const RouteStatus = { listed: 1, off: 2, deleted: -1 } as const
