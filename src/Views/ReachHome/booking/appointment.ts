import { askWheels } from '@/components/pickers/ask'
import { SLOTS } from '@/components/pickers/daySlots'

/** When a service is to be done, as its order takes it. */
export interface Appointment {
  /** As 2024-5-7. */
  service_time_day: string
  /** As 09:00-10:00. */
  service_time_hour: string
}

const DAYS_AHEAD = 3

/** Today with what is left of it, and the next days. */
export function appointmentDays(now = new Date()) {
  return Array.from({ length: DAYS_AHEAD + 1 }, (_, ahead) => {
    const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() + ahead)
    const [month, date] = [day.getMonth() + 1, day.getDate()]
    return {
      label: `${month}月${date}日星期${'日一二三四五六'[day.getDay()]}`,
      service_time_day: [day.getFullYear(), month, date].join('-'),
      slots: ahead ? SLOTS : SLOTS.slice(now.getHours()),
    }
  })
}

/** Within a deed: asks for a day soon and an hour of it, beginning with what was chosen before. */
export async function askAppointment(before?: Appointment): Promise<Appointment | undefined> {
  const days = appointmentDays()
  const former = days.find((day) => day.service_time_day === before?.service_time_day)
  const chosen = await askWheels({
    title: '选择时间',
    data: days.map(({ label, slots }) => ({ [label]: slots })),
    selected: former && before ? [former.label, before.service_time_hour] : [],
  })
  if (!chosen) return
  const { service_time_day } = days[chosen.indexes[0]]
  return { service_time_day, service_time_hour: chosen.values[1] }
}
