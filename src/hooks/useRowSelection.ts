import { useState } from 'react'

/**
 * The edit mode of a list, for `SelectableRow` and `EditBar`. It is the rows themselves that are chosen, so those that
 * are loaded anew come unmarked, and nothing is chosen that isn't on show.
 */
export function useRowSelection<Row>(rows: Row[]) {
  const [marked, setMarked] = useState<Row[]>()
  const chosen = rows.filter((row) => marked?.includes(row))
  const isAll = rows.length > 0 && chosen.length === rows.length
  return {
    isEditing: !!marked,
    setEditing: (isOn: boolean) => setMarked((before) => (isOn ? (before ?? []) : undefined)),
    chosen,
    isAll,
    toggle: (row: Row) =>
      setMarked((before) => before && (before.includes(row) ? before.filter((one) => one !== row) : [...before, row])),
    toggleAll: () => setMarked(isAll ? [] : rows),
  }
}

export type RowSelection<Row> = ReturnType<typeof useRowSelection<Row>>
