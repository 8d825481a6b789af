/** As what a user acts: `current_identity`. */
export const ActsAs = { seeker: 1, employer: 2 } as const

/** `user_identity`. */
export const JobUserKind = { none: 1, seeker: 2, employer: 3 } as const

/** How the registration as an employer stands: `examine_status`. */
export const Review = { underWay: 1, approved: 2, refused: 3 } as const

/** `firm_type`, and the `type` of `EnterpriseSettlement`. */
export const FirmType = { enterprise: 1, shop: 2 } as const

/** The `status` of whom the platform has shut out. */
export const DISABLED = 2
