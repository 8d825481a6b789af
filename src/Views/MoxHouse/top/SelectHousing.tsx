import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { DetailBar } from '@/components/bars/DetailBar'
import { HouseItemCard, type HouseListItem } from '@/components/cards/HouseItemCard'
import { Mark } from '@/components/lists/selection'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { color, CommonStyles } from '@/styles'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { isSame, type Id } from '@/utils/values'
import { HouseRowPlaceholder } from '../components/HouseRows'

interface Chosen {
  id: Id
  title: string
  /** A `HouseListKind`. */
  type: Id
}

interface Params {
  /** The `HouseListKind` that is asked for. */
  type: Id
  refreshData(house: Chosen): void
}

const NOTHING: Chosen = { id: '', title: '', type: HouseListKind.secondHandHome }

/** One of the user's own homes is to be chosen. */
export default function SelectHousing({ type, refreshData }: Params) {
  const houses = usePagedList(
    (page, limit) => HouseAgencyApi.selectMyHouseList<(HouseListItem & Chosen)[]>({ page, limit, type }),
    [type],
    { id: 'id' },
  )
  const [chosen, setChosen] = useState(NOTHING)
  const { close } = useScreen()
  const sure = () => {
    if (!isSame(chosen.type, type)) return toast('请选择正确的房源类型！')
    close()
    refreshData(chosen)
  }

  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...houses}
        skeleton={<HouseRowPlaceholder />}
        renderList={({ item }) => (
          <View style={styles.row}>
            <Mark label={item.title} isChosen={item.id === chosen.id} onPress={() => setChosen(item)} />
            <View style={styles.card}>
              <HouseItemCard content={item} type={convert(item.type, HouseListKind, HouseRouteKind)!} hasBline />
            </View>
          </View>
        )}
      />
      <DetailBar
        buttons={[
          {
            title: '取消',
            ground: color.inputBackground,
            ink: color.textGrayColorFirst,
            onPress: () => setChosen(NOTHING),
          },
          { title: t('sure'), onPress: sure },
        ]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  card: { flex: 1 },
})
