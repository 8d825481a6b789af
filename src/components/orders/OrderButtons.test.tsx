/*
 * Checks `OrderButtons` from outside, by pressing captions: once within a list whose rows move up,
 * once alone with a deed that ends without an answer. The first test reads the results from
 * `accepted`, the second from an event listener.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { Answer } from '@/api/client/operation'
import { AppEvents, onEvent } from '@/utils/AppEvents'
import { PagedList } from '../lists/PagedList'
import { OrderButtons, type OrderButton } from './OrderButtons'

const accepted: number[] = []
const accept: OrderButton<number> = {
  caption: '接单',
  reports: 'changed',
  run: async ({ order }) => {
    accepted.push(order)
    return { code: 200, msg: '' } as Answer
  },
}

const List = ({ orders }: { orders: number[] }) => (
  <PagedList
    groupList={orders}
    keyOf={(order) => order}
    renderList={({ item }) => <OrderButtons order={item} order_id={item} buttons={[accept]} />}
  />
)

// The second press comes at once and the third just after order 2 has moved to the top; neither
// may add to `accepted`. Only the press after another 1000 ms accepts order 2.
test('a quick finger accepts one order: its button rests, and so does the next order’s that takes its place', async () => {
  jest.useFakeTimers()
  render(<List orders={[1, 2, 3]} />)
  // Looks up the first button anew at each press, as a finger that stays in place would hit it.
  // The async `act` lets the promises of `run` settle before the test goes on.
  const press = () => act(async () => void fireEvent.press(screen.getAllByText('接单')[0]))
  await press()
  await press()
  act(() => jest.advanceTimersByTime(1000)) // the server takes its time
  screen.rerender(<List orders={[2, 3]} />)
  await press()
  expect(accepted).toEqual([1])
  act(() => jest.advanceTimersByTime(1000))
  await press()
  expect(accepted).toEqual([1, 2])
})

test('who gives up an answer, maybe since the other side was first, sees the order as it is now', async () => {
  const reload = jest.fn()
  const end = onEvent(AppEvents.UPDATE_ORDER_LIST, reload)
  // Resolving to `undefined` is how a deed is given up; since `reports` is set, the order is
  // announced all the same.
  const refuse: OrderButton<number> = { caption: '拒绝', reports: 'changed', run: async () => undefined }
  render(<OrderButtons order={1} order_id={1} buttons={[refuse]} />)
  await act(async () => void fireEvent.press(screen.getByText('拒绝')))
  expect(reload).toHaveBeenCalledWith({ order_id: 1 })
  end()
})
