import { act, renderHook } from '@testing-library/react-native'
import type { Answer } from '@/api/client/operation'
import { useRemoval } from './useRemoval'

jest.mock('@/platform/overlays')

test('a quick finger deletes one row; a refused deletion asks for the rows again', async () => {
  jest.useFakeTimers()
  let rows = ['first', 'second', 'third']
  const refresh = jest.fn()
  const removeRow = (row: string) => void (rows = rows.filter((one) => one !== row))
  const { result } = renderHook(() => useRemoval({ removeRow, refresh }))
  const press = (code: number) => act(async () => result.current(rows[0], async () => ({ code, msg: '' }) as Answer))

  await press(200)
  await press(200)
  expect(rows).toEqual(['second', 'third'])
  jest.advanceTimersByTime(1000)
  await press(2000)
  expect([rows.length, refresh.mock.calls.length]).toEqual([2, 1])
  await press(200)
  expect(rows).toEqual(['third'])
})
