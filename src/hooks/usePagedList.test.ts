import { act, renderHook } from '@testing-library/react-native'
import { Cancelled } from '@/api/client/send'
import type { Answer } from '@/api/client/operation'
import { usePagedList } from './usePagedList'

interface Page extends Omit<Answer<{ is_collect?: number }>, 'list'> {
  list: { id: number; is_ad?: number }[]
}

/** A server whose answers wait until the test sends them. */
function listOf(total: number) {
  const all = Array.from({ length: total }, (_, i) => ({ id: i + 1 }))
  const asked: { page: number; kind: unknown; answer: (change?: object) => Promise<void>; fail(): Promise<void> }[] = []
  const load = (kind: unknown) => (page: number, limit: number) =>
    new Promise<Page>((resolve, reject) => {
      const answer = () => ({ code: 200, list: all.slice((page - 1) * limit, page * limit), count: all.length })
      asked.push({
        page,
        kind,
        answer: (change) => act(async () => resolve({ ...answer(), ...change } as never)),
        fail: () => act(async () => reject(new Cancelled())),
      })
    })
  return { all, asked, load }
}

interface Props {
  kind: number
  when?: boolean
  only?(row: { id: number }): boolean
}

function open(total: number, initialProps: Props = { kind: 0 }) {
  const server = listOf(total)
  const hook = renderHook(
    ({ kind, ...options }: Props) => usePagedList(server.load(kind), [kind], { id: 'id', ...options }),
    { initialProps },
  )
  const list = () => hook.result.current
  return {
    ...server,
    ...hook,
    list,
    ids: () => list().groupList.map(({ id }) => id),
    reachEnd: () => act(async () => list()._endReached()),
  }
}

test('pages follow each other, one request at a time, until all are there', async () => {
  const { asked, list, ids, reachEnd } = open(11)
  await reachEnd()
  expect(asked.length).toBe(1)
  expect([ids(), list().dataFlag]).toEqual([[], true])
  await asked[0].answer()
  await reachEnd()
  await reachEnd()
  expect(asked.map(({ page }) => page)).toEqual([1, 2])
  await asked[1].answer()
  await reachEnd()
  expect([ids().length, list().dataFlag, asked.length]).toEqual([11, false, 2])
})

test.each([
  [{ data: { list: [{ id: 5 }], count: '11' } }, [5], true],
  [{ data: [{ id: 5 }], count: 11 }, [5], true],
  [{ list: [{ id: 5 }] }, [5], false],
  [{ list: { 1: { id: 5 }, 3: { id: 6 } }, count: 2 }, [5, 6], false],
  [{ data: { 1: { id: 5 } }, count: 1 }, [], false],
  [{ data: null, count: 0 }, [], false],
])('a page is found wherever it stands: %j', async (answer, found, hasMore) => {
  const { asked, ids, list } = open(1)
  await asked[0].answer({ list: undefined, count: undefined, ...answer })
  expect([ids(), list().dataFlag]).toEqual([found, hasMore])
})

test('a page whose rows are all left out leads on to the next', async () => {
  const { asked, ids, list } = open(25, { kind: 0, only: ({ id }) => id % 12 === 0 })
  await asked[0].answer({ list: [{ id: 1 }] })
  expect([ids(), list().state]).toEqual([[], 'loading'])
  await asked[1].answer()
  expect([ids(), list().dataFlag]).toEqual([[12], true])
})

test('a failed page is asked for again, a failed first one ends the waiting', async () => {
  const { asked, list, ids, reachEnd } = open(15)
  await asked[0].fail()
  expect([ids(), list().state]).toEqual([[], 'failed'])
  await reachEnd()
  expect(asked.length).toBe(1)
  await act(async () => list()._onRefresh())
  expect(list().state).toBe('loading')
  await asked[1].answer()
  await reachEnd()
  await asked[2].answer({ code: 500, list: undefined })
  await act(async () => list().retry())
  await asked[3].answer()
  expect([asked.map(({ page }) => page), ids().length]).toEqual([[1, 1, 2, 2], 15])
})

test('what still comes for another choice is dropped', async () => {
  const { asked, ids, list, rerender } = open(5)
  rerender({ kind: 1 })
  await asked[0].answer({ list: [{ id: 99 }] })
  expect([ids(), list().dataFlag]).toEqual([[], true])
  await asked[1].answer()
  rerender({ kind: 2 })
  expect(ids()).toEqual([])
  expect(asked.map(({ kind }) => kind)).toEqual([0, 1, 2])
})

test('a list that waits asks for nothing, and loads as soon as it may', async () => {
  const { asked, ids, list, rerender } = open(2, { kind: 0, when: false })
  await act(async () => list().restart())
  await act(async () => list().refresh())
  expect([asked.length, list().state]).toEqual([0, 'waiting'])
  rerender({ kind: 0 })
  expect(list().state).toBe('loading')
  await asked[0].answer()
  expect([ids(), list().state]).toEqual([[1, 2], 'ready'])
  rerender({ kind: 0, when: false })
  expect([ids(), list().state]).toEqual([[], 'waiting'])
})

test('an advert may have the id of a row', async () => {
  const { asked, ids } = open(1)
  await asked[0].answer({ list: [{ id: 1 }, { id: 1, is_ad: 1 }, { id: 1, is_ad: 1 }, { id: 1 }] })
  expect(ids()).toEqual([1, 1, 1])
})

test('no row is skipped after others were removed', async () => {
  const { all, asked, list, ids, reachEnd } = open(12)
  await asked[0].answer()
  for (const row of all.splice(2, 2)) act(() => list().removeRow(row))
  act(() => list().patchRow(all[0], { id: 100 }))
  await reachEnd()
  await asked[1].answer()
  expect(ids()).toEqual([100, 2, 5, 6, 7, 8, 9, 10, 11, 12])
})

test('nor when one is removed while the next page is on its way', async () => {
  const { all, asked, list, ids, reachEnd } = open(21)
  await asked[0].answer()
  await reachEnd()
  const [row] = all.splice(0, 1)
  await act(async () => list().removeRow(row))
  await asked[1].answer()
  await asked[2].answer()
  expect(ids()).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 11])
  await reachEnd()
  await asked[3].answer()
  expect(ids()).toEqual(all.map(({ id }) => id).slice(0, 20))
})

test('no row comes twice when new ones push the others into the next page', async () => {
  const { all, asked, list, ids, reachEnd } = open(12)
  await asked[0].answer()
  all.unshift({ id: 20 }, { id: 21 })
  act(() => list().addRow({ id: 20 }))
  await reachEnd()
  await asked[1].answer()
  expect(ids()).toEqual([20, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12])
})

test('a refresh keeps the reader’s rows until all their pages are here, and the next page follows it', async () => {
  const { all, asked, list, ids, reachEnd } = open(25)
  await asked[0].answer({ msg: 'first' })
  await reachEnd()
  await asked[1].answer({ msg: 'second' })
  const before = ids()
  all.shift()

  await act(async () => list().refresh())
  await asked[2].answer()
  await asked[3].fail()
  expect([ids(), list().state, list().beside.msg]).toEqual([before, 'ready', 'first'])

  await act(async () => list().refresh())
  await reachEnd()
  await asked[5].answer()
  await asked[4].answer({ msg: 'anew' })
  await asked[6].answer()
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 1, 2, 1, 2, 3])
  expect([ids(), list().total]).toEqual([all.map(({ id }) => id), 24])

  await act(async () => list()._onRefresh())
  expect([ids(), list().beside.msg]).toEqual([[], 'anew'])
})

test('a change to the record beside the rows outlives an older answer', async () => {
  const { asked, list, ids } = open(2)
  await asked[0].answer({ data: { is_collect: 2 } })
  for (const loadAgain of [list().refresh, list().restart]) {
    await act(async () => loadAgain())
    act(() => list().patch({ is_collect: 1 }))
    const [older, newer] = asked.slice(-2)
    await older.answer({ data: { is_collect: 2 } })
    expect(list().data).toEqual({ is_collect: 1 })
    await newer.answer({ data: { is_collect: 1 } })
    expect(ids()).toEqual([1, 2])
  }
})
