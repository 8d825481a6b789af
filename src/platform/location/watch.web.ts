/*
 * Reports the position that the local server's steering names, or else follows the browser's own
 * geolocation until it is stopped.
 */
import { steering } from '../localServer.web'
import { LocationError, type LocationServices, type Watch } from './types'

export const watch: Watch = (report) => {
  let id: number | undefined
  let ended = false
  void steering().then(({ position }) => {
    // The caller may stop while the steering is still being fetched; a browser watch begun after
    // that would never be cleared.
    if (ended) return
    if (position) return report({ ...position, isOnMap: true })
    id = navigator.geolocation.watchPosition(
      ({ coords }) => report(coords),
      ({ code, PERMISSION_DENIED }) =>
        report({ errorCode: code === PERMISSION_DENIED ? LocationError.forbidden : LocationError.notFound }),
      { enableHighAccuracy: true },
    )
  })
  return () => {
    ended = true
    if (id !== undefined) navigator.geolocation.clearWatch(id)
  }
}

// A page can neither see nor switch them.
export const locationServices: LocationServices = { areOn: async () => true, switchOn: async () => true }
