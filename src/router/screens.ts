import { createContext } from 'react'
import { NavigationService } from './NavigationService'

export type Screen = ReturnType<typeof NavigationService.screen>

/** The screen that a component belongs to. What lies outside the stack has none, and is never covered. */
export const ScreenKey = createContext<string | undefined>(undefined)
export const IsOnTop = createContext(true)

let named: Screen | undefined

/** The screen for which a request goes out or a question is put now: the one that was named, else the one on top. */
export const asker = () => named ?? NavigationService.topScreen()

/** Names the screen for what the call asks at once. */
export function askFor<Result>(screen: Screen, call: () => Result) {
  const before = named
  named = screen
  try {
    return call()
  } finally {
    named = before
  }
}

/** An answer has come for the screen: whoever awaited it and asks on does so for the same one. */
export function goOnFor(screen: Screen) {
  named = screen
  setTimeout(() => (named = undefined))
}
