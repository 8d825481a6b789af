import { dayOf } from '@/components/pickers/daySlots'
import { toDate } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/** When an errand is picked up or brought. */
export interface Slot {
  /** As 2024-5-7, or `ANY_TIME`'s. */
  day: string
  /** Two times of that day, 08:00-10:00. */
  name: string
  /** What the server knows the slot by. */
  id: Id
}

export const ANY_TIME: Slot = { day: '任意时间', name: '', id: 0 }

export const isAnyTime = ({ day }: Slot) => day === ANY_TIME.day

/** From what the picker hands over: "2024年5月7日星期二" and a slot's name. */
export function slotOf(label: string, name: string, slots: { id: Id; set_name: string }[]): Slot {
  const slot = slots.find(({ set_name }) => set_name === name)
  return slot ? { day: dayOf(label), name, id: slot.id } : ANY_TIME
}

const daysApart = (a: Slot, b: Slot) => toDate(a.day).getTime() - toDate(b.day).getTime()

/** Past midnight the hours count on: 23:00-00:00 ends at 24:00. */
function endOf({ name }: Slot) {
  const [start, end = ''] = name.split('-')
  return end > start ? end : end.replace(/^\d+/, (hour) => `${int(hour) + 24}`)
}
export const endTimeOf = (slot: Slot) => toDate(`${slot.day} ${endOf(slot)}`)

/** Whether there is time left for it, or it takes any. */
export const isAhead = (slot?: Slot) => !slot || isAnyTime(slot) || endTimeOf(slot) > new Date()

/** Whether the goods are picked up in time for this delivery, by the hours in which one ends and the other begins. */
export function canFollow(delivery: Slot, pickUp?: Slot) {
  if (!pickUp || isAnyTime(delivery)) return true
  const days = daysApart(delivery, pickUp)
  return days > 0 || (days === 0 && int(endOf(pickUp)) <= int(delivery.name))
}

/** Whether an errand can be published with these times: a pick-up needs a delivery, and that doesn't begin before it. */
export function isInOrder(pickUp?: Slot, delivery?: Slot) {
  if (!pickUp) return true
  if (!delivery) return false
  if (isAnyTime(delivery)) return true
  const days = daysApart(delivery, pickUp)
  return days > 0 || (days === 0 && delivery.name >= pickUp.name)
}

/** What is left of the time of an errand that is published again: nothing once that has passed. */
export function pickUpAgain(day?: Id, name: Id = '', id: Id = '', now = new Date()): Slot | undefined {
  const slot = { day: String(day), name: String(name), id }
  return endTimeOf(slot) > now ? slot : undefined
}

/** The same of its delivery, which may be for any time and then has no day. */
export const deliveryAgain = (day?: Id, ...slot: [name?: Id, id?: Id, now?: Date]) =>
  int(day) ? pickUpAgain(day, ...slot) : ANY_TIME
