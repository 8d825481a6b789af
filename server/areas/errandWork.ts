// What a courier can take, and what they have taken.
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { needed, pageOf, serveUser } from '../answers'
import { now } from '../clock'
import { isCourier } from '../state/couriers'
import { errandOrders, errandsCarriedBy, type ErrandOrder } from '../state/errandBook'
import { isIn, TO_BE_SERVED } from '../state/errandSteps'
import { errandReviews } from '../records/errandReviews'
import { errandRow, nextStopOf, openErrands, taskRecord, wayTo } from '../records/errands'
import { lowestFirst, nearestFirst, newestFirst } from '../records/lists'
import { dayText, timeOf } from '../region'

/** The stars that couriers have given whoever publishes it; none for who is new. */
function creditOf({ user_id }: ErrandOrder) {
  // Gathered over all errands of the same publisher, not just this one. An errand without a
  // courier's review adds nothing, so it doesn't lower the average.
  const stars = errandOrders()
    .filter((order) => order.user_id === user_id)
    .flatMap(({ id }) => errandReviews(id).byCourier?.scores.user_score ?? [])
  // Stars of 5, 4 and 3 give 4. With no stars the 0 is returned at once; reduce without a starting
  // value would throw on an empty array.
  return stars.length && stars.reduce((sum, count) => sum + count) / stars.length
}

/** By the `sort` of the wire. Any other leaves the newest first. */
const SORTS = new Map<string, (orders: ErrandOrder[], lng: string, lat: string) => ErrandOrder[]>([
  ['2', (orders, lng, lat) => nearestFirst(orders, nextStopOf, lng, lat)],
  ['3', (orders) => lowestFirst(orders, ({ feeCents }) => feeCents)],
  ['4', (orders) => lowestFirst(orders, ({ feeCents }) => -feeCents)],
  ['5', (orders) => lowestFirst(orders, (order) => -creditOf(order))],
])

serveUser(DeliverOrderApi.cargoManTaskList, ({ page, limit, type, sort, lng, lat }, user) => {
  needed(isCourier(user), '您还不是捎货员')
  // `1` asks for the courier's own errands still to be served; any other type lists those they
  // could take.
  const isOwn = type === '1'
  const orders = isOwn
    ? newestFirst(errandsCarriedBy(user).filter((order) => isIn(order, ...TO_BE_SERVED)))
    : openErrands(user)
  const record = isOwn ? errandRow : taskRecord
  // A known sort reorders either list, the courier's own included.
  const sorted = SORTS.get(sort)?.(orders, lng, lat) ?? orders
  // The way is worked out from where the courier is now. Spread last, its fields replace any of
  // the same name in the record.
  const rows = sorted.map((order) => ({ ...record(order), ...wayTo(order, { lng, lat }) }))
  return pageOf(rows, page, limit)
})

const TABS = new Map<string, ErrandOrder['state'][]>([
  ['1', TO_BE_SERVED],
  ['2', ['delivered']],
  ['3', ['cancelled']],
])

const DAY = 86_400_000

/** The first and the last day of a period by its `sort`, as 2026-12-28. Weeks begin on Monday. */
function daysOf(sort: string, chosen: unknown): [first: string, last: string] {
  const today = dayText(now())
  // A bare date is read as midnight UTC, so getUTCDay gives the weekday of that date whatever the
  // zone of the machine. Monday (1) gives 0, Wednesday (3) gives 2, and Sunday (0) gives 6, the
  // last day of its week.
  const sinceMonday = (new Date(today).getUTCDay() + 6) % 7
  if (sort === '1') return [today, today]
  // On Wednesday 2027-01-06 two days are taken off, which gives Monday 2027-01-04.
  if (sort === '2') return [dayText(now() - sinceMonday * DAY), today]
  if (sort === '3') return [`${today.slice(0, 8)}01`, today]
  if (sort === '4') return needed(Array.isArray(chosen) && (chosen as [string, string]), '请选择时间范围')
  return ['', today]
}

serveUser(DeliverOrderApi.cargoManOrderList, ({ page, limit, type, sort, time }, user) => {
  const [first, last] = daysOf(sort, time)
  const orders = errandsCarriedBy(user).filter((order) => {
    const day = dayText(timeOf(order.at))
    // Days of equal length compare as text, and both ends belong to the period. A type without a
    // tab offers no state for an order to be in.
    return first <= day && day <= last && isIn(order, ...(TABS.get(type) ?? []))
  })
  return pageOf(newestFirst(orders).map(errandRow), page, limit)
})
