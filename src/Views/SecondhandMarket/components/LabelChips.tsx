import { Chip, Chips } from '@/components/forms/Chip'
import { isSame, type Id } from '@/utils/values'

export interface GoodsLabel {
  label_id: Id
  label_name: string
}

interface Props {
  labels: GoodsLabel[]
  chosen: Id[]
  /** Gets those of these labels alone, in their order. */
  onChoose(chosen: Id[]): void
}

export const chosenOf = (labels: GoodsLabel[], chosen: Id[]) =>
  labels.map(({ label_id }) => label_id).filter((id) => chosen.some((one) => isSame(one, id)))

/** Labels of which a post, or a filter, may have several. */
export const LabelChips = ({ labels, chosen, onChoose }: Props) => (
  <Chips>
    {labels.map(({ label_id, label_name }) => {
      const others = chosen.filter((id) => !isSame(id, label_id))
      const isChosen = others.length < chosen.length
      return (
        <Chip
          key={label_id}
          label={label_name}
          isChosen={isChosen}
          onPress={() => onChoose(chosenOf(labels, isChosen ? others : [...chosen, label_id]))}
        />
      )
    })}
  </Chips>
)
