import { useState } from 'react'
import type { SwipeRow } from './SwipeDeleteRow'

/** For a list of `SwipeDeleteRow`s: at most one stands open, and the list stands still while one is moved or open. */
export function useSwipes<Row>(rows: Row[], id: keyof Row, onDelete: (row: Row) => void) {
  const [isSwiping, setIsSwiping] = useState(false)
  const [open, setOpen] = useState<SwipeRow & { row: Row }>()
  const isOpen = (row: Row) => !!open && row[id] === open.row[id]
  return {
    scrollEnabled: !isSwiping && !rows.some(isOpen),
    swipeOf: (row: Row) => ({
      onSwipeStart: () => setIsSwiping(true),
      onSwipeRelease: () => setIsSwiping(false),
      onOpen(swiped: SwipeRow) {
        if (!isOpen(row)) open?.recenter()
        setOpen({ ...swiped, row })
      },
      onClose: () => isOpen(row) && setOpen(undefined),
      onPressDeleteItem() {
        open?.recenter()
        setOpen(undefined)
        onDelete(row)
      },
    }),
  }
}
