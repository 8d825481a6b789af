// Who carries for others, and how far everybody else is on the way there.
import { note } from '../notes'
import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'

/** What the app's form sends, and gets back to be shown and edited. Its pictures are addresses. */
export interface Application {
  /** 1 = with a motor, 2 = without. */
  car_type: number
  classify_id: string
  car_classify_name: string
  car_color: string
  plate_number: string
  positive_driver_license: string
  reverse_driver_license: string
  positive_travel_license: string
  reverse_travel_license: string
  pic1: string
  pic2: string
  pic3: string
  pic4: string
  pic5: string
  pic6: string
  urgent_user_name: string
  urgent_phone: string
}

/** A newcomer; who has read the rules; who has applied; who has passed the exam; who carries. */
export type CourierStatus = 1 | 2 | 3 | 4 | 5

interface Courier {
  status: CourierStatus
  application?: Application
  /** From 0 to 5, by those for whom they have carried. */
  score: number
}

type Driven = Pick<Fact<'errands'>, 'person_id' | 'vehicle' | 'motor' | 'color' | 'plate'>

/** As they must have sent it. */
export function applicationOf({ person_id, vehicle = '', motor, color = '', plate = '' }: Driven): Application {
  const licence = (side: string) => (motor ? photo(side, person_id) : '')
  const picture = (side: string) => photo(`${vehicle}${side}`, person_id)
  const neighbour = region.people.find(
    ({ id, place_id }) => id !== person_id && place_id === byId(region.people, person_id).place_id,
  )
  return {
    car_type: motor ? 1 : 2,
    classify_id: '',
    car_classify_name: vehicle,
    car_color: color,
    plate_number: plate,
    positive_driver_license: licence('驾驶证正面'),
    reverse_driver_license: licence('驾驶证反面'),
    positive_travel_license: licence('行驶证正面'),
    reverse_travel_license: licence('行驶证反面'),
    pic1: picture('正面'),
    pic2: picture('背面'),
    pic3: picture('左侧'),
    pic4: '',
    pic5: '',
    pic6: '',
    urgent_user_name: neighbour?.name ?? '',
    urgent_phone: neighbour?.phone ?? '',
  }
}

const couriers = new Map<number, Courier>(
  region.errands
    .filter(({ kind }) => kind === 'courier')
    .map((fact) => [fact.person_id, { status: 5, application: applicationOf(fact), score: fact.score! }]),
)
note('errands', 'courier', 'has taken 25 errands and handed in 25 health reports: one was refused, the last one waits')
note('errands', 'carOwner', 'can take errands too')

/** Everybody has a status: who has done nothing yet has the first. */
export function courierOf(person_id: number) {
  if (!couriers.has(person_id)) couriers.set(person_id, { status: 1, score: 0 })
  return couriers.get(person_id)!
}

export const isCourier = ({ id }: { id: number }) => courierOf(id).status === 5

/** Nobody falls back by doing a step again. */
export function reach(person_id: number, status: CourierStatus) {
  const courier = courierOf(person_id)
  courier.status = Math.max(courier.status, status) as CourierStatus
}
