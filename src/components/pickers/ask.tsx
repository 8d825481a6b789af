import type { ComponentProps } from 'react'
import { present } from '@/hooks/present'
import { twoDigits } from '@/utils/ScreenUtils'
import { timeFormat } from '../modules/ModuleHelpers'
import { DayOverlay } from './DatePicker'
import { DateTimePicker } from './DateTimePicker'
import { DateRangeCalendar } from './DateRangeCalendar'
import { DaySlotPicker } from './DaySlotPicker'
import { dayOf, type Offer } from './daySlots'
import { comingDays, comingTimes, nextTime, timeWheels, type Hours } from './dates'
import { WheelOverlay } from './WheelOverlay'

interface Chosen {
  /** One per wheel. */
  values: string[]
  indexes: number[]
}

/** Asks by wheels that fill each other. Like all that follow it stands within a deed, and ends with nothing after "取消". */
export const askWheels = (wheels: Omit<ComponentProps<typeof WheelOverlay>, 'onSure' | 'onCancel' | 'onOutside'>) =>
  present<Chosen | undefined>(
    (answer) => (
      <WheelOverlay
        {...wheels}
        onSure={(values, indexes) => answer({ values, indexes })}
        onCancel={() => answer(undefined)}
      />
    ),
    undefined,
  )

/** Ends with the position of the chosen name. */
export async function askOption(title: string, names: string[], first?: string) {
  const chosen = await askWheels({ title, data: names, selected: first ? [first] : [] })
  return chosen?.indexes[0]
}

/** Asks for a day from today on, as 2024-05-07. Once today's hours are over it begins with tomorrow. */
export const askDay = (hours?: Hours) =>
  present<string | undefined>(
    (answer) => (
      <DayOverlay
        {...comingDays()}
        start={nextTime(hours)}
        title="时间选择"
        onPick={answer}
        onCancel={() => answer(undefined)}
      />
    ),
    undefined,
  )

/** Asks for a span of days, and ends with each of them, as 2024-05-07. It begins with those from `begin` to `end`. */
export const askDays = (title: string, begin?: string, end?: string) =>
  present<string[] | undefined>(
    (answer) => (
      <DateRangeCalendar
        modalVisible
        {...{ title, begin, end }}
        setTimeSection={answer}
        closeCalendar={() => answer(undefined)}
      />
    ),
    undefined,
  )

/** Asks for any time, as 09:05, or one to come of the `day`. It begins with the next one in these hours. */
export async function askTime(hours?: Hours, day?: string) {
  const selected = nextTime(hours).slice(3).map(twoDigits)
  const chosen = await askWheels({ title: '时间选择', data: day ? comingTimes(day) : timeWheels(), selected })
  return chosen?.values.join(':')
}

/** Asks for a day and a time to come, as 2024-05-07 09:05. It begins with the `first` one, and offers none after the `last`. */
export const askMoment = (first?: string, last = timeFormat()) =>
  present<string | undefined>(
    (answer) => (
      <DateTimePicker
        modalVisible
        first={first}
        end_time={last}
        handleSure={answer}
        closePicker={() => answer(undefined)}
      />
    ),
    undefined,
  )

/** Asks for a time within a week, and ends with it as 2024-5-7  09:05. */
export const askTimeSoon = (from?: Date) =>
  present<string | undefined>(
    (answer) => (
      <DaySlotPicker
        type={2}
        from={from}
        pickTime={(day, _indexes, time) => answer(`${dayOf(day)}  ${time}`)}
        closeDatePicker={() => answer(undefined)}
      />
    ),
    undefined,
  )

/** Asks for a day soon, by its label, and one of its slots. That is empty for any time, where that is on offer. */
export const askSlot = (offer: Omit<Offer, 'type'>) =>
  present<{ day: string; slot: string } | undefined>(
    (answer) => (
      <DaySlotPicker
        {...offer}
        pickTime={(day, _indexes, _time, slot) => answer({ day, slot })}
        closeDatePicker={() => answer(undefined)}
      />
    ),
    undefined,
  )
