import { appointmentDays } from './appointment'

test.each([
  [
    '2023-12-31T23:59',
    1,
    '23:00-00:00',
    ['12月31日星期日', '1月1日星期一', '1月2日星期二', '1月3日星期三'],
    '2024-1-3',
  ],
  [
    '2024-02-27T00:05',
    24,
    '00:00-01:00',
    ['2月27日星期二', '2月28日星期三', '2月29日星期四', '3月1日星期五'],
    '2024-3-1',
  ],
])('what is on offer at %s', (now, slotsToday, first, labels, last) => {
  const days = appointmentDays(new Date(now))
  expect(days.map(({ label }) => label)).toEqual(labels)
  expect(days.map(({ slots }) => slots.length)).toEqual([slotsToday, 24, 24, 24])
  expect([days[0].slots[0], days[3].service_time_day]).toEqual([first, last])
})
