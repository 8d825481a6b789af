import type { StyleProp, ViewStyle } from 'react-native'

export const GROWTH_MS = 800

/** A line that quickly grows to nearly the whole width, and stays so until what it announces is there. */
export interface LoadingBarProps {
  style?: StyleProp<ViewStyle>
}
