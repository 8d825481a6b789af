import { dayText } from '@/components/pickers/dates'

const MONTHS = 3

/** Until when an activity can last: the end of the day three months and a day ahead. Shorter months end earlier. */
export function lastMoment(now: Date) {
  const [year, month, day] = [now.getFullYear(), now.getMonth() + MONTHS, now.getDate()]
  const lastDay = new Date(year, month + 1, 0).getDate()
  return `${dayText(new Date(year, month, Math.min(day, lastDay) + 1))} 23:59`
}
