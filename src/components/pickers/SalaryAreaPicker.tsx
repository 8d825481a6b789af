import { PickerFrame } from './PickerFrame'

interface Props {
  moneyData: { money_area: string }[]
  /** The chosen text and its position, each in a list. */
  sureSelect(values: string[], indexes: number[]): void
  closePicker(): void
}

/** Asks for a salary. It is open while it is rendered. */
export const SalaryAreaPicker = ({ moneyData, ...answers }: Props) => (
  <PickerFrame {...answers} title="选择薪资" array={moneyData.map(({ money_area }) => money_area)} />
)
