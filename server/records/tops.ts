// Places at the top of a list, sold by the day.
import { Refusal, TopLevel } from '../answers'
import { now } from '../clock'
import { centsOf, yuanText } from '../money'
import { charge } from '../state/payments'
import { byId, dayText, timeOf } from '../region'

/** Days are numbers here, so that one can reckon with them. */
const DAY = 86_400_000
const dayOf = (date: string) => Date.parse(date) / DAY
const dateOf = (day: number) => new Date(day * DAY).toISOString().slice(0, 10)
const dayAt = (time: number) => dayOf(dayText(time))
const today = () => dayAt(now())

export interface Position {
  id: number
  position: number
  /** In yuan, for a day. */
  price: number
}

/** What the app asks for. */
type Booking = Record<'position_id' | 'start_time' | 'end_time', string>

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

  const positionOf = (id: string) => byId(positions, id)
  const costOf = ({ at, from, to }: Omit<Placement, 'row'>) => centsOf(at.price) * (to - from + 1)

  /** The days from one date to another, if all are to come and free there. */
  function booked({ position_id, start_time, end_time }: Booking) {
    const at = positionOf(position_id)
    const from = dayOf(start_time)
    const to = dayOf(end_time)
    if (!(from >= today())) throw new Refusal(2000, '开始时间不能早于今天')
    if (!(to >= from)) throw new Refusal(2000, '结束时间不能早于开始时间')
    if (to - from > 365) throw new Refusal(2000, '一次最多可置顶一年')
    for (let day = from; day <= to; day++)
      if (isTaken(at, day)) throw new Refusal(2000, `第${at.position}位置${dateOf(day)}已被预订，请换个时间或位置`)
    return { at, from, to }
  }

  return {
    /** What of somebody's own was placed there. */
    placedOf: (own: Row[]) =>
      placements()
        .filter(({ row }) => own.includes(row))
        .map((placement) => ({
          row: placement.row,
          position: placement.at.position,
          total_days: placement.to - placement.from + 1,
          total_money: yuanText(costOf(placement)),
          end_time: dateOf(placement.to),
        })),

    positionOf,
    offered: (isMeant: (at: Place) => boolean = () => true) =>
      positions
        .filter(isMeant)
        .map((at) => ({ id: at.id, position: at.position, price: at.price, start_time: dateOf(freeFrom(at)) })),

    priceOf: (booking: Booking) => ({ price: yuanText(costOf(booked(booking))) }),

    /** `kind` says what is placed there, "房源". */
    buy(row: Row, kind: string, { pay_type, ...booking }: Booking & { pay_type: string }) {
      const days = booked(booking)
      const cents = costOf(days)
      const title = `${kind}置顶${days.to - days.from + 1}天`
      // Somebody else may have paid first.
      const onPaid = () => void placements().unshift({ row, ...booked(booking) })
      const data = charge(pay_type, { title, cents, onPaid })
      return cents ? data : new TopLevel({ msg: '置顶成功，本次免费', data })
    },

    isOnTop: (row: Row) => placedToday().includes(row),
    /** Those that are placed there today come first. */
    first: (rows: Row[]) => [...new Set([...placedToday().filter((row) => rows.includes(row)), ...rows])],
  }
}
