/*
 * Tests the wheels of days and their slots, and where they begin. Every case passes its own moment
 * in, so no clock has to be faked.
 */
import { daySlots, firstDay, firstSlot, type Offer } from './daySlots'
import { followWheels } from './wheelData'

/** The days on offer, and today's times. */
function offered(offer: Offer, time: string) {
  const now = new Date(time)
  const today = { text: `${now.getFullYear()}年${now.getMonth() + 1}月${now.getDate()}日星期` }
  const data = daySlots(offer, now)
  const [days] = followWheels(data, []).columns
  // The label is matched up to its weekday, which spares the helper from working that out. The
  // entry 任意时间 never matches.
  const text = days.find((day) => day.startsWith(today.text)) ?? ''
  return { days, times: followWheels(data, [{ text }]).columns[1] }
}

// With `type` 2 there are seven days and no 任意时间, so today is the first entry.
test('days go on into the next month and year', () => {
  const { days } = offered({}, '2024-04-30T10:20')
  expect(days).toEqual(['任意时间', '2024年4月30日星期二', '2024年5月1日星期三', '2024年5月2日星期四'])
  const week = offered({ type: 2 }, '2024-12-28T10:20').days
  expect([week.length, week[0], week[6]]).toEqual([7, '2024年12月28日星期六', '2025年1月3日星期五'])
})

const timeList = ['08:00-10:00', '10:00-12:00', '14:00-18:00', '全天']
// Today's slots are cut by their starting hour alone: at 21:20 they start from 20, or from 22 with
// `isShowCurrentHour`. 全天 has no hour and stays.
test.each<[string, Offer, string, string[]]>([
  ['hourly slots', { dayType: 2 }, '21:20', ['20:00-21:00', '21:00-22:00', '22:00-23:00', '23:00-00:00']],
  ['hourly slots, the next first', { isShowCurrentHour: true }, '21:20', ['22:00-23:00', '23:00-00:00']],
  ['slots of their own', { timeList }, '11:20', ['10:00-12:00', '14:00-18:00', '全天']],
  ['slots of their own, the next first', { timeList, isShowCurrentHour: 1 }, '13:59', ['14:00-18:00', '全天']],
  ['hours', { type: 2 }, '23:10', ['22', '23']],
  ['nothing late in the day', { isShowCurrentHour: true }, '23:10', []],
])('today there are %s', (_, offer, time, times) => {
  expect(offered(offer, `2024-06-05T${time}`).times).toEqual(times)
})

// The last slot starts at 20. At 21:59 the limit is 20 and it stays; at 22:00 the limit is 21,
// today is empty and tomorrow leads.
test.each([
  ['21:59', '2024年4月30日星期二'],
  ['22:00', '2024年5月1日星期三'],
])('at %s the wheels begin with %s', (time, day) => {
  const now = new Date(`2024-04-30T${time}`)
  expect(firstDay(daySlots({ timeList: ['08:00-10:00', '20:00-22:00'] }, now), now)).toBe(day)
})

// A slot that starts in the current hour still counts.
test.each([
  ['10:00', '2024年4月30日星期二', '10:00-12:00'],
  ['12:00', '2024年5月1日星期三', '08:00-10:00'],
])('from %s on the first slot is on %s, %s', (time, ...expected) => {
  expect(firstSlot(new Date(`2024-04-30T${time}`), ['08:00-10:00', '10:00-12:00'])).toEqual(expected)
})
