import { Refusal } from '../answers'
import { now } from '../clock'
import banners from './banners.json'
import comments from './comments.json'
import companies from './companies.json'
import couponBoxes from './couponBoxes.json'
import coupons from './coupons.json'
import deliveries from './deliveries.json'
import entrustments from './entrustments.json'
import errands from './errands.json'
import experts from './experts.json'
import goods from './goods.json'
import goodsReviews from './goodsReviews.json'
import homes from './homes.json'
import homesWanted from './homesWanted.json'
import houseActivities from './houseActivities.json'
import jobFairs from './jobFairs.json'
import jobs from './jobs.json'
import lives from './lives.json'
import messages from './messages.json'
import news from './news.json'
import people from './people.json'
import places from './places.json'
import posts from './posts.json'
import promotions from './promotions.json'
import resumes from './resumes.json'
import rewards from './rewards.json'
import rides from './rides.json'
import secondhand from './secondhand.json'
import services from './services.json'
import shopActivities from './shopActivities.json'
import shopEntries from './shopEntries.json'
import shops from './shops.json'
import suits from './suits.json'
import topics from './topics.json'

const files = {
  banners,
  comments,
  companies,
  couponBoxes,
  coupons,
  deliveries,
  entrustments,
  errands,
  experts,
  goods,
  goodsReviews,
  homes,
  homesWanted,
  houseActivities,
  jobFairs,
  jobs,
  lives,
  messages,
  news,
  people,
  places,
  posts,
  promotions,
  resumes,
  rewards,
  rides,
  secondhand,
  services,
  shopActivities,
  shopEntries,
  shops,
  suits,
  topics,
}

type Files = typeof files

// The compiler finds many shapes in a file. `Merged` makes them one, at every depth: what some lack is optional. It has no
// `note`, since no record keeps that.
type Names<Shapes> = Shapes extends unknown ? Exclude<keyof Shapes, 'note'> : never
type Values<Shapes, Name> = Shapes extends unknown ? (Name extends keyof Shapes ? Shapes[Name] : undefined) : never
type Fields<Shapes> = { [Name in Names<Shapes>]?: Merged<Values<Shapes, Name>> } & {
  [Name in Names<Shapes> as undefined extends Values<Shapes, Name> ? never : Name]: Merged<Values<Shapes, Name>>
}
type Merged<One, All = One> = One extends unknown[]
  ? Merged<Extract<All, unknown[]>[number]>[]
  : One extends object
    ? Fields<Extract<All, object>>
    : One

/** A record of the region: `Fact<'goods'>`. */
export type Fact<Name extends keyof Files> = Merged<Files[Name][number]>

/** The town, one list a file. Handlers change it in place; that lasts as long as the process. */
export const region: { [Name in keyof Files]: Fact<Name>[] } = files

interface Noted {
  id: number
  role?: string
  phone?: string
  name?: string
  title?: string
  goods?: unknown
  text?: string
  state?: string
  note?: string
}

/** What records are good for, to whoever tries the app. Taken out of them, so that no answer tells it. */
export const regionNotes = Object.entries(files).flatMap(([name, rows]) => {
  const file = name as keyof Files
  return rows.flatMap((row: Noted) => {
    const { id, role, phone, name, title, goods, text = '', state, note } = row
    delete row.note
    const about = [...(file === 'people' ? [role, phone] : [id]), name ?? title ?? goods ?? text.slice(0, 12)]
    const isTold = state && file !== 'resumes' // there it is how its owner works now
    return note ? { file, about: about.filter(Boolean).join(' '), text: isTold ? `${state}: ${note}` : note } : []
  })
})

/** The record with this id, be it a number or a request's text. Refuses the request when there is none. */
export function byId<Row extends { id: number }>(rows: Row[], id: number | string) {
  const found = rows.find((row) => String(row.id) === String(id))
  if (!found) throw new Refusal(2000, '内容不存在或已删除')
  return found
}

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR
const units: Record<string, number> = { ms: 1, s: 1000, m: MINUTE, h: HOUR, d: DAY }
/** The town's days begin by Chinese time, wherever the server runs. */
const ZONE = 8 * HOUR

let present: number | undefined

/**
 * A record's time ("-2d 18:30", "+3h", "08:00", "now") in milliseconds. All count from the moment at which the first
 * is asked for: so a countdown runs out, and a test that sets the clock beforehand finds the town on that day.
 */
export function timeOf(relative: string) {
  const parts = /^(?:now|(?:([+-]\d+)(ms|[smhd]))? ?(?:(\d\d):(\d\d))?)$/.exec(relative)
  if (!relative || !parts) throw new Error(`"${relative}" is no time`)
  const [, count, unit, hours, minutes] = parts
  present ??= now()
  const time = present + (count ? Number(count) * units[unit] : 0)
  if (!hours) return time
  const midnight = time - ((time + ZONE) % DAY)
  return midnight + Number(hours) * HOUR + Number(minutes) * MINUTE
}

/** A time as the town's clocks show it: "2026-12-24 18:30:00". */
export const timeText = (time: number) => new Date(time + ZONE).toISOString().slice(0, 19).replace('T', ' ')

/** Its day there: "2026-12-24". */
export const dayText = (time: number) => timeText(time).slice(0, 10)

/** A time in milliseconds as records tell it. */
function relativeOf(time: number) {
  const passed = time - timeOf('now')
  return `${passed < 0 ? '' : '+'}${passed}ms`
}

/** The `at` of a record that is made now. */
export const atNow = () => relativeOf(now())

/** What is chosen on a phone, as 2024-05-07 09:05, by the town's clocks. */
export const fromPhone = (text: string) => relativeOf(Date.parse(`${text.replace(' ', 'T')}Z`) - ZONE)

/**
 * When it is "2026-12-30T20:00", which somebody chose on a phone as a time to come. If that was over by the town's clocks,
 * the phone goes by Greenwich's.
 */
export function timeChosen(chosen: string, chosenAt = now()) {
  const [inTown, inGreenwich] = ['+08:00', 'Z'].map((zone) => Date.parse(chosen + zone))
  return inTown > chosenAt ? inTown : inGreenwich
}

/** The time of a record that lies so many seconds ahead, or up to one more. */
export function inSeconds(ahead: number) {
  const seconds = Math.ceil((now() - timeOf('now')) / 1000) + ahead
  return `${seconds < 0 ? '' : '+'}${seconds}s`
}

/** Gives out ids for the new records of a list: never one that a deleted record has had. */
export function idsAfter(rows: { id: number }[]) {
  let last = Math.max(...rows.map(({ id }) => id))
  return () => ++last
}
