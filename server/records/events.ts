// What job fairs and house activities have in common.
import { EventStatus } from '@/utils/numberings'
import { now } from '../clock'
import { timeOf, timeText } from '../region'

interface Event {
  starts_at: string
  ends_at: string
}

/**
 * The start is inclusive and the end exclusive: at exactly `starts_at` it is running, at exactly
 * `ends_at` it is over. Before the start, the end isn't looked at.
 */
export const eventStatus = ({ starts_at, ends_at }: Event) =>
  now() < timeOf(starts_at) ? EventStatus.toCome : now() < timeOf(ends_at) ? EventStatus.running : EventStatus.over

const minuteOf = (time: string) => timeText(timeOf(time)).slice(0, 16)

export const eventTimes = ({ starts_at, ends_at }: Event) => ({
  start_time: minuteOf(starts_at),
  end_time: minuteOf(ends_at),
})
