import { CommonApi } from '@/api/CommonApi'
import { serve, TopLevel } from '../answers'
import { cities, districts, provinces, within, type Place } from '../records/country'

/** The places of one kind; lists to filter by begin with all of them. */
function listed(found: Place[], kind: string, type: string) {
  const all = { id: 0, name: '全部' }
  const shown = type === '1' ? [all, ...found] : found
  return new TopLevel({ list: shown.map(({ id, name }) => ({ [`${kind}_id`]: id, [`${kind}_name`]: name })) })
}

serve([CommonApi.getProvince, CommonApi.provinceList], ({ type }) => listed(provinces, 'province', type))
serve(CommonApi.getCity, ({ province_id, type }) => listed(within(provinces, province_id), 'city', type))
serve(CommonApi.getRegion, ({ city_id, type }) => listed(within(cities, city_id), 'region', type))
serve(CommonApi.getStreet, ({ region_id, type }) => listed(within(districts, region_id), 'street', type))
