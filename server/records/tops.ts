// Places at the top of a list, sold by the day.
import { Refusal } from '../answers'
import { now } from '../clock'
import { byId, dayText, timeOf } from '../region'

/** Days are counted, so that they can be reckoned with. */
const DAY = 86_400_000
const dayOf = (date: string) => Date.parse(date) / DAY
export const dateOf = (day: number) => new Date(day * DAY).toISOString().slice(0, 10)
const dayAt = (time: number) => dayOf(dayText(time))
const today = () => dayAt(now())

export interface Position {
  id: number
  position: number
  /** In yuan, for a day. */
  price: number
}

/** The first and the last day are told as the region's records tell times. */
type Sample<Row, Place> = [row: Row, at: Place, from: string, to: string]

/** The places of one kind of lists, and what was put there; at first the `samples`. */
export function tops<Row, Place extends Position>(positions: Place[], samples: () => Sample<Row, Place>[]) {
  interface Placement {
    row: Row
    at: Place
    /** Its first and its last day. */
    from: number
    to: number
  }
  let kept: Placement[] | undefined
  /** The last one bought first. */
  const placements = () =>
    (kept ??= samples().map(([row, at, from, to]) => ({ row, at, from: dayAt(timeOf(from)), to: dayAt(timeOf(to)) })))

  const isTaken = (at: Place, day: number) =>
    placements().some((placement) => placement.at === at && placement.from <= day && day <= placement.to)

  function freeFrom(at: Place) {
    let day = today()
    while (isTaken(at, day)) day++
    return day
  }

  function placedToday() {
    const day = today()
    return placements()
      .filter(({ from, to }) => from <= day && day <= to)
      .sort((a, b) => a.at.position - b.at.position)
      .map(({ row }) => row)
  }

  return {
    placements,
    place: (placement: Placement) => void placements().unshift(placement),
    positionOf: (id: string) => byId(positions, id),
    offered: (isMeant: (at: Place) => boolean = () => true) =>
      positions
        .filter(isMeant)
        .map((at) => ({ id: at.id, position: at.position, price: at.price, start_time: dateOf(freeFrom(at)) })),

    /** The days from one date to another, if all are to come and free there. */
    freeDays(at: Place, start: string, end: string) {
      const from = dayOf(start)
      const to = dayOf(end)
      if (!(from >= today())) throw new Refusal(2000, '开始时间不能早于今天')
      if (!(to >= from)) throw new Refusal(2000, '结束时间不能早于开始时间')
      if (to - from > 365) throw new Refusal(2000, '一次最多可置顶一年')
      for (let day = from; day <= to; day++)
        if (isTaken(at, day)) throw new Refusal(2000, `第${at.position}位置${dateOf(day)}已被预订，请换个时间或位置`)
      return { from, to, count: to - from + 1 }
    },

    isOnTop: (row: Row) => placedToday().includes(row),
    /** Those that are placed there today come first. */
    first: (rows: Row[]) => [...new Set([...placedToday().filter((row) => rows.includes(row)), ...rows])],
  }
}
