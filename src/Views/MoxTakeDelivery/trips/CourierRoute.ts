import type { DeliveryRoute } from '@/components/cards/DeliveryRouteCard'
import type { Id } from '@/utils/values'

export interface RoutePoint {
  province_name?: string
  city_name?: string
  region_name?: string
  address_info?: string
  road_info?: string
  lat?: Id
  lng?: Id
}

type Area = `${'departure' | 'destination'}_${'province' | 'city' | 'region'}`

/** A courier's trip, as its page and its owner's list get it. */
export interface CourierRoute extends DeliveryRoute, Partial<Record<Area, string>> {
  /** The courier's. */
  user_id?: Id
  plate_number?: string
  phone?: Id
  /** A `Shelf`. */
  status?: Id
  /** A `Review`. */
  examine_status?: Id
  examine_reason?: string
  /** In the order of travel, both ends included. */
  route_bu_way_list?: RoutePoint[]
}
