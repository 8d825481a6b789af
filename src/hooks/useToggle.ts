import { useRef } from 'react'
import { isLost, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { toast } from '@/platform/overlays'
import { isOne, plus } from '@/utils/values'
import { useAction, type Deed } from './useAction'
import { useDoublePress } from './useDoublePress'

/** A record and what writes into it: a `useLoad`, or `{ data: row, patch: (change) => list.patchRow(row, change) }`. */
export interface Held<Data> {
  data: Data
  patch(change: Partial<Data>): void
  /**
   * Asks how it stands after any failure: some calls turn the state, and without an answer nobody knows whether they have;
   * what refuses may be gone.
   */
  reload?(): void
  isReloading?: boolean
  /** As a `usePagedList` calls it, which holds a record above its rows. */
  refresh?(): void
}

/** What changes in a record when its `flag` becomes 1 or 2. A like is counted too, unless the record knows it already. */
export function flagged<Data extends object>(data: Data, flag: keyof Data, state: 1 | 2) {
  const isCounted = flag === 'is_praise' && isOne(data[flag]) !== isOne(state)
  const count = 'praise_num' in data ? data.praise_num : 0
  return { [flag]: state, ...(isCounted && { praise_num: plus(count, isOne(state) ? 1 : -1) }) } as Partial<Data>
}

/**
 * Gives `toggle` for what the user likes, collects or follows: the record's `flag` is then 1, else 2. `send` gets the new
 * state, the record has it once the server has taken it, and a press meanwhile does nothing; nor does one after a lost answer, until
 * a page knows how it stands. `after` stands in place of telling the server's text.
 */
export function useToggle() {
  const act = useAction()
  const isDouble = useDoublePress()
  const isInDoubt = useRef(false)

  return function toggle<Data extends object, Whole extends Answer>(
    { data, patch, refresh, reload = refresh, isReloading = false }: Held<Data>,
    flag: keyof Data,
    send: (state: 1 | 2) => ReturnType<Deed<Whole>>,
    after: (isOn: boolean, answer: Whole) => void = (_, { msg }) => toast(msg),
  ) {
    if (isDouble()) return // its end would take back what its beginning has done
    if (isInDoubt.current && isReloading) return
    isInDoubt.current = false
    const isOn = !isOne(data[flag])
    const state = isOn ? 1 : 2
    act(
      () => send(state),
      (answer) => {
        patch(flagged(data, flag, state))
        after(isOn, answer)
      },
      (refusal) => {
        tellFailure(refusal)
        isInDoubt.current = !refusal || isLost(refusal)
        reload?.()
      },
    )
  }
}
