/** In degrees, as the map service counts them. */
export interface LatLng {
  latitude: number
  longitude: number
}

/** A position, or why there is none: 12, the user forbids it; 4, it can't be found. */
export type LocationReport = LatLng | { errorCode: number }

/** The phone's own way of locating: calls `report` again and again until the returned function is called. */
export type Watch = (report: (report: LocationReport) => void) => () => void
