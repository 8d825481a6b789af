import { useState } from 'react'

/** The `fields` that a list is asked with. `turn` counts the changes: choosing the same again also begins it anew. */
export function useFilter<Fields extends object>(start: Fields) {
  const [filter, setFilter] = useState({ fields: start, turn: 0 })
  const change = (changes: Partial<Fields>) =>
    setFilter(({ fields, turn }) => ({ fields: { ...fields, ...changes }, turn: turn + 1 }))
  return [filter, change] as const
}
