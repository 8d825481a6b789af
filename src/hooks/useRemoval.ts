import { tellFailure } from '../api/client/ApiClient'
import type { Answer } from '../api/client/operation'
import { useAction, type Deed } from './useAction'

/**
 * Gives `remove`, which takes a row out of a list once the server has. When that refuses, the list loads again: the row
 * may be gone already.
 */
export function useRemoval<Row>(list: { removeRow(row: Row): void; refresh(): void }) {
  const act = useAction()

  return function remove<Whole extends Answer>(row: Row, deed: Deed<Whole>, after?: (answer: Whole) => void) {
    act(
      deed,
      (answer) => {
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
