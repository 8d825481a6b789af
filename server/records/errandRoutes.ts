// The trips on which couriers bring things along.
import { Review, Shelf } from '@/utils/numberings'
import { courierOf } from '../state/couriers'
import { healthOf } from '../state/healthReports'
import { byId, idsAfter, inSeconds, region, timeOf, timeText, type Fact } from '../region'
import { isToCome, newestFirst, type Departure } from './lists'
import { authorRecord } from './people'
import { CITY, PROVINCE, stops, type Point } from './places'

/** A place on the way. */
export interface Stop extends Point {
  name: string
  city: string
  district: string
  /** Its road. */
  address: string
}

export interface ErrandRoute extends Departure {
  id: number
  person_id: number
  /** In the order of travel. */
  stops: Stop[]
  /** Anybody sees those `listed`. What the platform has taken down its courier can't put back. */
  state: 'review' | 'refused' | 'listed' | 'off' | 'takenDown' | 'deleted'
  /** Why it was refused. */
  reason?: string
}

const stopOf = ({ place_id, stop_id }: { place_id?: number; stop_id?: number }) =>
  place_id ? { ...byId(region.places, place_id), city: CITY } : byId(stops, stop_id!)

const routeOf = ({
  id,
  person_id,
  route = [],
  starts_at,
  at,
  state = 'listed',
  reason,
}: Fact<'errands'>): ErrandRoute => ({
  id,
  person_id,
  stops: route.map(stopOf),
  leaves: timeText(timeOf(starts_at!)).slice(0, 16),
  at: at!,
  state: state as ErrandRoute['state'],
  reason,
})

let routes: ErrandRoute[] | undefined

/** Made when first asked for: they need the region's time, which a test may still want to set. */
export const errandRoutes = () => (routes ??= region.errands.filter(({ kind }) => kind === 'route').map(routeOf))

/** It waits for its review. */
export const addRoute = (route: Pick<ErrandRoute, 'person_id' | 'leaves' | 'stops'>) =>
  errandRoutes().push({ ...route, id: idsAfter(errandRoutes())(), at: inSeconds(-1), state: 'review' })

/** It has passed its review, whoever has taken it down since. */
export const isApproved = ({ state }: ErrandRoute) => ['listed', 'off', 'takenDown'].includes(state)

/** Those that anybody sees, the next to leave first. */
export const comingRoutes = () =>
  errandRoutes()
    .filter((route) => route.state === 'listed' && isToCome(route))
    .sort((a, b) => a.leaves.localeCompare(b.leaves))

export const routesOf = (user: { id: number }) =>
  newestFirst(errandRoutes().filter(({ person_id, state }) => person_id === user.id && state !== 'deleted'))

/** As the wire numbers them. */
const STATUS: Partial<Record<ErrandRoute['state'], number>> = {
  off: Shelf.off,
  takenDown: Shelf.off,
  deleted: Shelf.deleted,
}
const EXAMINED: Partial<Record<ErrandRoute['state'], number>> = {
  review: Review.waiting,
  refused: Review.refused,
}

/** As a row of a list, or a chat's card. */
export function routeRecord({ id, person_id, stops, leaves, state }: ErrandRoute) {
  const { application, score } = courierOf(person_id)
  return {
    id,
    ...authorRecord(person_id),
    evaluate_star: score,
    set_out_time: leaves,
    departure_address: stops[0].name,
    destination_address: stops.at(-1)!.name,
    car_type: application?.car_type,
    car_classify_name: application?.car_classify_name,
    health_log: healthOf(person_id),
    status: STATUS[state] ?? Shelf.on,
    examine_status: EXAMINED[state] ?? Review.approved,
    is_ad: 2,
  }
}

const areaOf = ({ city, district }: Stop, end: string) => ({
  [`${end}_province`]: PROVINCE,
  [`${end}_city`]: city,
  [`${end}_region`]: district,
})

/** Its page. */
export function routeDetail(route: ErrandRoute) {
  const { stops, person_id, reason = '' } = route
  return {
    ...routeRecord(route),
    ...areaOf(stops[0], 'departure'),
    ...areaOf(stops.at(-1)!, 'destination'),
    plate_number: courierOf(person_id).application?.plate_number ?? '',
    phone: byId(region.people, person_id).phone,
    examine_reason: reason,
    route_bu_way_list: stops.map(({ name, city, district, address, lat, lng }) => ({
      province_name: PROVINCE,
      city_name: city,
      region_name: district,
      address_info: name,
      road_info: address,
      lat,
      lng,
    })),
  }
}
