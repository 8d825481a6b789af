/*
 * Tests the functions behind the date and time wheels. A time is a list of numbers, so most cases
 * give a start, two limits and the expected first and last choice or whole time. Wheel data is
 * checked by sending it through `followWheels`, which yields the columns as shown. Where the code
 * reads the clock, fake timers set it first.
 */
import { changeField, comingTimes, daysBetween, dayWheels, nextFields, nextTime, timeFrom, type Time } from './dates'
import { followWheels } from './wheelData'

/**
 * These are the two limits for the cases below; both lie mid-hour, so each field of a limit can
 * cut its wheel short.
 */
const [morning, later]: Time[] = [
  [2024, 4, 30, 10, 20],
  [2025, 2, 3, 10, 40],
]

// A limit counts only where the start agrees with all its earlier fields. The 24:30 row shows the
// cap: hour 24 of the limit is cut to 23.
test.each<[string, Time, Time, Time, number, number]>([
  ['months of the first year', [2024], morning, later, 4, 12],
  ['months of the last year', [2025], morning, later, 1, 2],
  ['days of the last month', [2025, 2], morning, later, 1, 3],
  ['minutes of the first hour', [2024, 4, 30, 10], morning, later, 20, 59],
  ['minutes of the last hour', [2025, 2, 3, 10], morning, later, 0, 40],
  ['minutes within one hour', [2024, 4, 30, 10], morning, [2024, 4, 30, 10, 25], 20, 25],
  ['hours of a day that ends at 24:30', [2025, 2, 3], morning, [2025, 2, 3, 24, 30], 0, 23],
])('%s', (_, start, from, to, first, last) => {
  const fields = nextFields(start, from, to)
  // Both ends and the length are compared, so a doubled or missing number would show.
  expect([fields[0], fields.at(-1), fields.length]).toEqual([first, last, last - first + 1])
})

// Only the field after the changed one may survive. From 31 May 12:30, month 6 asks for [2024, 6,
// 31]; June has no 31, so day, hour and minute fall back to 1, 0 and 0.
test.each<[string, Time, number, number, Time]>([
  ['a later hour frees the minutes, and the chosen one stays', morning, 3, 11, [2024, 4, 30, 11, 20]],
  ['a day keeps the hour only', [2024, 5, 1, 12, 30], 2, 2, [2024, 5, 2, 12, 0]],
  ['a shorter month has no 31st', [2024, 5, 31, 12, 30], 1, 6, [2024, 6, 1, 0, 0]],
  ['another year begins anew', [2024, 12, 31, 12, 30], 0, 2025, [2025, 1, 1, 0, 0]],
  ['back in the first year it is now', [2025, 1, 1, 0, 0], 0, 2024, morning],
])('%s', (_, time, field, value, changed) => {
  expect(changeField(time, field, value, morning, later)).toEqual(changed)
})

test.each<[string, Time, Time]>([
  ['still to come stays', [2024, 5, 7, 9, 5], [2024, 5, 7, 9, 5]],
  ['that is over becomes now', [2024, 4, 29, 18, 30], morning],
])('a choice %s', (_, chosen, time) => {
  // Once a field doesn't fit, later ones aren't kept either: day 29 is before 30, so 18:30 gives
  // way to 10:20.
  expect(timeFrom(chosen, morning, later)).toEqual(time)
})

test.each<[string, Time, Time, string[], string, number]>([
  ['the first year from today on', [2024, 2, 27], [2044, 12, 31], ['2024年', '2月'], '27日', 3],
  ['a later year', [2024, 2, 27], [2044, 12, 31], ['2025年', '2月'], '1日', 28],
  ['the last month up to today', [1970, 1, 1], [2024, 2, 29], ['2024年', '2月'], '1日', 29],
  ['a month of 30 days', [1970, 1, 1], [2024, 2, 29], ['2023年', '11月'], '1日', 30],
])('days of %s', (_, from, to, month, first, count) => {
  // The year and month are picked by their text, which makes the third column the days of that
  // month.
  const { columns } = followWheels(
    dayWheels(from, to),
    month.map((text) => ({ text })),
  )
  expect([columns[2][0], columns[2].length]).toEqual([first, count])
})

const interviews = { opens: 8, closes: 15, notice: 2 }
// The closing hour is compared before the notice is added, so 14:59 still gives 16:59. At 05:59
// the notice only reaches 7, and the opening hour wins.
test.each([
  ['2024-05-07T10:20', interviews, [2024, 5, 7, 12, 20]],
  ['2024-05-07T14:59', interviews, [2024, 5, 7, 16, 59]],
  ['2024-02-28T15:00', interviews, [2024, 2, 29, 8, 0]],
  ['2024-05-07T05:59', interviews, [2024, 5, 7, 8, 0]],
  ['2024-05-07T17:59', undefined, [2024, 5, 7, 17, 59]],
  ['2024-12-31T23:59', undefined, [2025, 1, 1, 9, 0]],
  ['2024-05-31T00:00', undefined, [2024, 5, 31, 9, 0]],
])('at %s the next time within %j is %j', (now, hours, time) => {
  // A date and time without a zone is read as local, just as `nextTime` reads the clock.
  jest.useFakeTimers({ now: new Date(now) })
  expect(nextTime(hours)).toEqual(time)
})

test.each([
  ['2024-05-07', ['18', '20']],
  ['2024-05-08', ['00', '00']],
])('at 18:19 the times to come of %s begin with %j', (day, first) => {
  // Months count from 0 here, so 4 is May. The minute after now comes first, hence 20.
  jest.useFakeTimers({ now: new Date(2024, 4, 7, 18, 19) })
  expect(followWheels(comingTimes(day), []).values).toEqual(first)
})

test.each([
  ['2026-12-30', '2027-01-02', ['2026-12-30', '2026-12-31', '2027-01-01', '2027-01-02']],
  ['2024-02-28', '2024-03-01', ['2024-02-28', '2024-02-29', '2024-03-01']],
  ['2024-05-07', '2024-05-07', ['2024-05-07']],
])('days from %s to %s', (first, last, days) => {
  expect(daysBetween(first, last)).toEqual(days)
})
