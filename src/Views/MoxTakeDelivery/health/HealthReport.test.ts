import { parseTime } from '@/utils/ScreenUtils'
import { isOfPastDay } from './HealthReport'

test.each([
  ['2021-03-05 09:07:00', true],
  ['1614906420', true],
  [parseTime(Date.now())!, false],
  ['', false],
  ['刚刚', false],
  ['今天 08:30', false],
])('a report of "%s" is past: %p', (create_time, isPast) => {
  expect(isOfPastDay(create_time)).toBe(isPast)
})
