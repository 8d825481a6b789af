/*
 * Checks that `PagedList` asks for more rows on the strength of the scroll event's own figures.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '../basics/Text'
import { PagedList } from './PagedList'

test('whoever scrolls faster than rows are drawn gets the next page too', async () => {
  const endReached = jest.fn()
  const rows = Array.from({ length: 40 }, (_, i) => i)
  await render(
    <PagedList
      groupList={rows}
      keyOf={(row) => row}
      renderList={({ item }) => <Text>行{item}</Text>}
      _endReached={endReached}
    />,
  )
  // With a window of 800 the limit is 1.1 * 800 = 880: at 2000 there are 2000 left, at 3200 only
  // 800.
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByText('行0'), {
      nativeEvent: { contentOffset: { y }, contentSize: { height: 4000 }, layoutMeasurement: { height: 800 } },
    })
  scrollTo(2000)
  expect(endReached).not.toHaveBeenCalled()
  scrollTo(3200)
  expect(endReached).toHaveBeenCalled()
})
