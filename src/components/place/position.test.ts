import { act, renderHook } from '@testing-library/react-native'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { useFirstPosition } from './position'

// The early hook mounts before any position is stored and is told once, at 28.2. The late one
// mounts with a position present, so 28.3 reaches neither.
test('only the first position is told, and only to who has opened without one', () => {
  const moveTo = (lat: number) => act(() => void AppStore.dispatch(AppActions.saveLatLong({ lat, long: 112.9 })))
  const [early, late] = [jest.fn(), jest.fn()]
  renderHook(() => useFirstPosition(early))
  expect(early).not.toHaveBeenCalled()
  moveTo(28.2)
  renderHook(() => useFirstPosition(late))
  moveTo(28.3)
  expect([early.mock.calls.length, late.mock.calls.length]).toEqual([1, 0])
})
