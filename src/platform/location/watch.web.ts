import type { Watch } from './types'

export const watch: Watch = (report) => {
  const id = navigator.geolocation.watchPosition(
    ({ coords }) => report(coords),
    ({ code, PERMISSION_DENIED }) => report({ errorCode: code === PERMISSION_DENIED ? 12 : 4 }),
    { enableHighAccuracy: true },
  )
  return () => navigator.geolocation.clearWatch(id)
}
