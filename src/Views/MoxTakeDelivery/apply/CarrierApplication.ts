import { NO_PICTURES } from '@/components/upload/VehiclePictures'
import type { Id } from '@/utils/values'
import { CarType } from '../codes'

/** All that is handed in, in the server's order. */
export const EMPTY = {
  car_type: CarType.motor as Id,
  classify_id: '' as Id,
  car_color: '',
  plate_number: '',
  ...NO_PICTURES,
  urgent_user_name: '',
  urgent_phone: '',
}

/** As the server tells it. */
export type CarrierApplication = typeof EMPTY & {
  car_classify_name: string
  is_apply: Id
}
