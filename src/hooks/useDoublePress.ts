import { useRef } from 'react'

/** Milliseconds within which a second press belongs to the first. */
export const DOUBLE_PRESS = 300

/** For what a second press would spoil though the first has been answered: true for the end of a double press. */
export function useDoublePress() {
  const pressedAt = useRef(0)

  return function isDouble() {
    const now = Date.now()
    if (now - pressedAt.current < DOUBLE_PRESS) return true
    pressedAt.current = now
    return false
  }
}
