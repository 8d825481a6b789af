import { CommonApi } from '../../src/api/CommonApi'
import { serve, TopLevel } from '../answers'

/** Provinces, cities, districts and streets. The last city has no districts of its own. */
const country = {
  澄江省: {
    澄溪市: {
      临禾区: ['青澜街道', '云杉街道', '老街街道', '竹林镇'],
      望湖区: ['湖滨街道', '柳岸街道', '石桥镇'],
      新港区: ['港口街道', '海棠街道'],
    },
    栖云市: { 云台区: ['松涛街道', '茶山镇'], 白石县: ['白石镇', '溪口镇', '枫林乡'] },
    明湾市: {},
  },
  岚山省: {
    岚州市: { 城关区: ['钟楼街道', '东门街道'], 南岭区: ['南岭街道', '梅园街道'] },
    雁回市: { 雁塔区: ['雁塔街道', '长亭镇'] },
  },
  远川省: { 川口市: { 江北区: ['渡口街道', '江心洲镇'], 江南区: ['江南街道'] } },
}

interface Place {
  id: number
  name: string
  within: Place[]
}
type Names = string[] | { [name: string]: Names }

let last = 0
const places = (names: Names): Place[] =>
  Array.isArray(names)
    ? names.map((name) => ({ id: ++last, name, within: [] }))
    : Object.entries(names).map(([name, within]) => ({ id: ++last, name, within: places(within) }))

const provinces = places(country)
const cities = provinces.flatMap(({ within }) => within)
const districts = cities.flatMap(({ within }) => within)

/** The places of one kind; lists to filter by begin with all of them. */
function listed(found: Place[], kind: string, type: string) {
  const all = { id: 0, name: '全部' }
  const shown = type === '1' ? [all, ...found] : found
  return new TopLevel({ list: shown.map(({ id, name }) => ({ [`${kind}_id`]: id, [`${kind}_name`]: name })) })
}
const within = (parents: Place[], id: string) => parents.find((place) => place.id === Number(id))?.within ?? []

serve([CommonApi.getProvince, CommonApi.provinceList], ({ type }) => listed(provinces, 'province', type))
serve(CommonApi.getCity, ({ province_id, type }) => listed(within(provinces, province_id), 'city', type))
serve(CommonApi.getRegion, ({ city_id, type }) => listed(within(cities, city_id), 'region', type))
serve(CommonApi.getStreet, ({ region_id, type }) => listed(within(districts, region_id), 'street', type))
