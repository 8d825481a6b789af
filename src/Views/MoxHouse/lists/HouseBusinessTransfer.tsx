/*
 * Shows businesses offered for transfer, narrowed by area, trade, price and source. The keys of
 * FILTERS become fields of the request: HouseList spreads the chosen area out and hands the other
 * conditions on under their own names.
 */
import { HouseApi } from '@/api/HouseApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { areaById, fixedOption } from '@/components/bars/listFilters'
import { useListFilters } from '@/components/bars/useListFilters'
import { HouseRouteKind } from '@/utils/numberings'
import type { HouseRow } from '../components/HouseRows'
import { houseOption, salePrice } from './houseFilters'
import { HouseList, type HouseListParams } from './HouseList'

const FILTERS = {
  area: areaById,
  industry_id: houseOption({
    label: '行业',
    load: () => HouseOptionApi.industryList(),
    idKey: 'id',
    nameKey: 'industry_name',
  }),
  price_id: salePrice('价格'),
  house_mold: fixedOption('来源', { 全部: '', 个人: 1, 中介: 2 }),
}

/**
 * The kind goes to the rows alone; the request is the same for any homeType.
 */
export default function HouseBusinessTransfer({ homeType = HouseRouteKind.transfer }: HouseListParams) {
  const filters = useListFilters(FILTERS)
  return (
    <HouseList kind={homeType} filters={filters} ask={(fields) => HouseApi.businessTransferList<HouseRow[]>(fields)} />
  )
}
