import { useState } from 'react'
import type { Answer } from '../../api/client/operation'
import { rowsOf } from '../../hooks/rows'
import { useAction } from '../../hooks/useAction'
import { useRows } from '../../hooks/useLoad'
import { toast } from '../../platform/overlays'
import type { Id } from '../../utils/values'
import { Chip } from '../forms/Chip'
import { WheelOverlay } from './WheelOverlay'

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
  const [offered, setOffered] = useState<Option[]>()

  const offer = (options: Option[]) => (options.length ? setOffered(options) : toast(`${subject}选择列表为空~`))
  // A list that is late, has failed or was empty gets another chance.
  const open = () => (early.data.length ? offer(early.data) : act(load, (answer) => offer(rowsOf(answer))))

  return (
    <>
      <Chip role="button" label={value || label} isChosen={!!value} onPress={open} />
      {offered && (
        <WheelOverlay
          title={title}
          data={offered.map((option) => String(option[nameKey]))}
          selected={value ? [value] : []}
          onSure={([name], [position]) => {
            setOffered(undefined)
            onChoose(offered[position][idKey], name)
          }}
          onCancel={() => setOffered(undefined)}
        />
      )}
    </>
  )
}
