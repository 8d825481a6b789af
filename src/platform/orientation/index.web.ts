import type { FollowDevice } from './types'

// A page turns with its browser anyway.
export const followDevice: FollowDevice = () => () => {}
