import { useEffect, useState, type ReactNode } from 'react'
import { afterFirstRow } from '@/router/firstRow'

/** Draws its children once the home shows its first row: at the app's start they would hold that up. */
export function AfterFirstRow({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false)
  useEffect(() => afterFirstRow(() => setIsDue(true)), [])
  return isDue && children
}
