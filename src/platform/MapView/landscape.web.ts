import { scaleOf, type Camera } from './camera'

// The browser has no map service, so it draws a made-up town. All of it follows from the coordinates: a place always
// looks the same. Lengths are in blocks, which are some 130 metres wide.
const BLOCKS_AROUND_THE_WORLD = 2 ** 18
const RIVERS_APART = 56

const { ceil, floor, imul, max, sin } = Math

type Spot = [x: number, y: number]

/** Between 0 and 1, and the same for the same place. */
function chance(x: number, y: number, salt = 0) {
  const mixed = imul(x, 374761393) + imul(y, 668265263) + imul(salt, 1274126177)
  return (imul(mixed ^ (mixed >>> 13), 1540483477) >>> 0) / 2 ** 32
}

/** Takes the ruler out of the grid. */
const bend = ([x, y]: Spot): Spot => [
  x + 0.7 * sin(y / 4.3) + 1.6 * sin(y / 17) + 0.3 * sin(x * 1.3),
  y + 0.5 * sin(x / 3.7) + 1.9 * sin(x / 13) + 0.25 * sin(y * 1.7),
]

/** The multiples of `step` that cover a stretch, with room for the bends. */
function around(middle: number, reach: number, step: number) {
  const first = floor((middle - reach - 4) / step)
  return Array.from({ length: ceil((middle + reach + 4) / step) - first + 1 }, (_, i) => (first + i) * step)
}

export function drawLandscape(pen: CanvasRenderingContext2D, camera: Camera, width: number, height: number) {
  const block = scaleOf(camera.zoom) / BLOCKS_AROUND_THE_WORLD
  const middle = { x: camera.x * BLOCKS_AROUND_THE_WORLD, y: camera.y * BLOCKS_AROUND_THE_WORLD }
  const columns = (step: number) => around(middle.x, width / 2 / block, step)
  const rows = (step: number) => around(middle.y, height / 2 / block, step)
  /** From afar many blocks are drawn as one. */
  const grain = 2 ** max(0, ceil(Math.log2(14 / block)))

  function trace(spots: Spot[]) {
    pen.beginPath()
    for (const [x, y] of spots.map(bend))
      pen.lineTo(width / 2 + (x - middle.x) * block, height / 2 + (y - middle.y) * block)
  }
  function area(color: string, x: number, y: number, wide: number, high = wide) {
    trace([
      [x, y],
      [x + wide, y],
      [x + wide, y + high],
      [x, y + high],
    ])
    pen.fillStyle = color
    pen.fill()
  }
  function line(color: string, thickness: number, spots: Spot[]) {
    trace(spots)
    pen.strokeStyle = color
    pen.lineWidth = thickness
    pen.lineJoin = 'round'
    pen.stroke()
  }
  function roads(apart: number, thickness: number, color: string, edge: string) {
    const all = [
      ...columns(apart).map((x) => rows(grain / 4).map((y): Spot => [x, y])),
      ...rows(apart).map((y) => columns(grain / 4).map((x): Spot => [x, y])),
    ]
    for (const road of all) line(edge, thickness + 1.5, road)
    for (const road of all) line(color, thickness, road)
  }

  pen.fillStyle = '#F5F4EF'
  pen.fillRect(0, 0, width, height)
  const lot = 2 * grain
  for (const x of columns(lot))
    for (const y of rows(lot)) {
      const use = chance(x, y)
      if (use < 0.16) area('#CFEBC8', x, y, lot)
      else if (use < 0.28) area('#F7ECE4', x, y, lot)
      else if (use < 0.38) area('#E7EEF5', x, y, lot)
      if (use < 0.16 || block < 40) continue
      for (let house = 0; house < 20; house++) {
        const size = chance(x, y, house + 1)
        if (size > 0.25)
          area('#E4E2DC', x + 0.17 + (house % 4) * 0.43, y + 0.19 + floor(house / 4) * 0.35, 0.14 + size * 0.22, 0.19)
      }
    }
  roads(lot, max(1.5, block * 0.11), '#FFFFFF', '#E4E2DA')
  for (const y of rows(RIVERS_APART)) {
    const river = columns(grain / 4).map((x): Spot => [x, y + sin(x / 5) + 2 * sin(x / 23)])
    line('#CFEBC8', max(4, block * 1.5), river)
    line('#ADD8F5', max(3, block), river)
  }
  roads(8 * grain, max(2.5, block * 0.19), '#FFE7A8', '#F0CD80')
}
