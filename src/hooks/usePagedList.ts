import { startTransition, useEffect, useLayoutEffect, useMemo, useState } from 'react'
import { answerOf, refusalOf } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { askFor } from '@/router/screens'
import { AppEvents } from '@/utils/AppEvents'
import type { Id } from '@/utils/values'
import { countOf, isAdvert, PULL_TIME, rowsOf, type ListAnswer, type RowOf } from './rows'
import { useAppEvent } from './useAppEvent'
import type { LoadOptions, LoadState } from './useLoad'
import { hasLeftLogin, useReloadOnReturn, useScreen } from './useScreen'

type Load<Whole> = (page: number, limit: number) => Promise<Whole>

interface Options<Row> extends Pick<LoadOptions, 'when'> {
  /** What tells the rows apart. Those that lack it are all different, and so are the adverts between them. */
  id?: (unknown extends Row ? string : keyof Row) | ((row: Row) => Id | undefined)
  /** Leaves out the rows for which it is false. A page without any other leads on to the next. */
  only?(row: Row): boolean
  limit?: number
}

/**
 * Loads a list page by page; spread it into `PagedList`. Other `deps`, compared by value, begin a new list: what is still
 * on its way for the old one is dropped. Back in view, it asks again for its pages: what was opened from them may have
 * changed, or have been deleted.
 */
export function usePagedList<Whole extends ListAnswer>(
  load: Load<Whole>,
  deps: unknown[],
  { id, only = () => true, limit = 10, when = true }: Options<NoInfer<RowOf<Whole>>> = {},
) {
  const screen = useScreen()
  const choice = JSON.stringify([deps, limit, when])
  const [kept, setShown] = useState(() => begun<Whole>(choice))
  const shown = useMemo(() => (kept.choice === choice ? kept : begun<Whole>(choice)), [kept, choice])
  const [{ given, begin, ...list }] = useState(() => createList(kept, setShown))

  useLayoutEffect(() => {
    given.idOf = (row) => (typeof id === 'function' ? id(row) : id && row[id as keyof typeof row]) ?? undefined
    given.only = only
    given.limit = limit
    given.isInUse ||= !when
    given.ask = when
      ? (page) =>
          answerOf(askFor({ ...screen, loads: given.isInUse ? 'wanted' : 'unbidden' }, async () => load(page, limit)))
      : undefined
  })
  useEffect(() => begin(choice), [begin, choice])
  useReloadOnReturn(list.refresh, true)
  const retryFailed = () => shown.hasFailed && list.retry()
  useAppEvent(AppEvents.TRIED_AGAIN, retryFailed)

  const { rows, hasMore, hasFailed, refusal, code, total, beside } = shown
  const state: LoadState = !when ? 'waiting' : hasFailed ? 'failed' : hasMore && !rows.length ? 'loading' : 'ready'
  return {
    ...list,
    groupList: rows,
    dataFlag: hasMore,
    state,
    refusal,
    /** The last refusal's, as `useCloseWhenGone` takes it. */
    code,
    total,
    /** The first page's whole answer, for what stands beside its rows. */
    beside,
    /** The record in which that page's rows may have come. */
    data: (beside.data ?? {}) as Partial<Whole['data']>,
    onRefreshTime: PULL_TIME,
    _onRefresh: list.restart,
  }
}

const begun = <Whole extends ListAnswer>(choice: string) => ({
  choice,
  rows: [] as RowOf<Whole>[],
  /** How far the rows reach into the server's list, which tells the next page. */
  held: 0,
  total: 0,
  hasMore: true,
  hasFailed: false,
  /** The last refusal's text. */
  refusal: undefined as string | undefined,
  code: undefined as Answer['code'] | undefined,
  beside: {} as Partial<Whole>,
})
type List<Whole extends ListAnswer> = ReturnType<typeof begun<Whole>>

/** Requests that are out together. No browser sends more, and starting those of a long list holds up the phone. */
const AT_ONCE = 6

const ownKeys = new WeakMap<object, string>()
let lastKey = 0

/** The list outside of React, so that what was handed out long ago still acts on the list as it is now. */
function createList<Whole extends ListAnswer>(list: List<Whole>, show: (list: List<Whole>) => void) {
  type Row = RowOf<Whole>
  const given = {
    limit: 10,
    idOf: (_row: Row): unknown => undefined,
    only: (_row: Row) => true,
    ask: undefined as ((page: number) => Promise<Whole | undefined>) | undefined,
    /** Rows came, or waited for the user. By now something may be typed, chosen or half read that must not get lost. */
    isInUse: false,
  }
  /** The request that counts, and what is to follow it. */
  let out: { send(): void; next?(): void } | undefined
  /** Begun in this very moment, as by the page of a filter that closes: coming back into view brings nothing newer. */
  let isNew = false

  const set = (change: Partial<List<Whole>>) => show((list = { ...list, ...change }))
  /** An advert's own id may be that of a row, too. */
  const idOf = (row: Row) => (isAdvert(row) ? undefined : given.idOf(row))
  const keyOf = (row: Row) => {
    const id = idOf(row)
    if (id !== undefined || Object(row) !== row) return String(id ?? row)
    if (!ownKeys.has(row as object)) ownKeys.set(row as object, `row ${++lastKey}`)
    return ownKeys.get(row as object)!
  }

  function withPage(before: List<Whole>, answer: Whole): List<Whole> {
    // When rows were removed, later ones have moved up into a page that is here already.
    const known = before.held % given.limit
    const held = before.held - known + given.limit
    const keys = new Set(before.rows.map(keyOf))
    const page = rowsOf(answer)
    const isNew = (row: Row, at: number) =>
      given.only(row) && (idOf(row) !== undefined || at >= known) && !keys.has(keyOf(row)) && keys.add(keyOf(row))
    const total = countOf(answer)
    const rows = [...before.rows, ...page.filter(isNew)]
    const beside = before.held ? before.beside : answer
    return { ...before, rows, held, total, beside, hasMore: page.length > 0 && held < total, hasFailed: false }
  }

  /** Asks for the pages together, and when all have come hangs them on to `base`. */
  async function load(send: () => void, pages: number[], base: Partial<List<Whole>>, failed: Partial<List<Whole>>) {
    if (!given.ask) return
    const own: typeof out = (out = { send })
    const answers: (Whole | undefined)[] = []
    const waiting = pages.entries()
    const askOn = async () => {
      for (const [i, page] of waiting) if (out === own) answers[i] = await given.ask?.(page)
    }
    await Promise.all(Array.from({ length: AT_ONCE }, askOn))
    if (out !== own) return
    out = undefined
    const refused = answers.filter((answer) => answer?.code !== 200)
    if (refused.length) set({ ...failed, refusal: refusalOf(refused[0]), code: refused[0]?.code })
    else {
      given.isInUse = true
      const before = { ...list, ...base }
      const showRows = () => set((answers as Whole[]).reduce(withPage, before))
      if (list.held) startTransition(showRows)
      else showRows()
      // A page without a new row brings the end no nearer, so nobody would ask for the next.
      if (list.rows.length === before.rows.length) next()
    }
    own.next?.()
  }

  function next() {
    if (out && out.send !== next) out.next = next
    if (out || !list.hasMore || list.hasFailed) return
    void load(next, [Math.floor(list.held / given.limit) + 1], {}, { hasFailed: true })
  }

  function refresh() {
    if (isNew || hasLeftLogin()) return
    const pages = Array.from({ length: Math.ceil(list.held / given.limit) || 1 }, (_, i) => i + 1)
    const wantsMore = list.held > 0 && (out?.send === next || out?.next)
    void load(refresh, pages, { rows: [], held: 0 }, list.held ? {} : { hasFailed: true })
    if (wantsMore) next()
  }

  function restart() {
    out = undefined
    set({ ...begun<Whole>(list.choice), beside: list.beside, total: list.total })
    next()
  }

  /** Drops what is on its way and sends it once more. */
  function askAnew() {
    const dropped = out
    out = undefined
    dropped?.send()
    dropped?.next?.()
  }

  /** What is on its way may have been counted with the change or without. */
  function setRows(rows: Row[]) {
    const more = rows.length - list.rows.length
    if (!rows.length && list.hasMore) return restart()
    set({ rows, held: list.held && list.held + more, total: list.total + more })
    askAnew()
  }
  /** For records that were changed in place: a page that comes in their stead may be older than the change. */
  function setPatched(patched: Partial<List<Whole>>) {
    set(patched)
    if (out?.send === refresh || !list.held) askAnew()
  }
  const without = (row: Row) => list.rows.filter((one) => keyOf(one) !== keyOf(row))

  return {
    given,
    /** Returns its end. */
    begin(choice: string) {
      if (list.choice !== choice) set(begun(choice))
      next()
      isNew = true
      queueMicrotask(() => (isNew = false))
      return () => void (out = undefined)
    },
    keyOf,
    _endReached: () => void (list.rows.length && next()),
    /** Asks again for the page that has failed. */
    retry() {
      set({ hasFailed: false })
      next()
    },
    /** Begins anew with the first page. */
    restart,
    /** Asks again for the pages that are there. They show meanwhile, and stay if it fails. */
    refresh,
    /** For a list that the server has emptied: nothing is asked. */
    clear() {
      out = undefined
      set({ ...begun<Whole>(list.choice), hasMore: false })
    },
    /** Puts it first. */
    addRow: (row: Row) => setRows([row, ...without(row)]),
    /** Puts it last. The server's page that holds it won't bring it again. */
    appendRow: (row: Row) => set({ rows: [...without(row), row], total: list.total + 1 }),
    removeRow: (row: Row) => setRows(without(row)),
    patchRow(row: Row, change: Partial<Row>) {
      for (const one of [row, ...list.rows]) if (keyOf(one) === keyOf(row)) Object.assign(one as object, change)
      setPatched({ rows: [...list.rows] })
    },
    /** Writes into the record that `data` is. */
    patch(change: Partial<Whole['data']>) {
      setPatched({ beside: { ...list.beside, data: Object.assign(list.beside.data ?? {}, change) } })
    },
  }
}
