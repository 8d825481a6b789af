/*
 * Confirms a two-level `ClassifyPicker` without turning a wheel, and checks that the reported
 * positions are those in the list as it was given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { OverlayHost } from '../dialogs/Overlay'
import { ClassifyPicker } from './ClassifyPicker'

const named = (classify_name: string, ...within: string[]) => ({
  classify_name,
  children: within.map((name) => ({ classify_name: name })),
})

// Both 粮油 share one wheel entry, yet the answer is position 1, where the later one stands in
// `list`.
test.each([
  [
    'of two with the same name the last',
    [named('粮油', '大米'), named('粮油', '面粉')],
    [
      ['粮油', '面粉'],
      [1, 0],
    ],
  ],
  ['one with nothing within', [named('手作')], [['手作'], [0, '']]],
])('a class can be chosen: %s', (_, list, answer) => {
  const sureSelect = jest.fn()
  render(<ClassifyPicker modalVisible mode="multline" list={list} sureSelect={sureSelect} closePicker={jest.fn()} />, {
    wrapper: OverlayHost,
  })
  fireEvent.press(screen.getByText('确定'))
  expect(sureSelect).toHaveBeenCalledWith(...answer)
})
