import { useDeferredValue, type ReactNode } from 'react'

/** Draws its children once the rest is on the screen, for what takes its time: a map, a page of the web. */
export const AfterPaint = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children
