import type { Answer } from '../../api/client/operation'
import { rowsOf } from '../../hooks/rows'
import { useAction } from '../../hooks/useAction'
import { useRows } from '../../hooks/useLoad'
import { toast } from '../../platform/overlays'
import type { Id } from '../../utils/values'
import { Chip } from '../forms/Chip'
import { askOption } from './ask'

type Option = Record<string, Id>

/** What there is to choose: a row of a form's table. */
export interface Choice {
  /** On the chip until something is chosen. */
  label: string
  /** What the list is called, where that isn't the label: "楼层" for "所在层". */
  subject?: string
  /** Of the wheel. */
  title?: string
  /** Asks for the options. For another list give the chip another `key`. */
  load(): Promise<Answer<Option[]>>
  /** The fields of an option. */
  idKey: string
  nameKey: string
}

interface Props extends Choice {
  /** The name of what is chosen. */
  value?: string
  onChoose(id: Id, name: string): void
}

/** A form's choice from a list of the server. The list is asked for at once, so that a press need not wait. */
export function ChoiceChip(props: Props) {
  const { label, subject = label, title = `选择${subject}`, load, idKey, nameKey, value, onChoose } = props
  const early = useRows(load, [load]) // asks once: by value all functions are alike
  const act = useAction()

  async function choose(options: Option[]) {
    if (!options.length) return toast(`${subject}选择列表为空~`)
    const names = options.map((option) => String(option[nameKey]))
    const at = await askOption(title, names, value)
    if (at !== undefined) onChoose(options[at][idKey], names[at])
  }
  // A list that is late, has failed or was empty gets another chance.
  const open = () =>
    act(async () => {
      if (early.data.length) return choose(early.data)
      const answer = await load()
      return answer.code === 200 ? choose(rowsOf(answer)) : answer
    })

  return <Chip role="button" label={value || label} isChosen={!!value} onPress={open} />
}
