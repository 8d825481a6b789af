import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A view whose content pales and comes back, again and again. */
export interface Pulsing {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
