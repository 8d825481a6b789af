/*
 * Turns a flat's name into ready SVG markup, two rows of rooms one above the other, or gives
 * undefined for other names, so that the photo route falls back to a drawing.
 */
import type { Picture } from './draw'

const [WIDTH, HEIGHT, EDGE] = [600, 450, 45]
const DEPTH = (HEIGHT - 2 * EDGE) / 2
const [WALL, FLOOR, TILES] = ['#5B6B7B', '#FFF4E3', '#E3F1F7']

const bedrooms = (count: number) => Array<string>(count).fill('次卧')

/** The plan of a flat that is named by its rooms ("三室两厅"), with the sun from below. */
export function floorPlan(name: string): Picture | undefined {
  const [, count, halls] = /^(.)室(.)厅/.exec(name) ?? []
  // Without a match, count is undefined, which indexOf seeks as the text "undefined" and misses:
  // rooms is 0, as for an unlisted numeral.
  const rooms = '一两三四五'.indexOf(count) + 1
  if (!rooms) return
  const dining = halls === '一' ? [] : ['餐厅']
  // 三室 has two 次卧, one for each row; the single one of 两室 goes to the sunny row.
  const shady = ['厨房', '卫生间', ...dining, ...bedrooms(Math.floor((rooms - 1) / 2))]
  const sunny = ['客厅', '主卧', ...bedrooms(Math.ceil((rooms - 1) / 2))]
  return {
    size: [WIDTH, HEIGHT],
    svg: `<rect width="${WIDTH}" height="${HEIGHT}" fill="#FFFFFF"/>${row(shady, EDGE)}${row(sunny, EDGE + DEPTH)}`,
  }
}

function row(rooms: string[], top: number) {
  // Four rooms share the inner 510 at 127.5 each.
  const width = (WIDTH - 2 * EDGE) / rooms.length
  return rooms
    .map((room, i) => {
      const left = EDGE + i * width
      const ground = ['厨房', '卫生间'].includes(room) ? TILES : FLOOR
      return `<rect x="${left}" y="${top}" width="${width}" height="${DEPTH}" fill="${ground}" stroke="${WALL}" stroke-width="7"/>
        <text x="${left + width / 2}" y="${top + DEPTH / 2 + 9}" font-size="24" text-anchor="middle" fill="${WALL}">${room}</text>`
    })
    .join('')
}
