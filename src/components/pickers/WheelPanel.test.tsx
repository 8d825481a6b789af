import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { OverlayHost } from '../dialogs/Overlay'
import { PickerFrame } from './PickerFrame'
import type { WheelData } from './wheelData'

test('a press on the button while two wheels roll confirms what both roll to', () => {
  jest.useFakeTimers()
  const sureSelect = jest.fn()
  const array: WheelData = [{ 生鲜: ['水果', '蔬菜'] }, { 粮油: ['大米', '面粉'] }]
  render(<PickerFrame array={array} title="分类" sureSelect={sureSelect} closePicker={jest.fn()} />, {
    wrapper: OverlayHost,
  })
  const roll = (name: string) =>
    fireEvent.scroll(screen.getByLabelText(name), { nativeEvent: { contentOffset: { y: 100 } } })
  roll('生鲜')
  act(() => jest.advanceTimersByTime(60))
  roll('水果')
  fireEvent.press(screen.getByText('确定'))
  act(() => jest.advanceTimersByTime(60))
  expect(sureSelect).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(60))
  expect(sureSelect).toHaveBeenCalledWith(['粮油', '面粉'], [1, 1])
})
