import type { WheelData } from './wheelData'
import { WheelOverlay } from './WheelOverlay'

interface Props {
  array: WheelData
  title: string
  /** The texts to begin with, one per wheel. */
  selectedValue?: string[]
  /** The chosen texts and their positions, one per wheel. */
  sureSelect(values: string[], indexes: number[]): void
  closePicker(): void
}

/** Asks for one of a list, or for a path through lists that depend on each other. It is open while it is rendered. */
export const PickerFrame = ({ array, title, selectedValue, sureSelect, closePicker }: Props) => (
  <WheelOverlay data={array} title={title} selected={selectedValue} onSure={sureSelect} onCancel={closePicker} />
)
