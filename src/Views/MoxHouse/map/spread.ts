import type { LatLng } from '@/platform/location/types'
import { placeAt, project, scaleOf, type Point } from '@/platform/MapView/camera'

/** Enough for some forty markers. Of more, a few go on covering others until one looks nearer. */
const ROUNDS = 60

/**
 * Moves markers apart that would cover one another at this level of the map. The nearer one looks, the closer each stands
 * to its true place. A marker's size is in points.
 */
export function spread<Marker extends LatLng>(markers: Marker[], zoom: number, width: number, height: number) {
  const scale = scaleOf(zoom)
  const spots = markers.map((marker) => {
    const { x, y } = project(marker)
    return { x: x * scale, y: y * scale }
  })

  /** Whether they had to part, which may have brought them upon others. */
  function part(a: Point, b: Point) {
    const lacksX = width - Math.abs(b.x - a.x)
    const lacksY = height - Math.abs(b.y - a.y)
    if (lacksX < 1 || lacksY < 1) return false
    const axis = 2 * lacksX < lacksY ? 'x' : 'y' // a phone has more room above than aside
    const push = ((axis === 'x' ? lacksX : lacksY) / 2) * (b[axis] < a[axis] ? -1 : 1)
    a[axis] -= push
    b[axis] += push
    return true
  }
  for (let round = 0, isMoving = true; isMoving && round < ROUNDS; round++) {
    isMoving = false
    for (let i = 0; i < spots.length; i++)
      for (let j = i + 1; j < spots.length; j++) if (part(spots[i], spots[j])) isMoving = true
  }

  return markers.map((marker, i) => {
    const { x, y } = spots[i]
    return { ...marker, ...placeAt({ x: x / scale, y: y / scale, zoom }) }
  })
}
