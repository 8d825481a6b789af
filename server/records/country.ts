import { fieldsOf } from './lists'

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

export interface Place {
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

export const provinces = places(country)
export const cities = provinces.flatMap(({ within }) => within)
export const districts = cities.flatMap(({ within }) => within)
export const streets = districts.flatMap(({ within }) => within)

export const within = (parents: Place[], id: string) => parents.find((place) => place.id === Number(id))?.within ?? []

const everywhere = [...provinces, ...cities, ...districts, ...streets]

type Whereabouts = { [Level in 'province' | 'city' | 'district' | 'street']?: string }

/** Some lists send the ids of an area, some its names. A place that is vague fits all that lies within it. */
export function isIn({ province = '澄江省', city = '澄溪市', district, street }: Whereabouts, area: unknown) {
  const asked = fieldsOf(area)
  const own = { province, city, region: district, street }
  return Object.entries(own).every(([level, name]) => {
    const id = Number(asked[`${level}_id`])
    const wanted = asked[`${level}_name`] || everywhere.find((place) => place.id === id)?.name
    return !wanted || wanted === '全部' || !name || name === wanted
  })
}
