import { settings } from '@/config/settings'
import { keepAsker } from '@/router/screens'
import { AppStore } from '@/store/AppStore'
import { MOST_MS, RequestError } from './send'
import { formBody } from './form'

export interface MapPlace {
  id: string
  name: string
  /** An empty list where it has none. */
  address: string | []
  /** "longitude,latitude" */
  location: string
  /** Province, city and district. */
  pname: string
  cityname: string
  adname: string
  /** The six digits of province and district. The city's are the district's, ending in 00. */
  pcode: string
  adcode: string
  /** Metres from the point around which was searched. */
  distance: string | []
}

export interface MapPlaces {
  status?: string
  infocode?: string
  /** Of all pages. */
  count?: string
  pois?: MapPlace[]
}

type Degrees = number | string
type Search = { page: number; offset: number; keywords?: string; city?: string }
type Point = { lng: Degrees; lat: Degrees }
type Way = { origin: Point; destination: Point }

const key = AppStore.getState().EventReducer.webKey
const joined = ({ lng, lat }: Point) => `${lng},${lat}`

/** Plain: without the app's headers, and no code of the answer is heeded. */
async function get<Body>(path: string, query: object) {
  const url = settings.services.map + path
  const own = new AbortController()
  const tooLate = setTimeout(() => own.abort(), MOST_MS)
  let status = 0
  try {
    const response = await fetch(`${url}?${formBody(query)}`, { signal: own.signal })
    if (response.ok) return { status: response.status, data: (await response.json()) as Body }
    status = response.status
  } catch {
    // Nothing came, or nothing that can be read.
  } finally {
    clearTimeout(tooLate)
  }
  throw new RequestError(status, url)
}

const ask = <Body>(path: string, query: object) => keepAsker(get<Body>(path, query))

/** The map provider's place search and route planning. `offset` is the size of a page. */
export const MapWebServiceApi = {
  searchMapByKeywords: ({ page, offset, keywords = '', city = '' }: Search) =>
    ask<MapPlaces>('/v3/place/text', { key, page, offset, keywords, city, citylimit: false, extensions: 'all' }),

  searchAroundByLocation: ({ page, offset, keywords = '', city = '', ...point }: Search & Point) =>
    ask<MapPlaces>('/v3/place/around', {
      key,
      location: joined(point),
      keywords,
      page,
      offset,
      city,
      extensions: 'all',
    }),

  walkPlanning: ({ origin, destination }: Way) =>
    ask('/v3/direction/walking', { origin: joined(origin), destination: joined(destination), key }),

  /** `cityd` is the destination's city. Night buses count. */
  transitPlanning: ({ origin, destination, city = '', cityd = '' }: Way & { city?: string; cityd?: string }) =>
    ask('/v3/direction/transit/integrated', {
      origin: joined(origin),
      destination: joined(destination),
      city,
      cityd,
      strategy: 0,
      nightflag: 1,
      key,
    }),
}
