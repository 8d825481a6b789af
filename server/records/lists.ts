import { now } from '../clock'
import { dayText, idsAfter, timeOf, timeChosen } from '../region'
import { inTown, metresApart, type Point } from './places'

export const newestFirst = <Row extends { at?: string }>(rows: Row[]) =>
  rows.toSorted((a, b) => timeOf(b.at ?? 'now') - timeOf(a.at ?? 'now'))

const HOUR = 3_600_000

/** A trip that begins at "2026-12-28 08:30". */
export interface Departure {
  leaves: string
  /** When it was published, as the region tells times. */
  at: string
}

/** Whether somebody who leaves then can still be met: nobody leaves on the minute. */
export const isToCome = ({ leaves, at }: Departure) =>
  timeChosen(leaves.replace(' ', 'T'), timeOf(at) - HOUR) > now() - HOUR

export const isWithinDays = (relative: string, days: number) => now() - timeOf(relative) < days * 86_400_000

/** How far each `time_range` of a browsing log reaches back. Range 1 is today. */
const RANGE_DAYS = new Map([
  ['2', 7],
  ['3', 91],
  ['4', 183],
  ['5', 365],
])

/** Whether something happened on one of the days of a `time_range`. */
export const isInRange = (relative: string, time_range: string) =>
  dayText(timeOf(relative)) >= dayText(now() - (RANGE_DAYS.get(time_range) ?? 0) * 86_400_000)

/** A part of a request that comes as a record, or empty. */
export const fieldsOf = (record: unknown) => (record ?? {}) as Record<string, string | undefined>

export type Texts = (string | (string | undefined)[] | undefined)[]

/** Whether each of the words stands somewhere in the texts. */
export function hasWords(texts: Texts, words = '') {
  const all = texts.join('\n').toLowerCase()
  return words
    .toLowerCase()
    .split(/\s+/)
    .every((word) => all.includes(word))
}

/** How long ago a record's time is: "3小时前". */
export function agoText(relative: string) {
  const minutes = Math.floor((now() - timeOf(relative)) / 60_000)
  if (minutes < 60) return minutes < 1 ? '刚刚' : `${minutes}分钟前`
  return minutes < 24 * 60 ? `${Math.floor(minutes / 60)}小时前` : `${Math.floor(minutes / (24 * 60))}天前`
}

/** "850m" or "2.4km"; 0 while the phone's position is unknown. */
export function distanceText(to: { lng: number; lat: number }, lng?: string, lat?: string) {
  if (!Number(lng) || !Number(lat)) return 0
  const from = inTown({ lng: Number(lng), lat: Number(lat) })
  const km = metresApart(to, from) / 1000
  return km < 1 ? `${Math.round(km * 1000)}m` : `${km.toFixed(1)}km`
}

/** Without a number of kilometres everything is near enough, and so it is while the phone's position is unknown. */
export function isWithin(to: Point, km?: string, lng?: string, lat?: string) {
  if (!Number(km) || !Number(lng) || !Number(lat)) return true
  return metresApart(to, inTown({ lng: Number(lng), lat: Number(lat) })) <= Number(km) * 1000
}

/** Rows of equal value keep their order. */
export function lowestFirst<Row>(rows: Row[], valueOf: (row: Row) => number) {
  const values = new Map(rows.map((row) => [row, valueOf(row)]))
  return rows.toSorted((a, b) => values.get(a)! - values.get(b)!)
}

/** The nearest first; as they stand while the phone's position is unknown. */
export function nearestFirst<Row>(rows: Row[], placeOf: (row: Row) => Point, lng?: string, lat?: string) {
  if (!Number(lng) || !Number(lat)) return rows
  const here = inTown({ lng: Number(lng), lat: Number(lat) })
  return lowestFirst(rows, (row) => metresApart(placeOf(row), here))
}

/** What its owner has deleted keeps its id. */
export const DELETED = 'deleted'
/** What a control has hidden. */
const EMPTIED = 'emptied'

/** Whether its owner still finds it, in whatever state. */
export const isThere = ({ state = '' }: { state?: string }) => ![DELETED, EMPTIED].includes(state)

/** For the controls that empty lists: hides all rows that are shown, or brings them back. */
export function setShown(rows: { state?: string }[], isShown: boolean) {
  for (const row of rows) if (!row.state || row.state === EMPTIED) row.state = isShown ? undefined : EMPTIED
}

/** Adds copies of the rows that are shown, in their order and below them, until there are so many of each kind. */
export function lengthen<Row extends { id: number; at?: string }>(
  rows: Row[],
  shown: Row[],
  kindOf: (row: Row) => number | string,
  count: number,
) {
  const nextId = idsAfter(rows)
  for (const kind of new Set(shown.map(kindOf))) {
    const some = newestFirst(shown.filter((row) => kindOf(row) === kind))
    const { at } = some[some.length - 1]
    for (let i = some.length; i < count; i++) rows.push({ ...some[i % some.length], id: nextId(), at })
  }
}
