import type { AddressInfo } from '@/store/slices/event'

/** The `infocode` of an answer that is one. */
export const MAP_SUCCESS = 10000

/** The map service writes an empty list for a text that it doesn't know. */
type MapText = string | []

export interface Regeocode {
  formatted_address?: MapText
  addressComponent?: { [Name in 'country' | 'province' | 'city' | 'district' | 'township']?: MapText } & {
    neighborhood?: { name?: MapText }
    streetNumber?: { street?: MapText }
  }
}

/** Provinces that are one city. */
const MUNICIPALITIES = ['北京市', '上海市', '天津市', '重庆市']

const text = (value?: MapText) => (typeof value === 'string' ? value : '')

export function addressOf({ addressComponent: parts = {}, formatted_address }: Regeocode): AddressInfo {
  return {
    country: text(parts.country),
    district: text(parts.district),
    city: text(MUNICIPALITIES.includes(text(parts.province)) ? parts.province : parts.city),
    street: text(parts.neighborhood?.name) || text(parts.township),
    streetNumber: text(parts.streetNumber?.street),
    address: text(formatted_address),
  }
}
