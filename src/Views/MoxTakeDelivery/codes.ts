/** A `user_identity`, and of one errand the `userType`: who has it done, and who does it. */
export const ErrandUser = { resident: 1, courier: 2 } as const

/** The `car_type` of whatever a courier drives. */
export const CarType = { motor: 1, other: 2 } as const

export const CAR_TYPES = new Map<number, string>([
  [CarType.motor, '机动车'],
  [CarType.other, '非机动车'],
])
