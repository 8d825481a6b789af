import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { HomeApi } from '@/api/HomeApi'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { DeleteButton, SmallButton } from '@/components/buttons/small'
import { RadioMark } from '@/components/forms/Radio'
import { Icon } from '@/components/media/Picture'
import { askOption } from '@/components/pickers/ask'
import { useOptionRows, useOptionsOf } from '@/components/pickers/useOptions'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useKept, useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { PlateCells } from './components/PlateCells'
import { cellsOf, PlateType, type Plate } from './plate'

interface PlateArea {
  id?: Id
  abbreviation?: string
}
interface StoredPlate {
  area_id: Id
  area_name: string
  is_ev: Id
  car_num: string
}

const loadAreas = () => HomeApi.getAreaSelectList<Required<PlateArea>[]>()

const TYPES = [
  { type: PlateType.newEnergy, label: '新能源' },
  { type: PlateType.ordinary, label: '普通车辆' },
]

/** Adds a plate to the user's own, or with an `id` changes or deletes one. The server alone judges it. */
export default function CarNumEdit({ id = '', refreshData }: { id?: Id; refreshData?(): void }) {
  const isNew = id === ''
  const areas = useOptionRows(loadAreas)
  const withAreas = useOptionsOf(areas, '省份')
  const stored = useLoad(() => HomeApi.getEditCarNumberInfo<StoredPlate>({ id }), [id], { when: !isNew })
  const [typed, setTyped] = useState<Plate>()
  useKept(!!typed)
  const [chosenArea, setChosenArea] = useState<PlateArea>()
  // Each choice of a type gives the cells a fresh field, which takes the focus.
  const [round, setRound] = useState(0)
  const act = useAction()
  const { close } = useScreen()

  const { area_id, area_name, is_ev, car_num } = stored.data
  const plate = typed ?? { type: int(is_ev) || PlateType.ordinary, letters: String(car_num ?? ''), marked: 0 }
  const area = chosenArea ?? (isNew ? areas.data.at(0) : { id: area_id, abbreviation: area_name })
  const failed = [stored, areas].filter(({ state }) => state === 'failed')

  const chooseType = (type: number) => {
    setRound(round + 1)
    if (type !== int(is_ev)) return setTyped({ type, letters: '', marked: 0 })
    setTyped(undefined)
    setChosenArea(undefined)
    stored.reload()
  }
  const askForArea = () =>
    withAreas(async (offered) => {
      Keyboard.dismiss()
      const names = offered.map(({ abbreviation }) => String(abbreviation))
      const at = await askOption('选择省份简称', names)
      if (at !== undefined) setChosenArea(offered[at])
    })
  const done = ({ msg }: Answer) => {
    toast(msg)
    close()
    refreshData?.()
  }
  const save = () => {
    const sent = { area_id: area?.id, car_num: cellsOf(plate).join('') }
    act(() => (isNew ? HomeApi.addUserCarNumber(sent) : HomeApi.editUserCarNumber({ ...sent, id })), done)
  }

  return (
    <Page
      {...(failed[0] ?? stored).page}
      retry={() => failed.forEach(({ reload }) => reload())}
      style={CommonStyles.boxPadding}
    >
      <Text role="heading" style={look.heading}>
        选择车牌类型
      </Text>
      <View style={styles.types}>
        {TYPES.map(({ type, label }) => (
          <Pressable
            key={type}
            role="radio"
            aria-checked={type === plate.type}
            style={styles.type}
            onPress={() => chooseType(type)}
          >
            <RadioMark isChosen={type === plate.type} />
            <Text style={look.body}>{label}</Text>
          </Pressable>
        ))}
      </View>
      <Text style={look.heading}>车牌号：</Text>
      <View style={styles.plate}>
        <SmallButton label="选择省份简称" style={styles.area} onPress={askForArea}>
          <Text style={look.title}>{area?.abbreviation}</Text>
          <Icon picture="/LocalECommerce/user/smallTriangle.png" width={18} height={11} />
        </SmallButton>
        <PlateCells key={round} plate={plate} onChange={setTyped} />
      </View>
      {!isNew && (
        <DeleteButton style={styles.delete} onPress={() => act(() => HomeApi.delUserCarNumber({ id }), done)} />
      )}
      <View style={styles.save}>
        <GuardedButton title="确定" uploadTo={save} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  types: { flexDirection: 'row', gap: SW(60), marginTop: SH(10), marginBottom: SH(30) },
  type: { flexDirection: 'row', alignItems: 'center', gap: SW(12), height: SH(88) },
  plate: { flexDirection: 'row', gap: SW(16), marginTop: SH(24) },
  area: { justifyContent: 'center', width: SW(100), borderRadius: SW(8), backgroundColor: color.inputBackground },
  delete: { alignSelf: 'flex-end', marginTop: SH(24) },
  save: { marginTop: SH(80) },
})
