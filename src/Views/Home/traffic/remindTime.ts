import { askWheels } from '@/components/pickers/ask'
import { now, timeWheels } from '@/components/pickers/dates'
import { twoDigits } from '@/utils/ScreenUtils'

/** By `remind_day`. */
export const REMIND_DAYS = new Map([
  [2, '当天'],
  [1, '前一天'],
])

/** Within a deed: asks when to be reminded of a restricted day. */
export async function askRemindTime() {
  const chosen = await askWheels({
    title: '选择提醒时间',
    data: [...REMIND_DAYS.values()].map((day) => ({ [day]: timeWheels() })),
    selected: ['当天', ...now().slice(3).map(twoDigits)],
  })
  if (!chosen) return
  const [, ...time] = chosen.values
  return { remind_day: [...REMIND_DAYS.keys()][chosen.indexes[0]], remind_time: time.join(':') }
}
