import { useState } from 'react'
import { color } from '../../styles'
import { twoDigits } from '../../utils/ScreenUtils'
import { int } from '../../utils/values'
import { dayWheels, now, type Time } from './dates'
import { BUTTON_GRAY, WheelOverlay } from './WheelOverlay'

interface Props {
  /** Days from today on, in place of those up to today. */
  type?: boolean
  /** The day as 2024-05-07. */
  pickTime(day: string): void
  closeDatePicker(): void
}

/** Asks for a day. Shown means open. */
export function DatePicker({ type, pickTime, closeDatePicker }: Props) {
  const [today] = useState(now)
  return (
    <DayOverlay
      from={type ? today : [1970, 1, 1]}
      to={type ? [today[0] + 20, 12, 31] : today}
      title="时间选择"
      sureColor={color.themeColor}
      onPick={pickTime}
      onCancel={closeDatePicker}
    />
  )
}

interface DayProps {
  from: Time
  to: Time
  title: string
  sureColor: string
  onPick(day: string): void
  onCancel(): void
}

/** Wheels of the days between two, which open on today. */
export function DayOverlay({ from, to, onPick, ...looks }: DayProps) {
  const [[year, month, day]] = useState(now)
  return (
    <WheelOverlay
      {...looks}
      data={dayWheels(from, to)}
      selected={[`${year}年`, `${month}月`, `${day}日`]}
      cancelColor={BUTTON_GRAY}
      onSure={(values) => onPick(values.map((value) => twoDigits(int(value))).join('-'))}
    />
  )
}
