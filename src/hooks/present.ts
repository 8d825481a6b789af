import { use, useSyncExternalStore, type ReactNode } from 'react'
import { asker, keepAsker, ScreenKey, type Screen } from '@/router/screens'

/** What a screen waits for: the user's answer to a question, or without one the end of a deed. */
interface Wait {
  id: number
  screen: Screen
  question?: ReactNode
  /** The screen has gone, or the question can't be drawn. */
  giveUp?(): void
}

let waits: Wait[] = []
let lastId = 0
const listeners = new Set<() => void>()

function set(now: Wait[]) {
  waits = now
  listeners.forEach((listener) => listener())
}

function listen(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const useWaits = () => useSyncExternalStore(listen, () => waits)

/** Those of the component's own screen. */
export function useOwnWaits() {
  const key = use(ScreenKey)
  return useWaits().filter(({ screen }) => screen.key === key)
}

/** Returns its end. */
export function beginWait(wait: Omit<Wait, 'id'>) {
  const id = ++lastId
  set([...waits, { ...wait, id }])
  return () => set(waits.filter((other) => other.id !== id))
}

/** Whether a question of this very asker still waits for the user, who may have been led elsewhere by it. */
export const isAsking = (origin?: Screen) => waits.some(({ screen }) => screen === origin)

export const giveUpWaits = (key?: string) => waits.forEach(({ screen, giveUp }) => screen.key === key && giveUp?.())

/**
 * Draws a dialog or a sheet for the screen that asks, until it gives its answer. If the screen goes first or the
 * question can't be drawn: `unanswered`.
 */
export const present = <Result>(draw: (answer: (result: Result) => void) => ReactNode, unanswered: Result) =>
  keepAsker(
    new Promise<Result>((resolve) => {
      const screen = asker()
      if (!screen.isOpen()) return resolve(unanswered)
      const answer = (result: Result) => {
        end()
        resolve(result)
      }
      const end = beginWait({ screen, question: draw(answer), giveUp: () => answer(unanswered) })
    }),
  )
