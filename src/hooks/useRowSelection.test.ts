import { act, renderHook } from '@testing-library/react-native'
import { useRowSelection } from './useRowSelection'

test('all are chosen only while every row is, and rows that are loaded anew come unmarked', async () => {
  const rows = [{ id: 1 }, { id: 2 }]
  const { result, rerender } = await renderHook(useRowSelection<{ id: number }>, { initialProps: rows })
  await act(async () => result.current.setEditing(true))
  await act(async () => result.current.toggleAll())
  expect(result.current).toMatchObject({ isAll: true, chosen: rows })

  await rerender([...rows, { id: 3 }])
  await act(async () => result.current.toggle(rows[0]))
  expect(result.current).toMatchObject({ isAll: false, chosen: [{ id: 2 }] })

  await rerender([{ id: 1 }, { id: 2 }])
  expect(result.current).toMatchObject({ isEditing: true, isAll: false, chosen: [] })
})
