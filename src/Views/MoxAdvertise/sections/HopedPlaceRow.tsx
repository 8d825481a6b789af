/*
 * Holds the wished place of work for the forms that ask for it: its ids to be sent, its names to
 * be shown, and the row that picks it. Forms spread `placeIds` and `placeNames` into their own
 * fields, and the row hands back a change under the same keys.
 */
import { RegionRow } from '@/components/pickers/PlaceRows'
import type { Region } from '@/components/pickers/RegionPicker'
import type { Id } from '@/utils/values'

export const placeIds = {
  hope_province_id: '' as Id,
  hope_city_id: '' as Id,
  hope_region_id: '' as Id,
  hope_street_id: '' as Id,
}
export const placeNames = { hope_province_name: '', hope_city_name: '', hope_region_name: '', hope_street_name: '' }

type HopedPlace = typeof placeIds & typeof placeNames

/**
 * All eight keys are set on each call, so a level that the region lacks comes out as undefined and
 * doesn't keep the id of a place picked before.
 */
export const hopedPlace = (place: Partial<Region>): Partial<HopedPlace> => ({
  hope_province_id: place.province_id,
  hope_province_name: place.province_name,
  hope_city_id: place.city_id,
  hope_city_name: place.city_name,
  hope_region_id: place.region_id,
  hope_region_name: place.region_name,
  hope_street_id: place.street_id,
  hope_street_name: place.street_name,
})

interface Props {
  form: typeof placeNames
  change(place: Partial<HopedPlace>): void
}

/** Where somebody would like to work. */
export const HopedPlaceRow = ({ form, change }: Props) => (
  <RegionRow
    title="期望工作地址"
    place={form.hope_province_name + form.hope_city_name + form.hope_region_name + form.hope_street_name}
    onRegion={(region) => change(hopedPlace(region))}
  />
)
