/*
 * Checks `onMap` with two places in China, which are shifted, and one abroad, which must come back
 * unchanged.
 */
import { onMap } from './onMap'

test.each([
  ['Shanghai', 31.1774276, 121.5272106, 31.175304, 121.5315419],
  ['Shenzhen', 22.543847, 113.912316, 22.5407961, 113.9171765],
  ['abroad', 48.2, 16.37, 48.2, 16.37],
])('%s on the map', (_, latitude, longitude, mapLatitude, mapLongitude) => {
  const { latitude: north, longitude: east } = onMap({ latitude, longitude })
  // Six digits allow an error below 0.0000005 degrees, some five centimetres.
  expect(north).toBeCloseTo(mapLatitude, 6)
  expect(east).toBeCloseTo(mapLongitude, 6)
})
