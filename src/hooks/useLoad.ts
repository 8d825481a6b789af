import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { answerOf, refusalOf } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { asker, askFor, type Asker } from '@/router/screens'
import { AppEvents } from '@/utils/AppEvents'
import { isRecord } from '@/utils/values'
import { isAsking } from './present'
import { PULL_TIME, rowsOf, type ListAnswer, type RowOf } from './rows'
import { useAppEvent } from './useAppEvent'
import { hasLeftLogin, useReloadOnReturn, useScreen } from './useScreen'

/**
 * Once it is ready, the data is here. While it is waiting nothing was asked for: a `Page` shows its content, as a form for
 * something new, and a `PagedList` neither rows nor what stands in their place.
 */
export type LoadState = 'waiting' | 'loading' | 'failed' | 'ready'

/** A record. Lists are for `useRows`. */
export type OneRecord = object & { [Symbol.iterator]?: never }

export interface LoadOptions {
  /** Waits until this is true. */
  when?: boolean
  /** Loads again when the screen comes back into view. */
  onReturn?: boolean
  /** A refusal takes the place of what is on show: it was deleted or taken down meanwhile. A login that ran out is none. */
  showsRefusal?: boolean
}

interface EarlyOptions<Whole> extends LoadOptions {
  /** Gives the answer if it is here already: then it is drawn at once, and not asked for. */
  early?(): Whole | undefined
}

type Load<Whole> = () => Promise<Whole | undefined>

/**
 * Loads the record that a page shows; spread it into `Page`. Until it has come, `data` has no fields. Other `deps` ask for
 * another record, while `reload` keeps the old one until the new one is here. They are compared by value, and another
 * function is no change.
 */
export function useLoad<Whole extends Answer<OneRecord>>(
  load: Load<Whole>,
  deps: unknown[],
  options?: EarlyOptions<Whole>,
) {
  type Data = Partial<Whole['data']>
  const { update, ...loaded } = useAnswer(load, deps, options, recordOf as (answer?: Whole) => Data)
  return {
    ...loaded,
    /** Makes another record of the newest. */
    update,
    /** Writes into the record itself, which others may hold too. */
    patch(change: Data) {
      Object.assign(loaded.data, change)
      update((record) => Object.assign(record, change)) // a reload may have brought another
    },
  }
}

/** As `useLoad`, for a list that comes whole; spread it into `Page` or `PagedList`. */
export function useRows<Whole extends ListAnswer>(load: Load<Whole>, deps: unknown[], options?: EarlyOptions<Whole>) {
  type Row = RowOf<Whole>
  const { update, ...loaded } = useAnswer<Whole, Row[]>(load, deps, options, rowsOf)
  return {
    ...loaded,
    onRefreshTime: PULL_TIME,
    patchRow(row: Row & object, change: Partial<Row>) {
      Object.assign(row, change)
      update((rows) => [...rows])
    },
    removeRow: (isIt: (row: Row) => boolean) => update((rows) => rows.filter((row) => !isIt(row))),
  }
}

// The server writes a record without fields as an empty list.
const recordOf = (answer?: Answer) => (isRecord(answer?.data) && !Array.isArray(answer.data) ? answer.data : {})

function useAnswer<Whole extends Answer, Data>(
  load: Load<Whole>,
  deps: unknown[],
  { when = true, onReturn, showsRefusal, early }: EarlyOptions<Whole> = {},
  dataOf: (answer?: Whole) => Data,
) {
  const screen = useScreen()
  const wanted = JSON.stringify([deps, when])
  const begin = (answer?: Whole) => ({
    wanted,
    /** Stands for the request that counts: wanted when the user has chosen or pulled, over if it came early. */
    turn: { isOver: !!answer } as { isWanted?: boolean; isOver?: boolean },
    data: dataOf(answer),
    state: (answer ? 'ready' : when ? 'loading' : 'waiting') as LoadState,
    /** The last answer's, a refusal's too. */
    code: answer?.code,
    /** The last answer's text, if it was a refusal. A `Page` that has nothing else shows it. */
    refusal: undefined as string | undefined,
    /** The whole answer, for what stands beside its data. */
    beside: (answer ?? {}) as Partial<Whole>,
    isReloading: false,
  })
  const [kept, setLoaded] = useState(() => begin(early?.()))
  const { wanted: shown, turn, ...loaded } = kept.wanted === wanted ? kept : begin()
  if (kept.wanted !== shown) setLoaded(begin())
  const change = (changes: (before: typeof kept) => Partial<typeof kept>) =>
    setLoaded((before) => (before.wanted === wanted ? { ...before, ...changes(before) } : before))

  const take = (answer?: Whole) =>
    change((before) => {
      if (before.turn !== turn) return {}
      const ended = { code: answer?.code, refusal: undefined, isReloading: false }
      if (answer?.code === 200) return { ...ended, state: 'ready', data: dataOf(answer), beside: answer }
      const refusal = refusalOf(answer)
      const staysOnShow = before.state === 'ready' && !(showsRefusal && refusal !== undefined)
      return { ...ended, refusal, ...(staysOnShow ? {} : { state: 'failed', data: dataOf() }) }
    })
  const origin = useRef<Asker>(undefined)
  const ask = useEffectEvent(() => {
    if (!when || turn.isOver) return
    origin.current = { ...screen, loads: turn.isWanted ? 'wanted' : 'unbidden' }
    void answerOf(askFor(origin.current, async () => load())).then(take)
  })
  useEffect(() => ask(), [turn])

  function reload() {
    if (!when || hasLeftLogin()) return
    const isWanted = asker().loads !== 'unbidden'
    change(({ state }) => ({
      turn: { isWanted },
      ...(state === 'ready' ? { isReloading: true } : { state: 'loading' }),
    }))
  }
  // A load that has led the user away itself goes on when they are back.
  useReloadOnReturn(() => isAsking(origin.current) || reload(), onReturn)
  const reloadFailed = () => loaded.state === 'failed' && reload()
  useAppEvent(AppEvents.TRIED_AGAIN, reloadFailed)

  // A reload that is out may not know of the change and would undo it: it is asked for anew.
  const update = (next: (data: Data) => Data) =>
    change(({ data, isReloading }) => ({ data: next(data), ...(isReloading && { turn: {} }) }))

  const { state, refusal } = loaded
  /** For a `Page` that no pull loads again, as one on which the user types. */
  const page = { state, refusal, retry: reload }
  return { ...loaded, page, reload, update }
}
