import type { HoldFocus } from './types'

/** A phone has no such focus. */
export const holdFocus: HoldFocus = () => () => {}
