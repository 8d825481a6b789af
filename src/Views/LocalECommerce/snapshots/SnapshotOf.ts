/** The `type` of the snapshots' routes: the kind of order. */
export const SnapshotOf = { goods: 9, service: 7 } as const
