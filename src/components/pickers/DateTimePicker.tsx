import { useState, type Dispatch, type SetStateAction } from 'react'
import { twoDigits } from '@/utils/ScreenUtils'
import { changeField, nextFields, now, timeFrom, type Time } from './dates'
import { TurnBar } from './TurnBar'
import { WheelPanel } from './WheelPanel'

interface Props {
  modalVisible: boolean
  /** The time that it begins with, as 2024-05-07 09:05. */
  first?: string
  /** The latest time on offer, as 2024-05-07 09:05. The earliest is now. */
  end_time: string
  /** The wheels to show; all of them when none is named. */
  mouthType?: boolean
  dayType?: boolean
  hourType?: boolean
  minutesType?: boolean
  /** The whole time, as 2024-05-07 09:05. */
  handleSure(time: string): void
  /** The cancel button, or the back key. */
  closePicker(): void
}

const fieldsOf = (time: string): Time => (time.match(/\d+/g) ?? []).map(Number)

/** Asks for a time to come. Its owner closes it; opened again, it still shows what was chosen. */
export function DateTimePicker({ modalVisible, first = '', ...props }: Props) {
  const [chosen, setChosen] = useState(() => fieldsOf(first))
  return modalVisible && <TimeWheels {...props} chosen={chosen} setChosen={setChosen} />
}

interface WheelsProps extends Omit<Props, 'modalVisible' | 'first'> {
  chosen: Time
  setChosen: Dispatch<SetStateAction<Time>>
}

function TimeWheels({ chosen, setChosen, end_time, handleSure, closePicker, ...flags }: WheelsProps) {
  const [from] = useState(now)
  const [to] = useState(() => fieldsOf(end_time))
  const time = timeFrom(chosen, from, to)
  const choices = time.map((_, field) => nextFields(time.slice(0, field), from, to))
  const [year, ...others] = time

  const change = (field: number, value: number) =>
    setChosen((before) => changeField(timeFrom(before, from, to), field, value, from, to))

  const isShown = [flags.mouthType, flags.dayType, flags.hourType, flags.minutesType]
  const isNoneNamed = isShown.every((flag) => flag === undefined)
  const fields = [1, 2, 3, 4].filter((field) => isNoneNamed || isShown[field - 1])

  return (
    <WheelPanel
      title={
        <TurnBar
          text={`${year}年`}
          unit="年"
          canTurn={[year > from[0], year < to[0]]}
          onTurn={(by) => change(0, year + by)}
        />
      }
      headings={fields.map((field) => '年月日时分'[field])}
      columns={fields.map((field) => choices[field].map(twoDigits))}
      chosen={fields.map((field) => choices[field].indexOf(time[field]))}
      onChange={(column, position) => change(fields[column], choices[fields[column]][position])}
      isShut={choices.some((choice) => !choice.length)}
      onLeft={closePicker}
      onSure={() => {
        const [month, day, hour, minute] = others.map(twoDigits)
        handleSure(`${year}-${month}-${day} ${hour}:${minute}`)
      }}
    />
  )
}
