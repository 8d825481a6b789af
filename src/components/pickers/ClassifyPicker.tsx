import { LinkedWheels } from './WheelOverlay'

interface Class {
  classify_name: string
  children?: Class[]
}

type Props = {
  modalVisible: boolean
  /** The chosen texts and their positions, one per level; the empty text where a class has no others within. */
  sureSelect(values: string[], indexes: (number | '')[]): void
  /** The cancel button, or the back key. */
  closePicker(): void
  /** The texts to begin with. */
  selected?: string[]
} & ({ mode: 'multline'; list: Class[] } | { mode?: undefined; list: string[] })

/** Asks for one of a list of texts, or for a class and one within it. Its owner closes it. */
export function ClassifyPicker({ modalVisible, sureSelect, closePicker, selected, ...choice }: Props) {
  if (!modalVisible) return null
  if (choice.mode !== 'multline')
    return <LinkedWheels data={choice.list} selected={selected} onSure={sureSelect} onCancel={closePicker} />

  // Of classes with the same name the last counts.
  const places = new Map(choice.list.map(({ classify_name }, i) => [classify_name, i]))
  const data = [...places].map(([name, i]) => {
    const within = choice.list[i].children ?? []
    return within.length ? { [name]: within.map(({ classify_name }) => classify_name) } : name
  })
  return (
    <LinkedWheels
      data={data}
      widths={[1, 1]}
      selected={selected}
      onSure={(values, indexes) => sureSelect(values, [places.get(values[0]) ?? '', indexes[1] ?? ''])}
      onCancel={closePicker}
    />
  )
}
