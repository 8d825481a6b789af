// Who drives for the carpool: with which vehicle, and what the platform has said to that.
import { Review, VehicleType } from '@/utils/numberings'
import { photo } from '../pictures/photo'
import { reviewOf } from '../records/shelf'
import { series } from '../records/vehicles'
import { region, type Fact } from '../region'

/** What the app's form sends, and gets back to be edited. Its pictures are addresses. */
export type Vehicle = { car_type: number } & Record<
  | 'classify_id'
  | 'car_classify_name'
  | 'car_color'
  | 'plate_number'
  | 'positive_driver_license'
  | 'reverse_driver_license'
  | 'positive_travel_license'
  | 'reverse_travel_license'
  | 'car_long'
  | 'car_width'
  | 'car_height'
  | 'max_load'
  | 'pic1'
  | 'pic2'
  | 'pic3'
  | 'pic4'
  | 'pic5'
  | 'pic6',
  string
>

export interface Driver {
  vehicle: Vehicle
  /** A `Review`. */
  review: number
  refuse_reason?: string
}

const vehicles = region.rides.filter(({ kind }) => kind === 'vehicle')

export const lorryTypes = [...new Set(vehicles.filter(({ load }) => load).map(({ vehicle }) => vehicle!))].map(
  (classify_name, i) => ({ id: 61 + i, classify_name, pic: photo(classify_name, 61 + i) }),
)

function vehicleOf({ person_id = 0, vehicle = '', color = '', plate = '', size = [], load }: Fact<'rides'>): Vehicle {
  const [car_long = '', car_width = '', car_height = ''] = size.map(String)
  const model = [...lorryTypes, ...series].find(({ classify_name }) => classify_name === vehicle)!
  return {
    car_type: load ? VehicleType.lorry : VehicleType.car,
    classify_id: String(model.id),
    car_classify_name: vehicle,
    car_color: color,
    plate_number: plate,
    positive_driver_license: photo('驾驶证正面', person_id),
    reverse_driver_license: photo('驾驶证反面', person_id),
    positive_travel_license: photo('行驶证正面', person_id),
    reverse_travel_license: photo('行驶证反面', person_id),
    car_long,
    car_width,
    car_height,
    max_load: String(load ?? ''),
    pic1: photo(`${vehicle}正面`, person_id),
    pic2: photo(`${vehicle}背面`, person_id),
    pic3: '',
    pic4: '',
    pic5: '',
    pic6: '',
  }
}

/** By person; who isn't here has never applied. A new application is a new `vehicle`: posts keep the one they had. */
export const drivers = new Map<number, Driver>(
  vehicles.map((fact) => [
    fact.person_id!,
    { vehicle: vehicleOf(fact), review: reviewOf(fact), refuse_reason: fact.reason },
  ]),
)

export const isDriver = ({ id }: { id: number }) => drivers.get(id)?.review === Review.approved

/** "4.2×2.1×2.2" */
export const sizeOf = ({ car_long, car_width, car_height }: Vehicle) =>
  [car_long, car_width, car_height].filter(Boolean).join('×')
