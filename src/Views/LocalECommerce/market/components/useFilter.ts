import { useState } from 'react'

/** What a list is asked with. `turn` counts the changes, so that choosing the same again also begins the list anew. */
export function useFilter<Filter extends object>(start: Filter) {
  const [filter, setFilter] = useState({ ...start, turn: 0 })
  const change = (changes: Partial<Filter>) => setFilter((before) => ({ ...before, ...changes, turn: before.turn + 1 }))
  return [filter, change] as const
}
