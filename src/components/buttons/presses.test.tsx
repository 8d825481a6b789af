/*
 * Tests how quickly repeated presses are handled by the guarded buttons and the search bar, and
 * how the category list records a choice. The timing tests run on Jest's fake clock, which
 * `pressAt` moves forward to each given moment before it presses.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { overlays } from '@/platform/overlays'
import { CategorySelectList } from '../lists/CategorySelectList'
import { GuardedButton } from './GuardedButton'
import { SearchBar } from '../bars/SearchBar'

beforeEach(() => jest.useFakeTimers())

/** Presses at these times, in milliseconds from the first one. */
function pressAt(presses: [time: number, label: string][]) {
  // The fake clock covers `Date` as well, so the time since the first press can be computed from
  // it.
  const start = Date.now()
  for (const [time, label] of presses) {
    // Moves the clock by what is still missing: from 100 to 1900 that is 1800 ms. `act` lets
    // updates caused by timers reach the screen before the next press.
    act(() => jest.advanceTimersByTime(start + time - Date.now()))
    fireEvent.press(screen.getByText(label))
  }
}

test('for two seconds after a press no guarded button sends, and refused presses don’t prolong that', () => {
  const sent: string[] = []
  overlays.toast = jest.fn()
  render(
    <>
      <GuardedButton title="支付" uploadTo={() => sent.push('支付')} />
      <GuardedButton title="发布" uploadTo={() => sent.push('发布')} />
    </>,
  )
  // The press at 0 sends. Those at 100 and 1900 are refused, the latter on the other button, so
  // the wait is shared. At 2100 the two seconds since 0 are over, although a refusal came just 200
  // ms before.
  pressAt([
    [0, '支付'],
    [100, '支付'],
    [1900, '发布'],
    [2100, '发布'],
  ])
  expect(sent).toEqual(['支付', '发布'])
  expect(overlays.toast).toHaveBeenCalledTimes(2)
  expect(overlays.toast).toHaveBeenCalledWith('手速过快，休息下再试', expect.anything())
})

test('a search bar drops presses that come too soon; each one opens it again two seconds later', () => {
  const start = Date.now()
  // Returns the time along with the text, so that the mock's results hold both.
  const search = jest.fn((text: string) => [Date.now() - start, text])
  render(<SearchBar searchTo={search} />)
  fireEvent.changeText(screen.getByPlaceholderText('请输入搜索内容'), ' 车 ')
  // The press at 1000 is dropped, yet it too reopens the bar, at 3000. That is why 3100 passes
  // only 600 ms after the accepted press at 2500.
  pressAt([
    [0, '搜索'],
    [1000, '搜索'],
    [2500, '搜索'],
    [3100, '搜索'],
  ])
  expect(search.mock.results.map(({ value }) => value)).toEqual([
    [0, ' 车 '],
    [2500, ' 车 '],
    [3100, ' 车 '],
  ])
})

test('the choice of a category is kept in the owner’s records', () => {
  // The ids are the indexes, so the first category has id 0 and the test covers a falsy id. 2
  // means not chosen.
  const list = ['数码', '家具', '母婴'].map((category_name, category_id) => ({ category_id, category_name, select: 2 }))
  const selectTo = jest.fn()
  render(<CategorySelectList list={list} selectTo={selectTo} />)
  const choose = (name: string) => {
    fireEvent.press(screen.getByText(name))
    // Reads the very objects handed to the list, so a list that changed copies would fail here.
    return list.map((category) => category.select)
  }
  expect(choose('数码')).toEqual([1, 2, 2])
  expect(choose('母婴')).toEqual([2, 2, 1])
  // A second press on the chosen category clears it, and `selectTo` is not called for that.
  expect(choose('母婴')).toEqual([2, 2, 2])
  expect(selectTo.mock.calls).toEqual([
    [0, '数码'],
    [2, '母婴'],
  ])
})
