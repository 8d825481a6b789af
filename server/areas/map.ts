import { special } from '../../src/api/client/operation'
import { HomeApi } from '../../src/api/HomeApi'
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { serve, TopLevel } from '../answers'
import {
  CITY,
  DISTRICT_CODES,
  inTown,
  metresApart,
  nearestPlace,
  places,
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
  const { name, kind, district, street, address } = nearestPlace(point)
  const addressComponent = {
    country: '中国',
    province: PROVINCE,
    city: CITY,
    district,
    township: street,
    neighborhood: { name: kind === 'estate' ? name : [] },
    streetNumber: { street: address.replace(/\d.*/, '') },
  }
  const formatted_address = [PROVINCE, CITY, district, street, address, name].join('')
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
  street: '购物服务;商业街',
  village: '地名地址信息;村庄',
}

/** They have no address, and fill the first page of a search for "公交". */
const busStops = places
  .slice(1, 11)
  .map((place) => ({ ...place, name: `${place.name}公交站`, kind: 'station', address: '' }))
const findable = [
  ...[...busStops, ...places].map((place) => ({ ...place, type: TYPES[place.kind] })),
  ...region.shops.map((shop) => ({ ...shop, type: ['购物服务', ...shop.classes].join(';') })),
]

/** Each of the choices between "|" is some words, all of which a place must have. All lie in the one city. */
function matching(keywords = '') {
  const choices = keywords.split('|').map((choice) => choice.replace(PROVINCE, '').replaceAll(CITY, '').split(/\s+/))
  return findable.filter(({ district, street, address, name, type }) => {
    const text = [district, street, address, name, type].join('')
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
    cityname: CITY,
    adname: place.district,
    pcode: PROVINCE_CODE,
    adcode: DISTRICT_CODES[place.district],
    distance: around ? String(metres) : [],
  }))
  return new TopLevel({ ...OK, count: String(all.length), pois })
}

serve([HomeApi.poiSearch, HomeApi.mapSearch], ({ keywords, long, lat, radius, page, offset }) => {
  const point = pointAt(long, lat)
  if (!point) return found(matching(keywords), page, offset)
  // Who names the spot where they stand means its surroundings.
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
serve(RecruitmentApi.commonGetHideInfo, (_, _user, { platformId }) => ({
  is_hide_location: '2',
  house_entrust_is_publish: '2',
  shop_is_auth: platformOf(platformId)?.wantsNames ? 1 : 2,
  job_is_auth: platformOf(platformId)?.wantsNames ? 1 : 2,
}))
