import { useState, type ReactNode } from 'react'
import { PickRow } from '../forms/PickRow'
import { timeFormat } from '../modules/ModuleHelpers'
import { DateTimePicker } from './DateTimePicker'

interface QuestionProps {
  /** Gets it as 2024-05-07 09:05. */
  onTime(time: string): void
  children(ask: () => void): ReactNode
}

/** Asks for a day and a time to come when its child does. */
export function TimeQuestion({ onTime, children }: QuestionProps) {
  const [isPicking, setIsPicking] = useState(false)
  return (
    <>
      {children(() => setIsPicking(true))}
      <DateTimePicker
        modalVisible={isPicking}
        end_time={timeFormat()}
        closePicker={() => setIsPicking(false)}
        handleSure={(chosen) => {
          setIsPicking(false)
          onTime(chosen)
        }}
      />
    </>
  )
}

interface Props {
  title: string
  /** For which a form's `typed` will do. */
  value: string
  onChangeText(time: string): void
}

/** A form's row for a day and a time to come. */
export const TimeRow = ({ title, value, onChangeText }: Props) => (
  <TimeQuestion onTime={onChangeText}>
    {(ask) => <PickRow title={title} value={value} placeholder="选择时间" onPress={ask} />}
  </TimeQuestion>
)
