import { useState } from 'react'
import { followWheels, type Wanted, type WheelData } from './wheelData'
import { WheelPanel } from './WheelPanel'

interface Props {
  data: WheelData
  title?: string
  /** The texts to begin with, one per wheel. */
  selected?: string[]
  cancelText?: string
  widths?: number[]
  /** The chosen texts and their positions, one per wheel. */
  onSure(values: string[], indexes: number[]): void
  onCancel(): void
  /** A press beside the wheels, or the back key. */
  onOutside?(): void
}

/** Wheels that fill each other. Their owner closes them. */
export function LinkedWheels({ data, selected = [], cancelText, onSure, onCancel, ...panel }: Props) {
  const [wanted, setWanted] = useState<Wanted[]>(() => selected.map((text) => ({ text })))
  const { columns, indexes, values, isComplete } = followWheels(data, wanted)
  return (
    <WheelPanel
      {...panel}
      columns={columns}
      chosen={indexes}
      leftText={cancelText}
      isShut={!isComplete}
      onChange={(column, position) =>
        setWanted((before) => {
          const current = followWheels(data, before)
          return current.columns.map((texts, i) => {
            const at = i === column ? position : current.indexes[i]
            return { text: texts[at], position: at }
          })
        })
      }
      onLeft={onCancel}
      onSure={() => onSure(values, indexes)}
    />
  )
}

/** Wheels that are open from the first, and gone after any answer. A press beside them cancels, unless it has its own. */
export function WheelOverlay({ onSure, onCancel, onOutside = onCancel, ...wheels }: Props) {
  const [isOpen, setIsOpen] = useState(true)
  const end =
    <Answer extends unknown[]>(tell: (...answer: Answer) => void) =>
    (...answer: Answer) => {
      setIsOpen(false)
      tell(...answer)
    }
  return isOpen && <LinkedWheels {...wheels} onSure={end(onSure)} onCancel={end(onCancel)} onOutside={end(onOutside)} />
}
