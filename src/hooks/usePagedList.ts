import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { answerOf } from '../api/client/ApiClient'
import type { Answer } from '../api/client/operation'

interface Page<Row> {
  list: Row[]
  count: number | string
}
type PageAnswer<Row> = Answer<Row[]> | Answer<Page<Row>>

/** The rows stand in the answer's list, are its data, or stand in a list of the data. An empty page may lack them. */
function pageOf<Row>({ list, data, count }: PageAnswer<Row>) {
  const within = data as Partial<Page<Row>> | null
  return {
    list: ([list, data, within?.list].find(Array.isArray) ?? []) as Row[],
    count: Number(count ?? within?.count),
  }
}

/** What has come of the current list. `held` counts rows as the server does, and so tells the next page. */
const begun = <Row>(run: object) => ({ run, isOut: false, held: 0, rows: [] as Row[], hasMore: true })

/**
 * Loads a list page by page; spread it into `PagedList`. Other `deps`, compared by value, begin a new list: what is still
 * on its way for the old one is dropped. After a failure, a pull or the next coming near the end tries again.
 */
export function usePagedList<Row>(
  load: (page: number, limit: number) => Promise<PageAnswer<Row>>,
  deps: unknown[],
  limit = 10,
) {
  const choice = JSON.stringify(deps)
  const [run, setRun] = useState({ choice })
  if (run.choice !== choice) setRun({ choice })
  const now = useRef(begun<Row>(run))
  const [listed, setListed] = useState(() => begun<Row>(run))
  const { rows, hasMore } = listed.run === run ? listed : begun<Row>(run)

  const show = () => setListed({ ...now.current })
  const restart = () => setRun((before) => ({ ...before }))

  const loadNext = async () => {
    const own = now.current
    if (own.isOut || !own.hasMore) return
    own.isOut = true
    // When rows were removed, later ones have moved up into a page that is here already.
    const page = Math.floor(own.held / limit) + 1
    const known = own.held % limit
    const answer = await answerOf(load(page, limit)).finally(() => (own.isOut = false))
    if (own !== now.current) return
    if (answer?.code === 200) {
      const { list, count } = pageOf(answer)
      own.held = page * limit
      own.rows = [...own.rows, ...list.slice(known)]
      own.hasMore = list.length > 0 && own.held < count
    } else if (!own.rows.length) own.hasMore = false
    show()
  }
  const begin = useEffectEvent(() => {
    if (now.current.run !== run) now.current = begun(run)
    void loadNext()
  })
  useEffect(() => begin(), [run])

  return {
    groupList: rows,
    dataFlag: hasMore,
    onRefreshTime: 1500,
    _onRefresh: restart,
    _endReached: () => void (rows.length && loadNext()),
    /** Begins anew with the first page. */
    restart,
    patchRow(row: Row, change: Partial<Row>) {
      Object.assign(row as object, change)
      show()
    },
    removeRow(row: Row) {
      const own = now.current
      if (!own.rows.includes(row)) return
      // The page on its way may have been counted with the row or without: it is dropped and asked for anew.
      now.current = { ...own, isOut: false, held: own.held - 1, rows: own.rows.filter((one) => one !== row) }
      if (!now.current.rows.length && own.hasMore) return restart()
      show()
      if (own.isOut) void loadNext()
    },
  }
}
