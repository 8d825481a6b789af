import { lastMoment } from './lastMoment'

test.each([
  ['2026-03-10', '2026-06-11 23:59'],
  ['2026-11-30', '2027-03-01 23:59'], // February is shorter
  ['2026-12-31', '2027-04-01 23:59'],
])('an activity that is created on %s ends by %s', (today, last) => {
  expect(lastMoment(new Date(`${today}T12:00`))).toBe(last)
})
