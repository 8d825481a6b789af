import { twoDigits } from '@/utils/ScreenUtils'
import type { WheelData } from './wheelData'

/** Year, month, day, hour and minute in local time, or the first few of them: [2024, 5, 7, 9, 5]. */
export type Time = number[]

const timeOf = (date: Date): Time => [
  date.getFullYear(),
  date.getMonth() + 1,
  date.getDate(),
  date.getHours(),
  date.getMinutes(),
]

export const now = () => timeOf(new Date())

/** The first time that is still to come once it is chosen. */
const soon = () => timeOf(new Date(Date.now() + 60_000))

/** The hours of a day in which people can be met, and how many must pass until then. */
export interface Hours {
  opens: number
  closes: number
  notice: number
}
const OFFICE: Hours = { opens: 9, closes: 18, notice: 0 }

/** The next time in these hours. Once they are over it is tomorrow's first. */
export function nextTime({ opens, closes, notice } = OFFICE): Time {
  const [year, month, day, hour, minute] = now()
  if (hour >= closes) return timeOf(new Date(year, month - 1, day + 1, opens))
  return hour + notice < opens ? [year, month, day, opens, 0] : [year, month, day, hour + notice, minute]
}

/** What can follow the first fields of a time that lies between two others, both included. */
export function nextFields(start: Time, from: Time, to: Time) {
  const field = start.length
  const [year, month] = start
  const least = [0, 1, 1, 0, 0][field]
  const most = [Infinity, 12, new Date(year, month, 0).getDate(), 23, 59][field]
  const isStartOf = (limit: Time) => start.every((value, i) => value === limit[i])
  const first = isStartOf(from) ? from[field] : least
  const last = isStartOf(to) ? Math.min(to[field], most) : most
  return Array.from({ length: last - first + 1 }, (_, i) => first + i)
}

/** A time that begins as wanted, as far as that can be, and goes on with the first of what can follow. */
export function timeFrom(wanted: Time, from: Time, to: Time) {
  const time: Time = []
  let fits = true
  while (time.length < from.length) {
    const field = time.length
    const choices = nextFields(time, from, to)
    fits &&= choices.includes(wanted[field])
    time.push(fits ? wanted[field] : (choices[0] ?? from[field]))
  }
  return time
}

/** Sets one field of a time. The next one stays if it can, and those after it begin anew; after the year all do. */
export const changeField = (time: Time, field: number, value: number, from: Time, to: Time) =>
  timeFrom([...time.slice(0, field), value, ...(field ? [time[field + 1]] : [])], from, to)

/** Wheels of year, month and day. */
export const dayWheels = (from: Time, to: Time): WheelData =>
  nextFields([], from, to).map((year) => ({
    [`${year}年`]: nextFields([year], from, to).map((month) => ({
      [`${month}月`]: nextFields([year, month], from, to).map((day) => `${day}日`),
    })),
  }))

/** The days on offer where only those to come can be meant. */
export function comingDays() {
  const from = soon()
  return { from, to: [from[0] + 20, 12, 31] }
}

const upTo = (count: number) => Array.from({ length: count }, (_, i) => twoDigits(i))
const MINUTES = upTo(60)
export const HOURS = upTo(24)

/** Wheels of hour and minute. */
export const timeWheels = (hours = HOURS): WheelData => hours.map((hour) => ({ [hour]: MINUTES }))

/** The same for one day, as 2024-05-07: of today only what is to come. */
export function comingTimes(day: string): WheelData {
  const fields = day.split('-').map(Number)
  const next = (...start: Time) => nextFields([...fields, ...start], soon(), [Infinity])
  return next().map((hour) => ({ [twoDigits(hour)]: next(hour).map(twoDigits) }))
}

/** As 2024-05-07. Such texts sort by date. */
export const dayText = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-')

/** The texts of all days from one to another, both included. */
export function daysBetween(first: string, last: string) {
  const [year, month, day] = first.split('-').map(Number)
  const days: string[] = []
  for (let next = first; next <= last; next = dayText(new Date(year, month - 1, day + days.length))) days.push(next)
  return days
}
