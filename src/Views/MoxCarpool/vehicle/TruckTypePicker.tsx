/*
 * Lets a form's user choose one lorry type from a modal grid. A press on the row goes through
 * `chooseAmong`, whose callback gets the list; `present` then shows the picker and waits for a
 * single answer. That answer is the pressed type, or undefined if the picker is closed, and only a
 * type is passed on to the form.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { CarApi } from '@/api/CarApi'
import { Text } from '@/components/basics/Text'
import { CloseButton } from '@/components/buttons/PictureButton'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { RowLink } from '@/components/forms/RowButton'
import { Photo } from '@/components/media/Picture'
import { useOptions } from '@/components/pickers/useOptions'
import { present } from '@/hooks/present'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

interface TruckType {
  id: Id
  classify_name: string
  pic: string
}

interface Props {
  list: TruckType[]
  selectSure(type: TruckType): void
  hideModal(): void
}

/**
 * Holds no selection of its own: the press on a tile is already the choice, so the dialog's own
 * two buttons are hidden.
 */
const TruckTypePicker = ({ list, selectSure, hideModal }: Props) => (
  <ConfirmDialog
    modalVisible
    name="选择车型"
    customMsg
    hideCancelBtn
    hideSureBtn
    clickCancel={hideModal}
    boxWidth={SW(690)}
  >
    <CloseButton onPress={hideModal} />
    <ScrollView style={styles.list} contentContainerStyle={styles.types}>
      {list.map((type) => (
        <Pressable key={type.id} role="button" style={styles.type} onPress={() => selectSure(type)}>
          <Photo uri={type.pic} style={styles.photo} />
          <Text numberOfLines={2} style={[look.secondary, styles.name]}>
            {type.classify_name}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  </ConfirmDialog>
)

/** Ends a form's row with a lorry's type, as `VehicleModelLink` does with other vehicles. */
export function TruckTypeLink({ onType }: { onType(id: Id, name: string): void }) {
  const chooseAmong = useOptions(CarApi.getTrunkClassifyList<TruckType[]>, '车型')
  const choose = () =>
    chooseAmong(async (list) => {
      // Both ways out must call `answer`: a tile with its type, closing with undefined. A path
      // that didn't would leave this await pending.
      const type = await present<TruckType | undefined>(
        (answer) => <TruckTypePicker list={list} selectSure={answer} hideModal={() => answer(undefined)} />,
        undefined,
      )
      if (type) onType(type.id, type.classify_name)
    })
  return <RowLink onPress={choose}>选择车型</RowLink>
}

/**
 * Three tiles of 33.3% fill 99.9% of a row, so the fourth wraps. A column gap would add to that
 * width and leave only two in a row.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: SH(760) },
  types: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SH(28) },
  type: { alignItems: 'center', gap: SH(12), width: '33.3%' },
  photo: { width: SW(160), height: SW(120), borderRadius: SW(12) },
  name: { textAlign: 'center' },
})
