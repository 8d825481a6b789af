import type { Answer } from '@/api/client/operation'
import type { Id } from '@/utils/values'
import { Chip } from '../forms/Chip'
import { askOption } from './ask'
import { useOptions } from './useOptions'

type Option = Record<string, Id>

/** What there is to choose: a row of a form's table. */
export interface Choice {
  /** On the chip until something is chosen. */
  label: string
  /** What the list is called, where that isn't the label: "楼层" for "所在层". */
  subject?: string
  /** Of the wheel. */
  title?: string
  /** What the user reads when the list is empty, where that isn't "楼层选择列表为空~". */
  none?: string
  /** Asks for the options. For another list give the chip another `key`. */
  load(): Promise<Answer<Option[]>>
  /** The fields of an option. */
  idKey: string
  nameKey: string
}

export interface ChoiceProps extends Choice {
  /** The name of what is chosen. */
  value?: string
  onChoose(id: Id, name: string): void
}

/** Gives the press that asks for one of them. It begins with the one of this name. */
export function useChoice(choice: Choice, onChoose: ChoiceProps['onChoose']) {
  const { label, subject = label, title = `选择${subject}`, none, load, idKey, nameKey } = choice
  const choose = useOptions(load, subject, { none })
  return (value?: string) =>
    choose(async (options) => {
      const names = options.map((option) => String(option[nameKey]))
      const at = await askOption(title, names, value)
      if (at !== undefined) onChoose(options[at][idKey], names[at])
    })
}

/** A form's choice from a list of the server. */
export function ChoiceChip({ value, onChoose, ...choice }: ChoiceProps) {
  const ask = useChoice(choice, onChoose)
  return <Chip role="button" label={value || choice.label} isChosen={!!value} onPress={() => ask(value)} />
}
