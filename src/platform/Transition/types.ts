import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export const TRANSITION_MS = 220

/** A view that comes in when it is first drawn, and goes the same way. */
export interface TransitionProps {
  /** To slide is to come up by its own height. */
  way: 'fade' | 'slide' | 'fromLeft' | 'fromRight'
  isLeaving: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}
