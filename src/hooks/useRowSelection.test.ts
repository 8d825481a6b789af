import { act, renderHook } from '@testing-library/react-native'
import { useRowSelection } from './useRowSelection'

test('marks stay with rows that come again and while nobody edits, further ones come without, and a list that begins anew has none', async () => {
  const listOf = (...ids: number[]) => ({ groupList: ids.map((id) => ({ id })), keyOf: ({ id }: { id: number }) => id })
  const { result, rerender } = await renderHook(useRowSelection<{ id: number }>, { initialProps: listOf(1, 2) })
  await act(async () => result.current.setEditing(true))
  await act(async () => result.current.toggleAll())
  expect(result.current).toMatchObject({ isAll: true, chosen: [{ id: 1 }, { id: 2 }] })

  const longer = listOf(1, 2, 3)
  await rerender(longer)
  await act(async () => result.current.toggle(longer.groupList[0]))
  await act(async () => result.current.setEditing(false))
  await act(async () => result.current.setEditing(true))
  expect(result.current).toMatchObject({ isAll: false, chosen: [{ id: 2 }] })

  await rerender(listOf())
  await rerender(listOf(1, 2))
  expect(result.current).toMatchObject({ isEditing: true, isAll: false, chosen: [] })
})
