import { MOST_MS } from '@/api/client/send'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { ModuleType } from '@/utils/numberings'
import { isDue, notePaid, paidBy } from './paidOrders'

const UNPAID = 1
const PAID = 2
const signIn = (user_id?: number) => AppStore.dispatch(AppActions.setUserInfo({ user_id }))

beforeEach(() => {
  jest.useFakeTimers()
  signIn(1)
})

test('until the server knows, the phone tells what its user has paid, and only that', () => {
  const fee = { line: ModuleType.errands, order_id: 7, part: 'fee' }
  notePaid(fee, 1)
  expect(paidBy(fee, undefined, UNPAID)).toBe(1)
  const others = [
    { ...fee, part: 'difference' },
    { ...fee, order_id: 8 },
    { ...fee, line: ModuleType.homeServices },
  ]
  expect([{ ...fee, order_id: '7' }, ...others].map((due) => isDue(due, '1', UNPAID))).toEqual([
    false,
    true,
    true,
    true,
  ])
  for (const other of [undefined, 2]) {
    signIn(other)
    expect(isDue(fee, UNPAID, UNPAID)).toBe(true)
  }
})

test('a deposit that was paid back can be paid again, but not because of an answer that was on its way', () => {
  const deposit = { line: ModuleType.shops, part: 'deposit' }
  notePaid(deposit, 1)
  jest.advanceTimersByTime(23 * 3600_000)
  const due = (status?: number) => isDue(deposit, status, UNPAID)
  expect([due(), due(UNPAID), due(PAID), due(UNPAID)]).toEqual([false, false, false, false])
  jest.advanceTimersByTime(MOST_MS + 1)
  expect(due(UNPAID)).toBe(true)
  notePaid(deposit, 1)
  expect(due(UNPAID)).toBe(false)
})
