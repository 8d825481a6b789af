import { useState } from 'react'
import type { Id } from '@/utils/values'

interface List<Row> {
  groupList: Row[]
  keyOf(row: Row): Id
}

/**
 * The edit mode of a list, for `SelectableRow` and `EditBar`. The marks stay when the mode is left, and when the rows are
 * asked for again as the screen returns; a list that begins anew has none. Nothing is chosen that isn't on show.
 */
export function useRowSelection<Row>({ groupList: rows, keyOf }: List<Row>) {
  const [isEditing, setEditing] = useState(false)
  const [marked, setMarked] = useState<Id[]>([])
  if (marked.length && !rows.length) setMarked([])
  const chosen = rows.filter((row) => marked.includes(keyOf(row)))
  const isAll = rows.length > 0 && chosen.length === rows.length
  return {
    isEditing,
    setEditing,
    chosen,
    isAll,
    toggle: (row: Row) =>
      setMarked((before) => {
        const key = keyOf(row)
        return before.includes(key) ? before.filter((one) => one !== key) : [...before, key]
      }),
    toggleAll: () => setMarked(isAll ? [] : rows.map(keyOf)),
    clear: () => setMarked([]),
  }
}

export type RowSelection<Row> = ReturnType<typeof useRowSelection<Row>>
