/*
 * Checks on screen distances that spread separates crowded markers and leaves those alone that
 * have room.
 */
import { offsetOf, project } from '@/platform/MapView/camera'
import { spread } from './spread'

const TOWN = { latitude: 30.24, longitude: 112.85 }
/** Twelve estates, two of them at the very same place. */
const estates = Array.from({ length: 12 }, (_, i) => ({
  latitude: TOWN.latitude + 0.004 * (i % 3),
  longitude: TOWN.longitude + 0.003 * Math.floor((i % 11) / 3),
}))
const pointsAt = (zoom: number, places: typeof estates) =>
  places.map((place) => offsetOf({ ...project(TOWN), zoom }, place))

// The limits are 98 and 58, not 100 and 60, because spread ignores an overlap of less than 1.
test('no marker covers another, and from nearby each stands at its true place', () => {
  const points = pointsAt(13, spread(estates, 13, 100, 60))
  for (const [i, a] of points.entries())
    for (const b of points.slice(i + 1)) expect(Math.abs(a.x - b.x) > 98 || Math.abs(a.y - b.y) > 58).toBe(true)

  // The twelfth estate lies exactly on the third, so no zoom could part them; the other eleven
  // stand apart.
  const apart = estates.slice(0, 11)
  expect(pointsAt(18, spread(apart, 18, 100, 60))).toEqual(
    pointsAt(18, apart).map(({ x, y }) => ({ x: expect.closeTo(x, 3), y: expect.closeTo(y, 3) })),
  )
})
