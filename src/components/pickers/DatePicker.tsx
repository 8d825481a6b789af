import { twoDigits } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import { comingDays, dayWheels, now, type Time } from './dates'
import { WheelOverlay } from './WheelOverlay'

interface Props {
  /** Days from today on, in place of those up to today. */
  type?: boolean
  /** The day to begin with; today when left out. */
  start?: string
  /** The day as 2024-05-07. */
  pickTime(day: string): void
  closeDatePicker(): void
}

/** Asks for a day. It is open while it is rendered. */
export const DatePicker = ({ type, start, pickTime, closeDatePicker }: Props) => (
  <DayOverlay
    {...(type ? comingDays() : { from: [1970, 1, 1], to: now() })}
    start={start ? String(start).split('-').map(Number) : undefined}
    title="时间选择"
    onPick={pickTime}
    onCancel={closeDatePicker}
  />
)

interface DayProps {
  from: Time
  to: Time
  /** The day to begin with; today when left out. */
  start?: Time
  title: string
  onPick(day: string): void
  onCancel(): void
}

/** Wheels of the days between two. */
export function DayOverlay({ from, to, start = now(), onPick, ...looks }: DayProps) {
  const [year, month, day] = start
  return (
    <WheelOverlay
      {...looks}
      data={dayWheels(from, to)}
      selected={[`${year}年`, `${month}月`, `${day}日`]}
      onSure={(values) => onPick(values.map((value) => twoDigits(int(value))).join('-'))}
    />
  )
}
