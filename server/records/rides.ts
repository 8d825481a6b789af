// The posts of the carpool: one store for its home, the home feed, the search, the chats and their authors' lists.
import { CarpoolKind } from '@/utils/numberings'
import { drivers, sizeOf, type Vehicle } from '../state/drivers'
import { byId, region, timeOf, timeText, type Fact } from '../region'
import type { User } from '../region/users'
import { isThere, isToCome, nearestFirst, newestFirst, type Departure } from './lists'
import { CITY, type Point } from './places'
import { userLog } from './userLog'

export interface Stop extends Partial<Point> {
  name: string
  address: string
}

export interface Ride extends Departure {
  id: number
  person_id: number
  kind: keyof typeof CarpoolKind
  /** In the order of travel. */
  route: Stop[]
  /** Free seats, or passengers. */
  people?: number
  vehicle?: Vehicle
  max_load?: string
  goods?: { name: string; class: string; size: string; weight: number }
  phone: string
  remarks: string
  /** `unpaid`, `review`, `refused` (with a `reason`), `off` or `cancelled`, else listed. */
  state?: string
  reason?: string
}

const KINDS = Object.keys(CarpoolKind) as Ride['kind'][]

export const typeOfRide = ({ kind }: Ride) => CarpoolKind[kind]
export const kindOfType = (type?: string) => KINDS.find((kind) => CarpoolKind[kind] === Number(type))
export const hasVehicle = ({ kind }: Pick<Ride, 'kind'>) => kind === 'seats' || kind === 'lorry'

interface Place extends Partial<Stop> {
  /** Without one it is the town's. */
  city?: string
  district?: string
  street?: string
}

const addressOf = ({ city = CITY, district = '', street = '', address = '' }: Place) =>
  city + district + street + address

export const stopAt = ({ name, lng, lat, ...place }: Place): Stop => ({
  name: name!,
  address: addressOf(place),
  lng,
  lat,
})

function rideOf(fact: Fact<'rides'>): Ride {
  const { id, route = [], starts_at, seats, people, goods, goods_class, size = [], weight, text, at, state } = fact
  const kind = fact.kind as Ride['kind']
  const vehicle = hasVehicle({ kind }) ? drivers.get(fact.person_id!)?.vehicle : undefined
  return {
    id,
    kind,
    vehicle,
    state,
    reason: fact.reason,
    person_id: fact.person_id!,
    leaves: timeText(timeOf(starts_at!)).slice(0, 16),
    route: route.map(({ place_id, stop_id }) =>
      stopAt(place_id ? byId(region.places, place_id) : byId(region.rides, stop_id!)),
    ),
    people: seats ?? people,
    max_load: vehicle?.max_load,
    goods: goods ? { name: goods, class: goods_class!, size: size.join('×'), weight: weight! } : undefined,
    phone: byId(region.people, fact.person_id!).phone,
    remarks: text!,
    at: at!,
  }
}

let all: Ride[] | undefined

/** Made when first asked for: they need the region's time, which a test may still want to set. */
export const rides = () => (all ??= region.rides.filter(({ route }) => route).map(rideOf))

/** Of those that can be seen and haven't left, the latest post first. */
export const comingRides = () => newestFirst(rides().filter((ride) => !ride.state && isToCome(ride)))

/** One's own, in every state. */
export const ridesOf = (user: User) =>
  newestFirst(rides().filter((ride) => isThere(ride) && ride.person_id === user.id))

/** Under which its fee is paid, once. */
export const feeKey = ({ id }: Ride) => `ride ${id}`

/** Whom somebody has called or written to about a ride. */
export const contacted = userLog<Ride>()

interface Asked {
  type?: string
  /** A day. */
  start_time?: string
  /** Of a vehicle's model. */
  classify_id?: string
  lng?: string
  lat?: string
}

/** What is left empty narrows nothing. With a position the nearest leave first, from where that is known. */
export function ridesFor({ type, start_time, classify_id, lng, lat }: Asked) {
  const fitting = comingRides().filter(
    (ride) =>
      (!type || typeOfRide(ride) === Number(type)) &&
      (!start_time || ride.leaves.startsWith(start_time)) &&
      (!classify_id || ride.vehicle?.classify_id === classify_id),
  )
  return nearestFirst(fitting, ({ route: [from] }) => ({ lng: from.lng ?? 0, lat: from.lat ?? 0 }), lng, lat)
}

/** As a row of a list, or a chat's card. */
export function rideRecord(ride: Ride) {
  const { id, leaves, route, people, vehicle, max_load, goods } = ride
  return {
    id,
    type: typeOfRide(ride),
    is_ad: 2,
    start_time: leaves,
    departure_address: route[0].name,
    destination_address: route.at(-1)!.name,
    people_num: people,
    car_classify_name: vehicle?.car_classify_name,
    max_load,
    car_size: vehicle && sizeOf(vehicle),
    goods_weight: goods?.weight,
    goods_size: goods?.size,
    goods_classify_name: goods?.class,
  }
}

/** Its page. */
export const rideDetail = (ride: Ride) => ({
  ...rideRecord(ride),
  title: `${ride.route[0].name}到${ride.route.at(-1)!.name}`,
  plate_number: ride.vehicle?.plate_number,
  phone: ride.phone,
  remarks: ride.remarks,
  address_list: hasVehicle(ride)
    ? ride.route.map(({ name, address, lng = '', lat = '' }) => ({ detail: name, address_info: address, lng, lat }))
    : [],
})
