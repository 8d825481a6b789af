import { useState } from 'react'
import { twoDigits } from '@/utils/ScreenUtils'
import { dayLabel, daySlots, firstDay, firstSlot, type Offer } from './daySlots'
import { WheelOverlay } from './WheelOverlay'

interface Props extends Offer {
  /** The day as its label, the wheels' positions, and either a time like 09:05 or a slot; the other is empty. */
  pickTime(day: string, indexes: number[], time: string, slot: string): void
  closeDatePicker(): void
}

/** Asks for a day soon and a time of it. It is open while it is rendered. */
export function DaySlotPicker({ pickTime, closeDatePicker, ...offer }: Props) {
  const [now] = useState(() => new Date())
  const hasMinutes = offer.type === 2
  const isNowOffered = hasMinutes && offer.isShowCurrentHour === undefined
  const data = daySlots(offer, now)
  const from = offer.from && offer.from > now ? offer.from : now
  const ofSlots = () => (from > now ? firstSlot(from, offer.timeList) : [firstDay(data, now)])
  return (
    <WheelOverlay
      data={data}
      selected={isNowOffered ? [dayLabel(from), ...[from.getHours(), from.getMinutes()].map(twoDigits)] : ofSlots()}
      title="时间选择"
      widths={hasMinutes ? [5, 2, 2] : [5, 4]}
      onSure={([day, time, minute], indexes) =>
        pickTime(day, indexes, hasMinutes ? `${time}:${minute}` : '', hasMinutes ? '' : time)
      }
      onCancel={closeDatePicker}
    />
  )
}
