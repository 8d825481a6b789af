/*
 * Shows a side panel in which the user picks a kind of vehicle and any number of its labels. The
 * choice is a draft kept in the panel's own state: resetting empties the labels but applies
 * nothing, and only confirming hands labels and kind to the caller. The labels offered are loaded
 * for the kind that is showing.
 */
import { useState } from 'react'
import { SecondHandApi } from '@/api/SecondHandApi'
import { TopTabList } from '@/components/bars/tabs'
import { FailedView } from '@/components/basics/EmptyView'
import { SidePanel } from '@/components/dialogs/SidePanel'
import { useRows } from '@/hooks/useLoad'
import type { ValueOf } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { CarType } from '../codes'
import { chosenOf, LabelChips, type GoodsLabel } from '../components/LabelChips'

type Kind = ValueOf<typeof CarType>

const KINDS = [
  { type_id: CarType.motor, type_name: '机动车' },
  { type_id: CarType.light, type_name: '非机动车' },
]

/** `getCarLabelList`'s `type`. */
const FILTER = 1

interface Props {
  /** Those in force, joined by commas. */
  label_id: Id
  closeModal(): void
  handleSure(label_id: string, car_type: Kind): void
}

/** Narrows the vehicles by kind and labels. */
export function SecondhandCarLabelFilter({ label_id, closeModal, handleSure }: Props) {
  // "3,7" becomes ["3", "7"]. Entries that match no label on offer are dropped by `chosenOf` on
  // confirming.
  const inForce: Id[] = String(label_id).split(',')
  const [car_type, setKind] = useState<Kind>(CarType.motor)
  const [chosen, choose] = useState(inForce)
  const labels = useRows(() => SecondHandApi.getCarLabelList<GoodsLabel[]>({ type: FILTER, car_type }), [car_type])

  return (
    <SidePanel
      head={
        <TopTabList
          TopTabList={KINDS}
          activeIndex={car_type}
          handleClick={(kind) => {
            setKind(kind)
            // Ticks made under the other kind are dropped, and the draft starts again from the
            // labels in force.
            choose(inForce)
          }}
        />
      }
      closePanel={closeModal}
      handleRest={() => choose([])}
      handleSure={() => handleSure(chosenOf(labels.data, chosen).join(), car_type)}
    >
      {labels.state === 'failed' && <FailedView isSmall retry={labels.reload} />}
      <LabelChips labels={labels.data} chosen={chosen} onChoose={choose} />
    </SidePanel>
  )
}
