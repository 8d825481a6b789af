/** In degrees, as the map service counts them. */
export interface LatLng {
  latitude: number
  longitude: number
}

export const LocationError = { notFound: 4, forbidden: 12 }

/** A position, or why there is none. The satellites' degrees aren't the map's, unless `isOnMap`. */
export type LocationReport = (LatLng & { isOnMap?: true }) | { errorCode: number }

/** The system's switch for all locating. Neither call rejects. */
export interface LocationServices {
  areOn(): Promise<boolean>
  /** Lets the system ask the user, and tells whether they are on now. */
  switchOn(): Promise<boolean>
}

/** The phone's own way of locating: calls `report` again and again until the returned function is called. */
export type Watch = (report: (report: LocationReport) => void) => () => void
