/*
 * Offers day, hour and minute on nested wheels and hands the choice back as a `remind_day` number
 * with an "hour:minute" text. The wheels are built once, while the preselected time is read from
 * the clock at each render.
 */
import { WheelOverlay } from '../../../../components/pickers/WheelOverlay'
import { twoDigits } from '../../../../utils/ScreenUtils'

/** By `remind_day`. */
export const REMIND_DAYS = new Map([
  [2, '当天'],
  [1, '前一天'],
])

const below = (end: number) => Array.from({ length: end }, (_, at) => twoDigits(at))
const MINUTES = below(60)
const HOURS = below(24).map((hour) => ({ [hour]: MINUTES }))
const WHEELS = [...REMIND_DAYS.values()].map((day) => ({ [day]: HOURS }))

interface Props {
  pickTime(time: { remind_day: number; remind_time: string }): void
  closeDatePicker(): void
}

/** Asks when to be reminded of a restricted day. Shown means open. */
export function RemindTimePicker({ pickTime, closeDatePicker }: Props) {
  const now = new Date()
  return (
    <WheelOverlay
      title="选择提醒时间"
      data={WHEELS}
      selected={['当天', twoDigits(now.getHours()), twoDigits(now.getMinutes())]}
      onSure={([, hour, minute], [day]) => {
        closeDatePicker()
        // The wheel's index is looked up in the Map's insertion order: 0 gives 2, 1 gives 1.
        pickTime({ remind_day: [...REMIND_DAYS.keys()][day], remind_time: `${hour}:${minute}` })
      }}
      onCancel={closeDatePicker}
    />
  )
}
