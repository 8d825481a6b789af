/*
 * Shows homes for rent, narrowed by area, rent, layout, decoration and a page of further
 * conditions. Decoration has its own heading in the bar, so noDecorate keeps it off that page.
 */
import { HouseApi } from '@/api/HouseApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { areaById } from '@/components/bars/listFilters'
import { useListFilters } from '@/components/bars/useListFilters'
import { HouseRouteKind, HouseServerKind } from '@/utils/numberings'
import type { HouseRow } from '../components/HouseRows'
import { houseOption, layout, more, rent } from './houseFilters'
import { HouseList, type HouseListParams } from './HouseList'

const FILTERS = {
  area: areaById,
  price_id: rent,
  house_type: layout,
  renovation_id: houseOption({
    label: '装修',
    load: () => HouseOptionApi.selectRenovationList(),
    idKey: 'renovation_id',
    nameKey: 'renovation_name',
  }),
  more: more({ house_type: HouseServerKind.rental, noDecorate: true, noPropertyRight: true }),
}

/**
 * HouseRouteKind tells the rows what they show, HouseServerKind goes to the page of further
 * filters. In the request area_id comes after the filters' fields, so it is sent empty whatever
 * they hold.
 */
export default function HouseLease({ homeType = HouseRouteKind.rental }: HouseListParams) {
  const filters = useListFilters(FILTERS)
  return (
    <HouseList
      kind={homeType}
      filters={filters}
      ask={(fields) => HouseApi.leaseHouseList<HouseRow[]>({ ...fields, area_id: '' })}
    />
  )
}
