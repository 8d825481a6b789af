import { useRef } from 'react'
import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { REST_TIME } from './rows'
import { useAction, type Deed } from './useAction'

/**
 * Gives `remove`, which takes a row out of a list once the server has, and then rests, so that a quick finger doesn't
 * delete what has moved up. When the server refuses, the list loads again: the row may be gone already.
 */
export function useRemoval<Row>(list: { removeRow(row: Row): void; refresh(): void }) {
  const act = useAction()
  const restsUntil = useRef(0)

  return function remove<Whole extends Answer>(row: Row, deed: Deed<Whole>, after?: (answer: Whole) => void) {
    if (Date.now() < restsUntil.current) return
    act(
      deed,
      (answer) => {
        restsUntil.current = Date.now() + REST_TIME
        list.removeRow(row)
        after?.(answer)
      },
      (refusal) => {
        tellFailure(refusal)
        list.refresh()
      },
    )
  }
}
