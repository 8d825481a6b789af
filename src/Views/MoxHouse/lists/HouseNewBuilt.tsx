/*
 * Shows new developments with banners above them, narrowed by area, nature, price and state of
 * sale. The request carries the position as it is at that moment, and sendsPosition lets HouseList
 * refresh once a first position is reported. The natures are brought into one shape before the
 * filter reads them.
 */
import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { areaById, fixedOption } from '@/components/bars/listFilters'
import { useListFilters } from '@/components/bars/useListFilters'
import { Banners, type Banner } from '@/components/media/BannerSwiper'
import { positionNow } from '@/components/place/position'
import { rowsOf } from '@/hooks/rows'
import { useRows } from '@/hooks/useLoad'
import { color } from '@/styles'
import { HouseRouteKind } from '@/utils/numberings'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import type { HouseRow } from '../components/HouseRows'
import { houseOption, salePrice } from './houseFilters'
import { HouseList, type HouseListParams } from './HouseList'

/** The first, "全部", has its id and name in fields of its own. */
async function askNatures() {
  const answer = await HouseOptionApi.newHouseNatureList<Record<string, Id>[]>({ type: 1 })
  // The row's own fields are spread last, so a real nature_id wins over type_id. A row { type_id:
  // 0, type_name: '全部' } becomes { nature_id: 0, nature_name: '全部' }.
  const named = rowsOf(answer).map(({ type_id, type_name, ...nature }) => ({
    nature_id: type_id,
    nature_name: type_name,
    ...nature,
  }))
  return { ...answer, list: named }
}

const FILTERS = {
  area: areaById,
  nature_id: houseOption({ label: '性质', load: askNatures, idKey: 'nature_id', nameKey: 'nature_name' }),
  price_id: salePrice('均价'),
  house_status: fixedOption('状态', { 全部: 0, 待售: 1, 在售: 2, 停售: 3, 售罄: 4 }),
}

export default function HouseNewBuilt({ homeType = HouseRouteKind.newDevelopment }: HouseListParams) {
  // Loaded apart from the houses, so neither waits for the other. The white band stays while they
  // load and goes if none come.
  const banners = useRows(() => HouseApi.newHouseBannerList<Banner[]>(), [])
  return (
    <HouseList
      kind={homeType}
      filters={useListFilters(FILTERS)}
      ask={(fields) => HouseApi.newHouseList<HouseRow[]>({ ...fields, ...positionNow() })}
      sendsPosition
      ListHeaderComponent={
        <View style={(banners.state === 'loading' || banners.data.length > 0) && styles.band}>
          <Banners {...banners} />
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({ band: { paddingVertical: SH(20), backgroundColor: color.white } })
