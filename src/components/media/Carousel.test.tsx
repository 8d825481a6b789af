/*
 * Checks that a carousel's timer stops under a covered screen and that its loop leads from the
 * last page to the first.
 */
import { act, render, screen } from '@testing-library/react-native'
import { IsOnTop } from '@/router/screens'
import { Text } from '../basics/Text'
import { Carousel } from './Carousel'

test('it stands still while its screen is covered, and then goes on from there', () => {
  jest.useFakeTimers()
  const carousel = (isOnTop: boolean) => (
    <IsOnTop value={isOnTop}>
      <Carousel items={['a', 'b', 'c']} first={1} turnsAfter={4000} renderPage={(item) => <Text>{item}</Text>} />
    </IsOnTop>
  )
  render(carousel(true))
  for (const [isOnTop, shown] of [
    [true, 'c'],
    [false, 'c'],
    [true, 'a'],
  ] as const) {
    // Uncovering starts the wait anew, so the full 4000 must pass before "c" gives way to "a".
    screen.rerender(carousel(isOnTop))
    act(() => jest.advanceTimersByTime(4000))
    expect(screen.queryByText(shown)).not.toBeNull()
  }
})
