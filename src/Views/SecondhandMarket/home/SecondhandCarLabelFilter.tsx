import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SecondHandApi } from '../../../api/SecondHandApi'
import { ResetConfirmBar } from '../../../components/bars/ResetConfirmBar'
import { TopTabList } from '../../../components/bars/tabs'
import { FailedView } from '../../../components/basics/EmptyView'
import { Sheet } from '../../../components/dialogs/Sheet'
import { useRows } from '../../../hooks/useLoad'
import { useStatusBarHeight } from '../../../hooks/useStatusBarHeight'
import { bottomInset } from '../../../platform/system'
import { color } from '../../../styles'
import type { ValueOf } from '../../../utils/numberings'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'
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
  const statusBarHeight = useStatusBarHeight()
  const inForce: Id[] = String(label_id).split(',')
  const [car_type, setKind] = useState<Kind>(CarType.motor)
  const [chosen, choose] = useState(inForce)
  const labels = useRows(() => SecondHandApi.getCarLabelList<GoodsLabel[]>({ type: FILTER, car_type }), [car_type])

  return (
    <Sheet way="aside" opacity={0.5} style={styles.sheet} onBack={closeModal} onOutside={closeModal}>
      <ScrollView
        style={{ marginTop: statusBarHeight }}
        contentContainerStyle={styles.labels}
        stickyHeaderIndices={[0]}
      >
        <TopTabList
          TopTabList={KINDS}
          activeIndex={car_type}
          handleClick={(kind) => {
            setKind(kind)
            choose(inForce)
          }}
        />
        {labels.state === 'failed' && <FailedView isSmall retry={labels.reload} />}
        <LabelChips labels={labels.data} chosen={chosen} onChoose={choose} />
      </ScrollView>
      <ResetConfirmBar
        handleRest={() => choose([])}
        handleSure={() => handleSure(chosenOf(labels.data, chosen).join(), car_type)}
      />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    alignSelf: 'flex-end',
    width: SW(630),
    paddingBottom: bottomInset + SH(40),
    backgroundColor: color.white,
  },
  labels: { gap: SW(20), paddingHorizontal: SW(30) },
})
