import type { View } from 'react-native'

/** Keeps the keyboard's focus within this part of the screen until the returned function is called. */
export type HoldFocus = (part: View) => () => void
