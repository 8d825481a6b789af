import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { answerOf } from '../api/client/ApiClient'
import type { Answer } from '../api/client/operation'

interface Page<Row> {
  list: Row[]
  count: number | string
}
/** A page stands at the top level of the answer, or is its data. */
type Load<Row> = (page: number, limit: number) => Promise<Answer<Row[]> | Answer<Page<Row>>>

const pageOf = <Row>(answer: Answer<Row[]> | Answer<Page<Row>>) =>
  (Array.isArray(answer.list) ? answer : answer.data) as Page<Row>

/** What has come of the current list. `held` counts rows as the server does, and so tells the next page. */
const begun = <Row>(run: string) => ({ run, isOut: false, held: 0, rows: [] as Row[], hasMore: true })

/**
 * Loads a list page by page; spread it into `PagedList`. Other `deps` begin a new list: what is still on its way for the
 * old one is dropped. After a failure, a pull or the next coming near the end tries again.
 */
export function usePagedList<Row>(load: Load<Row>, deps: unknown[] = [], limit = 10) {
  const [restarts, setRestarts] = useState(0)
  const run = JSON.stringify([restarts, ...deps])
  const now = useRef(begun<Row>(''))
  const [listed, setListed] = useState(begun<Row>(''))
  const { rows, hasMore } = listed.run === run ? listed : begun<Row>(run)

  const show = () => setListed({ ...now.current })
  const restart = () => setRestarts((before) => before + 1)

  const loadNext = async () => {
    if (now.current.run !== run) now.current = begun(run)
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
      own.hasMore = list.length > 0 && own.held < Number(count)
    } else if (!own.rows.length) own.hasMore = false
    show()
  }
  const begin = useEffectEvent(() => void loadNext())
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
      own.rows = own.rows.filter((one) => one !== row)
      own.held--
      if (own.rows.length || !own.hasMore) show()
      else restart()
    },
  }
}
