import type { StyleProp, ViewStyle } from 'react-native'

/** There and back. */
export const SWEEP_MS = 3000

/** A line that goes down by this distance and comes back, again and again. */
export interface SweepProps {
  /** In points. */
  distance: number
  style?: StyleProp<ViewStyle>
}
