import { cameraOver, offsetOf } from './camera'

const near = { latitude: 30.24, longitude: 112.85 }
const box = { width: 390, height: 560 }

test.each([
  ['side by side', { latitude: 30.24, longitude: 112.96 }],
  ['one above the other', { latitude: 30.16, longitude: 112.851 }],
])('places %s are both in view, with their markers', (_, far) => {
  const camera = cameraOver([near, far], box)
  for (const { x, y } of [near, far].map((place) => offsetOf(camera, place))) {
    expect(Math.abs(x)).toBeLessThan(box.width / 2 - 52)
    expect(y).toBeGreaterThan(73 - box.height / 2)
    expect(y).toBeLessThan(box.height / 2)
  }
})

test('one place alone, or a box without room, still has a level', () => {
  expect(cameraOver([near], box).zoom).toBe(16)
  expect(cameraOver([near, near], { width: 100, height: 40 }).zoom).toBeGreaterThan(0)
})
