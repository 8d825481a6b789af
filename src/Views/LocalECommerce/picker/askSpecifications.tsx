import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { CANCEL_OR_CONFIRM } from '@/components/dialogs/confirm'
import { FormDialog } from '@/components/dialogs/SendingDialog'
import { present } from '@/hooks/present'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

export interface ChosenSpecification {
  goods_id: Id
  /** The same id under the names that different forms send. */
  goods_spec_id: Id
  id: Id
  /** With the goods' own before it. */
  goods_name: string
  spec_name: string
  goods_price?: Id
  goods_stock?: Id
}

/** Within a deed: which of the goods' specifications are meant. All are, but for those that the user takes out. */
export const askSpecifications = (goods_name: string, all: ChosenSpecification[]) =>
  present<ChosenSpecification[] | undefined>(
    (answer) => <Specifications goods_name={goods_name} all={all} onEnd={answer} />,
    undefined,
  )

interface Props {
  goods_name: string
  all: ChosenSpecification[]
  onEnd(chosen?: ChosenSpecification[]): void
}

function Specifications({ goods_name, all, onEnd }: Props) {
  const [chosen, setChosen] = useState(all)
  return (
    <FormDialog
      {...CANCEL_OR_CONFIRM}
      name="多规格"
      ignoresBack={false}
      clickCancel={() => onEnd()}
      clickSure={() => onEnd(chosen.map((one) => ({ ...one, goods_name: goods_name + one.spec_name })))}
    >
      <Text style={[look.cardTitle, styles.name]}>{goods_name}</Text>
      <ScrollView style={styles.rows}>
        {chosen.map((one) => (
          <Line key={one.id} style={styles.row}>
            <PictureButton
              label={`移除${one.spec_name}`}
              picture="/MoxAdvertise/home/closeIcon.png"
              width={28}
              style={styles.close}
              onPress={() => setChosen(chosen.filter((other) => other !== one))}
            />
            <Cut lines={2} style={look.body}>
              {one.spec_name}
            </Cut>
            <Gap />
            <Text style={look.body}>￥{one.goods_price}</Text>
            <Text style={[look.secondary, styles.stock]}>{one.goods_stock}</Text>
          </Line>
        ))}
      </ScrollView>
    </FormDialog>
  )
}

const styles = StyleSheet.create({
  name: { marginBottom: SH(12) },
  rows: { maxHeight: SH(560), marginBottom: SH(16) },
  row: { ...CommonStyles.borderLine_1px, minHeight: SH(80) },
  close: { width: SW(60), height: SH(80) },
  stock: { minWidth: SW(70), textAlign: 'right' },
})
