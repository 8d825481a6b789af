import { useSyncExternalStore, type ReactNode } from 'react'
import { asker, keepAsker, type Screen } from '../router/screens'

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

/** Returns its end. */
export function beginWait(wait: Omit<Wait, 'id'>) {
  const id = ++lastId
  set([...waits, { ...wait, id }])
  return () => set(waits.filter((other) => other.id !== id))
}

/** Whether somebody who asked for this screen still waits for the user, be they here or where they were led. */
export const isAsking = (asking?: Screen) => waits.some(({ screen }) => screen === asking)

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
