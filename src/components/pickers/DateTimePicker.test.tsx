/*
 * Opens one mounted `DateTimePicker` three times and confirms without touching a wheel.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { OverlayHost } from '../dialogs/Overlay'
import { DateTimePicker } from './DateTimePicker'

test('a picker that stays mounted begins with the present each time', () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 7, 9, 5) })
  const handleSure = jest.fn()
  const picker = (modalVisible: boolean, end_time: string) => (
    <DateTimePicker modalVisible={modalVisible} end_time={end_time} handleSure={handleSure} closePicker={jest.fn()} />
  )
  const { rerender } = render(picker(true, '2024-05-07 10:00'), { wrapper: OverlayHost })
  fireEvent.press(screen.getByText('确定'))
  rerender(picker(false, '2024-05-07 10:00'))

  // By now the first of these ends has passed: no time is left to choose, and the press reports
  // nothing. The second end lies ahead, so the new present is reported, which makes two calls from
  // three presses.
  jest.setSystemTime(new Date(2024, 4, 8, 0, 0))
  for (const end_time of ['2024-05-07 10:00', '2024-05-09 10:00']) {
    rerender(picker(true, end_time))
    fireEvent.press(screen.getByText('确定'))
    rerender(picker(false, end_time))
  }
  expect(handleSure.mock.calls).toEqual([['2024-05-07 09:05'], ['2024-05-08 00:00']])
})
