import { FormRow } from '@/components/forms/FormRow'
import { int, type Id } from '@/utils/values'
import { CAR_TYPES } from '../codes'

/** A courier's, as their application tells it. */
export interface Vehicle {
  car_type: Id
  car_classify_name: string
  car_color: string
  plate_number: string
}

/** To be read. The plate isn't among them: some screens show only that of a motor vehicle. */
export const VehicleRows = ({ vehicle }: { vehicle: Partial<Vehicle> }) => (
  <>
    <FormRow title="配送工具：">{CAR_TYPES.get(int(vehicle.car_type))}</FormRow>
    <FormRow title="车型：">{vehicle.car_classify_name}</FormRow>
    <FormRow title="颜色：">{vehicle.car_color}</FormRow>
  </>
)
