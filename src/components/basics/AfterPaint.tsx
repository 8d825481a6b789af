import { useEffect, useState, type ReactNode } from 'react'

let painted: Promise<void> | undefined

/** What has been drawn together waits together, or one part would stand for a moment where another belongs. */
const nextPaint = () =>
  (painted ??= new Promise<void>((done) => requestAnimationFrame(() => setTimeout(done))).finally(
    () => (painted = undefined),
  ))

/**
 * Draws its children once the rest is on the screen, for what takes its time: a map, a page of the web. React's own way,
 * a deferred value, gives way to every move of the finger, and whoever scrolls at once would find nothing below.
 */
export function AfterPaint({ children }: { children: ReactNode }) {
  const [isPainted, setPainted] = useState(false)
  useEffect(() => void nextPaint().then(() => setPainted(true)), [])
  return isPainted && children
}
