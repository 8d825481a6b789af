/*
 * Checks the helpers for login, presses, times and parent-linked rows. Storage and the press lock
 * outlive a single call, so the steps within those tests build on each other; the tree helpers get
 * literal rows.
 */
import {
  checkIsLogin,
  findAllParents,
  findTreeNode,
  formatChatTime,
  formatTime,
  formatTimestamp,
  list2Tree,
  preventclick,
} from './CommonUtils'
import { Storage } from './Storage'

test('only a stored login with a token counts as logged in', async () => {
  expect(await checkIsLogin()).toBe(false)
  await Storage.save('AppUserInfo', { user_token: '' })
  expect(await checkIsLogin()).toBe(false)
  await Storage.save('AppUserInfo', { user_token: 'abc' })
  expect(await checkIsLogin()).toBe(true)
})

describe('with the clock', () => {
  // Months count from 0: the clock stands at 7 March 2021, 09:07 local time.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2021, 2, 7, 9, 7) }))
  afterEach(() => jest.useRealTimers())

  test('a press shuts out others for two seconds, which refused ones don’t prolong', () => {
    // The waits add up to presses at 0, 1999 and 2000 ms; had the refused one restarted the timer,
    // the third would fail.
    const presses = [0, 1999, 1].map((wait) => {
      jest.advanceTimersByTime(wait)
      return preventclick()
    })
    expect(presses).toEqual([true, false, true])
  })

  test.each([
    [new Date(2021, 2, 7, 9, 6, 59), ''],
    [new Date(2021, 2, 7, 0, 5), '00:05'],
    [new Date(2021, 2, 6, 23, 59), '3月6日 23:59'],
  ])('a chat message of %s is labelled %p', (date, label) => {
    expect(formatChatTime(date.getTime())).toBe(label)
  })

  test('formatTime takes seconds', () => {
    expect(formatTime(Date.now() / 1000 - 3600)).toBe('1小时前')
  })
})

// 93784 = 86400 + 2 × 3600 + 3 × 60 + 4. Of several separators in a row only the last is kept, so
// " - " shrinks to one space.
test.each([
  [0, undefined, '0天00:00:00'],
  [93784, undefined, '1天02:03:04'],
  [93784, 'hh:mm:ss', '02:03:04'],
  [93784, 'mm - ss left', '03 04 left'],
  [93784, '', ''],
])('formatTimestamp(%p, %p) gives %p', (seconds, pattern, text) => {
  expect(formatTimestamp(seconds, pattern)).toBe(text)
})

describe('rows that name their parent', () => {
  // Built afresh for each call, since list2Tree changes its rows.
  const rows = () => [
    { id: 3, parentId: '2' },
    { id: 1, parentId: 0 },
    { id: 2, parentId: 1 },
    { id: 4 },
    { id: 5, parentId: 99 },
  ]

  test('become a tree without those whose parent is missing', () => {
    const third = { id: '3', parentId: '2', level: 3 }
    const second = { id: '2', parentId: '1', level: 2, children: [third] }
    const first = { id: '1', parentId: '0', level: 1, children: [second] }
    // Row 4 names no parent and lands at the top; row 5 is dropped with its unknown 99.
    expect(list2Tree(rows())).toEqual({ id: false, level: 0, children: [first, { id: '4', level: 1 }] })
    expect(list2Tree([])).toEqual({ id: false, children: [] })
  })

  test('tell the way to one of them', () => {
    expect(findAllParents('3', rows())).toEqual([1, 2, 3])
    expect(findAllParents(7, rows())).toEqual([])

    const tree = [{ id: 1 }, { id: 2, children: [{ id: 3 }] }]
    expect(findTreeNode(tree, '3')).toEqual([tree[1], { id: 3 }])
    expect(findTreeNode(tree, 7)).toEqual([])
  })
})
