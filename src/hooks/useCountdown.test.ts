import { act, renderHook } from '@testing-library/react-native'
import { deadlineOf, noteArrival } from '@/api/client/deadlines'
import { useCountdown } from './useCountdown'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms))

test('a record counts from its arrival, however late it or a copy of it is drawn', async () => {
  const goods = { surplus_time: '100' }
  noteArrival({ data: [{ list: [goods] }] })
  await pass(30_000)
  const { result } = await renderHook(() => useCountdown(deadlineOf({ ...goods }, 'surplus_time')))
  expect(result.current).toBe(70)
})

test('it counts time in the background, ends once, and follows a new deadline', async () => {
  const onEnd = jest.fn()
  const { result, rerender } = await renderHook((deadline: number) => useCountdown(deadline, onEnd), {
    initialProps: Date.now() + 100_000,
  })
  jest.setSystemTime(Date.now() + 30_000)
  await pass(1000)
  expect(result.current).toBe(69)
  await pass(200_000)
  expect([result.current, onEnd.mock.calls.length]).toEqual([0, 1])
  await rerender(Date.now() + 60_000)
  expect(result.current).toBe(60)
})
