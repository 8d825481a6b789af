/*
 * Moves the focus into the part, pulls it back whenever it lands outside, and finally returns it
 * to where it was.
 */
import type { HoldFocus } from './types'

export const holdFocus: HoldFocus = (view) => {
  const part = view as unknown as HTMLElement
  const before = document.activeElement as HTMLElement | null
  const bringBack = ({ target }: FocusEvent) => {
    if (!part.contains(target as Node)) part.focus()
  }
  part.tabIndex = -1
  part.style.outline = 'none'
  if (!part.contains(before)) part.focus()
  addEventListener('focusin', bringBack)
  return () => {
    // Must come first, or the handler would pull back the focus restored next.
    removeEventListener('focusin', bringBack)
    before?.focus()
  }
}
