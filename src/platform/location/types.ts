/** In degrees, as the map service counts them. */
export interface LatLng {
  latitude: number
  longitude: number
}

export const LocationError = { notFound: 4, forbidden: 12 }

/** A position, or why there is none. The satellites' degrees aren't the map's, unless `isOnMap`. */
export type LocationReport = (LatLng & { isOnMap?: true }) | { errorCode: number }

/** The system's switch for all locating, on Android. Neither call rejects. */
export interface LocationServices {
  areOn(): Promise<boolean>
  /** Leads to the system's switch, and tells whether they are on once the user is back. */
  switchOn(): Promise<boolean>
}

/** The phone's own way of locating: calls `report`, once or more often, until the returned function is called. */
export type Watch = (report: (report: LocationReport) => void) => () => void
