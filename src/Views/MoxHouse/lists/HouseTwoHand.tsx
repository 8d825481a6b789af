/*
 * Shows second-hand homes, narrowed by area, price, floor space, layout and a page of further
 * conditions.
 */
import { HouseApi } from '@/api/HouseApi'
import { areaById } from '@/components/bars/listFilters'
import { useListFilters } from '@/components/bars/useListFilters'
import { HouseRouteKind, HouseServerKind } from '@/utils/numberings'
import type { HouseRow } from '../components/HouseRows'
import { area, layout, more, salePrice } from './houseFilters'
import { HouseList, type HouseListParams } from './HouseList'

/**
 * Unlike rentals, decoration is not in the bar here, so the further page offers it. With
 * noPropertyRight left out, that page offers property rights as well.
 */
const FILTERS = {
  area: areaById,
  price_id: salePrice('价格'),
  area_id: area,
  house_type: layout,
  more: more({ house_type: HouseServerKind.secondHandHome, noDecorate: false }),
}

export default function HouseTwoHand({ homeType = HouseRouteKind.secondHandHome }: HouseListParams) {
  const filters = useListFilters(FILTERS)
  return <HouseList kind={homeType} filters={filters} ask={(fields) => HouseApi.secondHouseList<HouseRow[]>(fields)} />
}
