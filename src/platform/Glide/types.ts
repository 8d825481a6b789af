import type { ViewProps } from 'react-native'

export const GLIDE_MS = 320

/** A view that stands beside its place, and glides on when it is given another shift. */
export interface GlideProps extends ViewProps {
  /** In points, to the right or down. */
  shift: number
  vertical?: boolean
  /** Under a finger it follows at once. */
  isHeld: boolean
}
