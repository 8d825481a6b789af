import { HouseRouteKind } from '../../src/utils/numberings'
import { Refusal } from '../answers'
import { now } from '../clock'
import { byId, dayText, region, timeOf } from '../region'
import type { Home } from './homes'

/** Days are counted, so that they can be reckoned with. */
const DAY = 86_400_000
const dayOf = (date: string) => Date.parse(date) / DAY
export const dateOf = (day: number) => new Date(day * DAY).toISOString().slice(0, 10)
const dayAt = (time: number) => dayOf(dayText(time))
const today = () => dayAt(now())

/** A place at the top of all lists of a kind. */
interface Position {
  id: number
  kind: number
  position: number
  /** In yuan, for a day. */
  price: number
}

const positions = [
  { kind: HouseRouteKind.secondHandHome, prices: [20, 12, 8] },
  { kind: HouseRouteKind.rental, prices: [10, 6, 4] },
  { kind: HouseRouteKind.commercial, prices: [30, 18, 0] },
  { kind: HouseRouteKind.transfer, prices: [8.8, 5] },
].flatMap(({ kind, prices }) =>
  prices.map((price, i): Position => ({ id: 10 * kind + i + 1, kind, position: i + 1, price })),
)

export const positionOf = (id: string) => byId(positions, id)

interface Placement {
  home: Home
  at: Position
  /** Its first and its last day. */
  from: number
  to: number
}

const sample = (home_id: number, position_id: number, from: string, to: string): Placement => ({
  home: byId(region.homes, home_id),
  at: byId(positions, position_id),
  from: dayAt(timeOf(from)),
  to: dayAt(timeOf(to)),
})

let kept: Placement[] | undefined

/** The last one bought first. */
export const placements = () =>
  (kept ??= [sample(3001, 12, '-2d', '+3d'), sample(3015, 11, '-12d', '-6d'), sample(3004, 11, '-20d', '-14d')])

export const place = (placement: Placement) => void placements().unshift(placement)

const isTaken = (at: Position, day: number) =>
  placements().some((placement) => placement.at === at && placement.from <= day && day <= placement.to)

function freeFrom(at: Position) {
  let day = today()
  while (isTaken(at, day)) day++
  return day
}

export const positionsFor = (kind?: number) =>
  positions
    .filter((position) => position.kind === kind)
    .map((at) => ({ id: at.id, position: at.position, price: at.price, start_time: dateOf(freeFrom(at)) }))

/** The days from one date to another, if all are to come and free there. */
export function freeDays(at: Position, start: string, end: string) {
  const from = dayOf(start)
  const to = dayOf(end)
  if (!(from >= today())) throw new Refusal(2000, '开始时间不能早于今天')
  if (!(to >= from)) throw new Refusal(2000, '结束时间不能早于开始时间')
  if (to - from > 365) throw new Refusal(2000, '一次最多可置顶一年')
  for (let day = from; day <= to; day++)
    if (isTaken(at, day)) throw new Refusal(2000, `第${at.position}位置${dateOf(day)}已被预订，请换个时间或位置`)
  return { from, to, count: to - from + 1 }
}

/** Those that are placed there today come first. */
export function topsFirst(homes: Home[]) {
  const day = today()
  const tops = placements()
    .filter(({ from, to, home }) => from <= day && day <= to && homes.includes(home))
    .sort((a, b) => a.at.position - b.at.position)
  return [...new Set([...tops.map(({ home }) => home), ...homes])]
}
