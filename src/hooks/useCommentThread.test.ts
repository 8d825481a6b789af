import { act, renderHook } from '@testing-library/react-native'
import type { Reply } from '@/utils/comments'
import { DOUBLE_PRESS } from './useDoublePress'
import { useCommentThread, type ThreadCalls } from './useCommentThread'

jest.mock('@/platform/overlays')
afterEach(() => jest.restoreAllMocks())

const remark = (review_id: number) => ({ review_id, user_name: '林', is_praise: '2', praise_num: '9' })

/** The server has the comments `ids`, each with one reply, and ends every write with `code`. */
async function open(ids: number[], code = 200, own: object = {}) {
  const write = () => jest.fn(async () => ({ code, data: remark(99) }))
  const calls = {
    comments: async (page: number, limit: number) => ({
      code: 200,
      count: ids.length,
      list: ids.slice((page - 1) * limit, page * limit).map((id) => ({ ...remark(id), review_review: [remark(-id)] })),
    }),
    addComment: write(),
    addReply: write(),
    like: write(),
    remove: write(),
    ...own,
  }
  const { result } = renderHook(() => useCommentThread(calls as unknown as ThreadCalls, []))
  const run = (deed: (thread: typeof result.current) => void) => act(async () => deed(result.current))
  await run(() => {})
  return { calls, run, rows: () => result.current.list.groupList }
}

test('a reply to a reply lands under its comment, also when that has moved meanwhile', async () => {
  const ids = [1, 2]
  const { calls, run, rows } = await open(ids)
  await run(({ item }) => item.replyTo(2, -2, '林'))
  ids.unshift(3)
  await run(({ list }) => list.restart())
  await run(({ input }) => input.submitText('好', () => {}))
  expect(calls.addReply).toHaveBeenCalledWith(-2, '好')
  expect(rows().map((row) => row.review_review?.map(({ review_id }) => review_id))).toEqual([[-3], [-1], [-2, 99]])
})

test('a new comment stands last, and later pages neither repeat it nor skip another', async () => {
  const ids = Array.from({ length: 12 }, (_, i) => i + 1)
  const { run, rows } = await open(ids)
  await run(({ input }) => input.submitText('好', () => ids.push(99)))
  await run(({ list }) => list._endReached())
  expect(rows().map(({ review_id }) => review_id)).toEqual([...ids.slice(0, 10), 99, 11, 12])
})

test('a thread that loads again still shows the replies that were opened', async () => {
  const replies = Array.from({ length: 12 }, (_, i) => remark(-i - 1))
  const page = (n: number) => replies.slice((n - 1) * 10, n * 10)
  const { run, rows } = await open([], 200, {
    comments: async () => ({ code: 200, count: 1, list: [{ ...remark(1), review_review: page(1) }] }),
    replies: async (_: number, n: number) => ({ code: 200, count: 12, list: page(n) }),
  })
  await run(({ item }) => item.showRestReply(page(2) as Reply[], 1))
  await run(({ list }) => list.refresh())
  expect(rows()[0].review_review).toEqual(replies)
})

test('the like of a reply counts for the reply alone, and can be taken back', async () => {
  const { calls, run, rows } = await open([1])
  await run(({ item }) => item.addReplyPraise(1, -1))
  expect(rows()).toMatchObject([{ praise_num: '9', review_review: [{ is_praise: 1, praise_num: 10 }] }])
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + DOUBLE_PRESS)
  await run(({ item }) => item.addReplyPraise(1, -1))
  expect(calls.like).toHaveBeenLastCalledWith(-1, 2)
})

test('a deleted reply gives way to the next, a deleted comment leaves the list', async () => {
  const replies = [-1, -3]
  const comment = (id: number) => ({ ...remark(id), review_review: replies.slice(0, 1).map(remark) })
  const { calls, run, rows } = await open([], 200, {
    comments: async () => ({ code: 200, count: 2, list: [comment(1), comment(2)] }),
  })
  replies.shift()
  await run(({ item }) => item.handleDelReply(1, -1))
  expect(calls.remove).toHaveBeenCalledWith(-1, true)
  expect(rows()[0].review_review).toMatchObject([{ review_id: -3 }])
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000) // a quick second press does nothing
  await run(({ item }) => item.handleDelComment(1))
  expect(rows()).toMatchObject([{ review_id: 2 }])
})

test('what the server refuses changes nothing, and the text stays in its field', async () => {
  const { run, rows } = await open([1], 2000)
  const cleanText = jest.fn()
  await run(({ input }) => input.submitText('好', cleanText))
  await run(({ item }) => item.addCommentPraise(1))
  expect(rows()).toMatchObject([remark(1)])
  expect(cleanText).not.toHaveBeenCalled()
})
