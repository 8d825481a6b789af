import type { HoldFocus } from './types'

/** A phone leaves it to the screen reader, which heeds `aria-modal`. */
export const holdFocus: HoldFocus = () => () => {}
