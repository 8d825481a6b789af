import type { LatLng } from '../../../platform/location/types'
import { placeAt, project, scaleOf } from '../../../platform/MapView/camera'

const ROUNDS = 60

/**
 * Moves markers apart that would cover one another at this level of the map. The nearer one looks, the closer each stands
 * to its true place. The size of a marker is in points.
 */
export function spread<Marker extends LatLng>(markers: Marker[], zoom: number, width: number, height: number) {
  const scale = scaleOf(zoom)
  const spots = markers.map((marker) => {
    const { x, y } = project(marker)
    return { x: x * scale, y: y * scale }
  })
  /** Whether they had to part, which may have brought them upon others. */
  function part(a: (typeof spots)[0], b: (typeof spots)[0]) {
    const [lacksX, lacksY] = [width - Math.abs(b.x - a.x), height - Math.abs(b.y - a.y)]
    if (lacksX <= 0.5 || lacksY <= 0.5) return false
    const [axis, lack] = 2 * lacksX < lacksY ? (['x', lacksX] as const) : (['y', lacksY] as const)
    const push = b[axis] < a[axis] ? -lack / 2 : lack / 2
    a[axis] -= push
    b[axis] += push
    return true
  }
  for (let round = 0, isMoving = true; isMoving && round < ROUNDS; round++) {
    isMoving = false
    spots.forEach((a, i) => {
      for (const b of spots.slice(i + 1)) if (part(a, b)) isMoving = true
    })
  }
  return markers.map((marker, i) => ({
    ...marker,
    ...placeAt({ x: spots[i].x / scale, y: spots[i].y / scale, zoom }),
  }))
}
