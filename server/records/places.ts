import { region } from '../region'

/** The town's. */
export const PROVINCE = '澄江省'
export const CITY = '澄溪市'

/** Six digits, as the map service names a province and the town's districts. */
export const PROVINCE_CODE = '730000'
export const CITY_CODE = '730100'
export const DISTRICT_CODES: Record<string, string> = { 临禾区: '730101', 望湖区: '730102', 新港区: '730103' }
/** Of the neighbours, whose districts nobody asks for. */
export const OTHER_CITY_CODES: Record<string, string> = { 栖云市: '730200', 明湾市: '730300' }

/** In the one district of the town that no platform serves. */
export const HARBOUR = {
  name: '新港码头',
  kind: 'sight',
  district: '新港区',
  street: '港口街道',
  address: '临港路1号',
  lng: 112.87,
  lat: 30.14,
}

export type Point = { lng: number; lat: number }

/** In degrees, some ten kilometres. */
const TOWN_REACH = 0.1

export const places = [HARBOUR, ...region.places]

/** All that an address can be. */
export const sites = [...places, ...region.shops]

/** Where trips lead besides: mostly to the neighbouring towns. */
export const stops = region.rides.filter(({ kind }) => kind === 'stop') as (typeof HARBOUR & {
  id: number
  city: string
})[]

/** All that the map knows but for the shops. */
export const mapped = [...places.map((place) => ({ ...place, city: CITY })), ...stops]

const apart = (a: Point, b: Point) => Math.hypot(a.lng - b.lng, a.lat - b.lat)

/** Good enough within a town. */
export const metresApart = (a: Point, b: Point) =>
  Math.round(111_200 * Math.hypot((a.lng - b.lng) * Math.cos((a.lat * Math.PI) / 180), a.lat - b.lat))

/** Whoever tries the app far from all that stands at the town's first place, in 临禾区. */
export const inTown = (point: Point) =>
  mapped.some((place) => apart(place, point) < TOWN_REACH) ? point : region.places[0]

export const nearestPlace = (point: Point) =>
  mapped.reduce((best, place) => (apart(place, point) < apart(best, point) ? place : best))
