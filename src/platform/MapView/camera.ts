import type { LatLng } from '../location/types'

export interface Point {
  x: number
  y: number
}

/** The map's middle on a square world that is 1 wide. */
export interface Camera extends Point {
  zoom: number
}

const { PI, asinh, atan, log2, max, min, sinh, tan } = Math

/** The world's width in points of the screen. */
export const scaleOf = (zoom: number) => 256 * 2 ** zoom

export const project = ({ latitude, longitude }: LatLng): Point => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - asinh(tan((latitude * PI) / 180)) / (2 * PI),
})

/** What lies so many points from the map's middle. */
export const placeAt = ({ x, y, zoom }: Camera, offset: Point = { x: 0, y: 0 }): LatLng => ({
  latitude: (atan(sinh((0.5 - y - offset.y / scaleOf(zoom)) * 2 * PI)) * 180) / PI,
  longitude: (x + offset.x / scaleOf(zoom) - 0.5) * 360,
})

export function offsetOf({ x, y, zoom }: Camera, place: LatLng): Point {
  const point = project(place)
  return { x: (point.x - x) * scaleOf(zoom), y: (point.y - y) * scaleOf(zoom) }
}

/** Zooms by some levels, and brings what lay under `from` to `to`. */
export function moved(camera: Camera, from: Point, to: Point, levels = 0): Camera {
  const zoom = min(19, max(9, camera.zoom + levels))
  const along = (axis: keyof Point) => camera[axis] + from[axis] / scaleOf(camera.zoom) - to[axis] / scaleOf(zoom)
  return { x: along('x'), y: along('y'), zoom }
}

/** What a marker needs around its point, on which it stands. */
const ROOM = { aside: 72, above: 90, below: 24 }

/** Shows all of the places, and of one the streets around it. */
export function cameraOver(places: LatLng[], { width, height }: { width: number; height: number }): Camera {
  const points = places.map(project)
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)]
  const [left, right, top, bottom] = [min(...xs), max(...xs), min(...ys), max(...ys)]
  const scale = min((width - 2 * ROOM.aside) / (right - left), (height - ROOM.above - ROOM.below) / (bottom - top))
  const zoom = min(16, max(9, log2(max(1, scale) / 256)))
  return { x: (left + right) / 2, y: (top + bottom) / 2 + (ROOM.below - ROOM.above) / 2 / scaleOf(zoom), zoom }
}
