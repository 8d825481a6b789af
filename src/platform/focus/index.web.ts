import type { HoldFocus } from './types'

const held: HTMLElement[] = []

export const holdFocus: HoldFocus = (view) => {
  const part = view as unknown as HTMLElement
  const before = document.activeElement as HTMLElement | null
  const bringBack = ({ target }: FocusEvent) => {
    if (held.at(-1) === part && !part.contains(target as Node)) part.focus()
  }
  held.push(part)
  part.tabIndex = -1
  part.style.outline = 'none'
  if (!part.contains(before)) part.focus()
  addEventListener('focusin', bringBack)
  return () => {
    held.splice(held.indexOf(part), 1)
    removeEventListener('focusin', bringBack)
    before?.focus()
  }
}
