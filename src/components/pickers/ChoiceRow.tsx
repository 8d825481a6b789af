import { PickRow } from '../forms/PickRow'
import { useChoice, type ChoiceProps } from './ChoiceChip'

interface Props extends ChoiceProps {
  /** Until something is chosen. */
  placeholder?: string
}

/** A form's row with a choice from a list of the server. */
export function ChoiceRow({ value, placeholder, onChoose, ...choice }: Props) {
  const ask = useChoice(choice, onChoose)
  return <PickRow title={choice.label} value={value} placeholder={placeholder} onPress={() => ask(value)} />
}
