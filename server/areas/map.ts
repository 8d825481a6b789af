import { special } from '@/api/client/operation'
import { HomeApi } from '@/api/HomeApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { serve, TopLevel } from '../answers'
import { identityAmongHomes } from '../records/agencies'
import {
  CITY,
  DISTRICT_CODES,
  inTown,
  mapped,
  metresApart,
  nearestPlace,
  OTHER_CITY_CODES,
  PROVINCE,
  PROVINCE_CODE,
  type Point,
} from '../records/places'
import { platformOf } from '../records/platforms'
import { region } from '../region'

const OK = { status: '1', info: 'OK', infocode: '10000' }
const INVALID = new TopLevel({ status: '0', info: 'INVALID_PARAMS', infocode: '20000' })

const pointAt = (lng?: string, lat?: string) =>
  Number(lng) && Number(lat) ? inTown({ lng: Number(lng), lat: Number(lat) }) : undefined

serve(HomeApi.mapLocation, ({ longitude, latitude }) => {
  const point = pointAt(longitude, latitude)
  if (!point) return INVALID
  const { name, kind, city, district, street, address } = nearestPlace(point)
  const addressComponent = {
    country: '中国',
    province: PROVINCE,
    city,
    district,
    township: street,
    neighborhood: { name: kind === 'estate' ? name : [] },
    streetNumber: { street: address.replace(/\d.*/, '') },
  }
  const formatted_address = [PROVINCE, city, district, street, address, name].join('')
  return new TopLevel({ ...OK, regeocode: { formatted_address, addressComponent } })
})

/** What the map service calls the kinds of places. A search finds these words too. */
const TYPES: Record<string, string> = {
  development: '商务住宅;楼盘',
  estate: '商务住宅;住宅小区',
  fuel: '汽车服务;加油站',
  hospital: '医疗保健服务;医院',
  library: '科教文化服务;图书馆',
  mall: '购物服务;商场',
  market: '购物服务;综合市场',
  office: '政府机构及社会团体',
  park: '风景名胜;公园',
  school: '科教文化服务;教育;学校',
  sight: '风景名胜;景点',
  sports: '体育休闲服务;运动场馆',
  station: '交通设施服务;车站',
  stop: '交通设施服务;上下客点',
  street: '购物服务;商业街',
  village: '地名地址信息;村庄',
}

/** They have no address, and fill the first page of a search for "公交". */
const busStops = mapped
  .slice(1, 11)
  .map((place) => ({ ...place, name: `${place.name}公交站`, kind: 'station', address: '' }))
const findable = [
  ...[...busStops, ...mapped].map((place) => ({ ...place, type: TYPES[place.kind] })),
  ...region.shops.map((shop) => ({ ...shop, city: CITY, type: ['购物服务', ...shop.classes].join(';') })),
]

/** The app writes a city right before the word that it looks for there. */
const OTHER_CITIES = new RegExp(Object.keys(OTHER_CITY_CODES).join('|'), 'g')

/** Each of the choices between "|" is some words, all of which a place must have. The town itself narrows nothing. */
function matching(keywords = '') {
  const choices = keywords
    .split('|')
    .map((choice) => choice.replace(PROVINCE, '').replaceAll(CITY, '').replace(OTHER_CITIES, '$& ').split(/\s+/))
  return findable.filter(({ city, district, street, address, name, type }) => {
    const text = [city === CITY ? '' : city, district, street, address, name, type].join('')
    return choices.some((words) => words.every((word) => text.includes(word)))
  })
}

/** One page of the places; around a point those within the radius, the nearest first. */
function found(among: typeof findable, page: string, offset: string, around?: { point: Point; radius: number }) {
  const all = among
    .map((place) => ({ place, metres: around ? metresApart(place, around.point) : 0 }))
    .filter(({ metres }) => !around || metres <= around.radius)
    .sort((a, b) => a.metres - b.metres)
  const size = Number(offset) || 20
  const first = ((Number(page) || 1) - 1) * size
  const pois = all.slice(first, first + size).map(({ place, metres }) => ({
    id: `B0${findable.indexOf(place)}`,
    name: place.name,
    type: place.type,
    address: place.address || [],
    location: `${place.lng},${place.lat}`,
    pname: PROVINCE,
    cityname: place.city,
    adname: place.district,
    pcode: PROVINCE_CODE,
    adcode: DISTRICT_CODES[place.district] ?? OTHER_CITY_CODES[place.city],
    distance: around ? String(metres) : [],
  }))
  return new TopLevel({ ...OK, count: String(all.length), pois })
}

serve([HomeApi.poiSearch, HomeApi.mapSearch], ({ keywords, long, lat, radius, page, offset }) => {
  const point = pointAt(long, lat)
  if (!point) return found(matching(keywords), page, offset)
  // A search for the very place where the phone is asks for all that is around it.
  const isHere = keywords === CITY + nearestPlace(point).name
  return found(isHere ? findable.slice(busStops.length) : matching(keywords), page, offset, {
    point,
    radius: Number(radius) || Infinity,
  })
})

serve(
  special<'location' | 'keywords' | 'page' | 'offset'>('/v3/place/around', {}),
  ({ location = '', keywords, page, offset }) => {
    const point = pointAt(...location.split(','))
    return point ? found(matching(keywords), page, offset, { point, radius: 5000 }) : INVALID
  },
)

// The platform's switches.
serve(RecruitmentApi.commonGetHideInfo, (_, user, { platformId }) => ({
  is_hide_location: '2',
  // 2 = the app asks whether to hand a new home to the agencies. Their own people aren't asked.
  house_entrust_is_publish: user && identityAmongHomes(user) > 1 ? '1' : '2',
  shop_is_auth: platformOf(platformId)?.wantsNames ? 1 : 2,
  job_is_auth: platformOf(platformId)?.wantsNames ? 1 : 2,
}))
