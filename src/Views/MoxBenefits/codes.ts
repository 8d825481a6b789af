/** An `activity_type`, and the `type` of `ActiveWebview`. */
export const ActivityType = { luckyBag: 1, goldenEggs: 2, wheel: 3, couponSharing: 4 } as const
