import { now } from '../clock'
import { byId, region, timeOf, timeText, type Fact } from '../region'

const KINDS: Record<string, number> = { seats: 1, ride: 2, lorry: 3, load: 4 }

const nameOf = ({ place_id, stop_id }: { place_id?: number; stop_id?: number }) =>
  (place_id ? byId(region.places, place_id) : byId(region.rides, stop_id!)).name

export const routeOf = ({ route = [] }: Pick<Fact<'rides'>, 'route'>) => route.map(nameOf)

/** A carpool post as a row of a list. */
export function rideRecord(ride: Fact<'rides'>) {
  const route = routeOf(ride)
  const car = region.rides.find(({ kind, person_id }) => kind === 'vehicle' && person_id === ride.person_id)
  return {
    id: ride.id,
    type: KINDS[ride.kind],
    start_time: timeText(timeOf(ride.starts_at!)).slice(0, 16),
    departure_address: route[0],
    destination_address: route.at(-1),
    people_num: ride.seats ?? ride.people,
    car_classify_name: car?.vehicle,
    max_load: car?.load,
    car_size: car?.size?.join('×'),
    goods_weight: ride.weight,
    goods_size: ride.size?.join('×'),
    goods_classify_name: ride.goods_class,
  }
}

/** Of those that can be seen, the next to leave first. */
export const comingRides = () =>
  region.rides
    .filter(({ starts_at, state }) => starts_at && !state && timeOf(starts_at) > now())
    .sort((a, b) => timeOf(a.starts_at!) - timeOf(b.starts_at!))
