/** Lets the screen turn with the phone. Returns its end, which locks it upright again, as all else in the app is. */
export type FollowDevice = () => () => void
