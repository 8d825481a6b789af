import type { LatLng } from './types'

// Chinese maps are shifted against the satellites' degrees by up to some 700 metres. These are the usual formulas.
const RADIUS = 6378245
const ECCENTRICITY = 0.006693421622965943
const { PI, abs, cos, sin, sqrt } = Math

const wave = (x: number, ...parts: [height: number, length: number][]) =>
  parts.reduce((sum, [height, length]) => sum + (height * sin((x * PI) / length) * 2) / 3, 0)

/** The position on the map service's maps. */
export function onMap({ latitude, longitude }: LatLng): LatLng {
  const isAbroad = longitude < 72.004 || longitude > 137.8347 || latitude < 0.8293 || latitude > 55.8271
  if (isAbroad) return { latitude, longitude }
  const x = longitude - 105
  const y = latitude - 35
  const both = 0.1 * x * y + wave(x, [20, 1 / 6], [20, 1 / 2])
  const north =
    -100 + 2 * x + 3 * y + 0.2 * y * y + 0.2 * sqrt(abs(x)) + both + wave(y, [20, 1], [40, 3], [160, 12], [320, 30])
  const east =
    300 + x + 2 * y + 0.1 * x * x + 0.1 * sqrt(abs(x)) + both + wave(x, [20, 1], [40, 3], [150, 12], [300, 30])
  const angle = (latitude * PI) / 180
  const bend = 1 - ECCENTRICITY * sin(angle) ** 2
  return {
    latitude: latitude + (north * 180 * bend * sqrt(bend)) / (RADIUS * (1 - ECCENTRICITY) * PI),
    longitude: longitude + (east * 180 * sqrt(bend)) / (RADIUS * cos(angle) * PI),
  }
}
