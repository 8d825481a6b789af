import { createContext } from 'react'
import { NavigationService } from './NavigationService'

export type Screen = ReturnType<typeof NavigationService.screen>

/** The screen that a component belongs to. What lies outside the stack has none, and is never covered. */
export const ScreenKey = createContext<string | undefined>(undefined)
export const IsOnTop = createContext(true)

export interface Asker extends Screen {
  /** It asks for what it shows: by itself, or because the user wants it anew. Left out: they do something, or the shell asks. */
  loads?: 'unbidden' | 'wanted'
}

// Every request and question belongs to a screen: some answers close it or put the login above it, and a question is drawn
// over it and ends with it. Neither phones nor browsers carry that through an `await`, so it is done here. Hooks name the
// screen by `askFor`, and what they await hands it on by `keepAsker`. Whoever awaits anything else goes on as the screen on
// top, which matters once the user may have gone elsewhere: then it goes through `keepAsker` too.

let named: Asker | undefined

/** The screen for which a request goes out or a question is put now: the one that was named, else the one on top. */
export const asker = (): Asker => named ?? NavigationService.topScreen()

/** Names the screen for what the call asks at once. */
export function askFor<Result>(screen: Asker, call: () => Result) {
  const before = named
  named = screen
  try {
    return call()
  } finally {
    named = before
  }
}

/** Ends once whoever went on last has done so. */
let turn = Promise.resolve()

/**
 * Whoever awaits this and then asks on does so for the same screen as now. Requests and `present` see to that. Where several
 * waits end together, one goes on after the other.
 */
export function keepAsker<Result>(wait: Promise<Result>) {
  const screen = asker()
  return wait.finally(() => {
    const own = turn.then(() => void (named = screen))
    turn = own.then(goOn)
    return own
  })
}

/** More than a chain of calls that goes on with an answer ever awaits. */
const STEPS = 100

/** Not by a timer: the user may press something before that, and the question would be drawn for the screen below. */
async function goOn() {
  for (let left = STEPS; left; left--) await undefined
  forgetAsker()
}

export const forgetAsker = () => void (named = undefined)
