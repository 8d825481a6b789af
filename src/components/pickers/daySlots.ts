import { int } from '@/utils/values'
import { HOURS, timeWheels } from './dates'
import { followWheels, type WheelData } from './wheelData'

export const SLOTS = HOURS.map((hour, i) => `${hour}:00-${HOURS[(i + 1) % 24]}:00`)

export interface Offer {
  /** 2: hours and minutes of the next seven days. Otherwise slots of the next three. */
  type?: number
  /** 2: no "任意时间" before the slots. */
  dayType?: number
  /** The slots, each a text that begins with its hour; hourly ones when left out. */
  timeList?: string[]
  /** The wheels begin with that time or the first slot from then on, if that is still to come. */
  from?: Date
  /** With any value today begins with the next hour, otherwise with the one before. */
  isShowCurrentHour?: unknown
}

export const dayLabel = (day: Date) =>
  `${day.getFullYear()}年${day.getMonth() + 1}月${day.getDate()}日星期${'日一二三四五六'[day.getDay()]}`

/** The day of such a label, as 2024-5-7. */
export const dayOf = (label: string) => label.replace(/[年月]/g, '-').replace(/日.*/, '')

/** Wheels of days and their times. */
export function daySlots({ type, dayType, timeList = SLOTS, isShowCurrentHour }: Offer, now: Date): WheelData {
  const times = type === 2 ? HOURS : timeList
  const firstHour = now.getHours() + (isShowCurrentHour === undefined ? -1 : 1)
  const left = times.filter((time) => !(int(time) < firstHour))
  const days = Array.from({ length: type === 2 ? 7 : 3 }, (_, i) => {
    const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() + i)
    const offered = i === 0 ? left : times
    return { [dayLabel(day)]: type === 2 ? timeWheels(offered) : offered }
  })
  return type === 2 || dayType === 2 ? days : [{ 任意时间: HOURS.map(() => '') }, ...days]
}

/** Where the wheels begin: with today or, once nothing is left of it, with tomorrow. */
export function firstDay(data: WheelData, now: Date) {
  const isOver = !followWheels(data, [{ text: dayLabel(now) }]).isComplete
  return dayLabel(new Date(now.getFullYear(), now.getMonth(), now.getDate() + (isOver ? 1 : 0)))
}

/** The day and the text of the first slot from then on, which may be the next day's. */
export function firstSlot(from: Date, slots = SLOTS) {
  const today = slots.find((slot) => int(slot) >= from.getHours())
  const day = new Date(from.getFullYear(), from.getMonth(), from.getDate() + (today ? 0 : 1))
  return [dayLabel(day), today ?? slots[0]]
}
