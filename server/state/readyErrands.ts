// The errands that are there at the start. Each has gone the way that any errand goes.
import type { ErrandOrder, Slot, Stop } from './errandBook'
import {
  cancelErrand,
  confirmGoods,
  deliver,
  grab,
  markPaid,
  newErrand,
  review,
  settleDifference,
  timeSlots,
} from './errandSteps'
import { centsOf } from '../money'
import { photo } from '../pictures/photo'
import { addressBookOf, areaText } from '../records/addresses'
import { errandReviews } from '../records/errandReviews'
import { addressOf } from '../records/shops'
import { byId, dayText, region, timeOf, timeText, type Fact } from '../region'
import { now } from '../clock'

type Asked = 'goods' | 'fee' | 'text' | 'at'
/**
 * Makes these four fields required for the compiler alone. The guard below tests nothing but the
 * kind, so a buy or send errand in the town's file must really have them.
 */
type Errand = Fact<'errands'> & Required<Pick<Fact<'errands'>, Asked>>

/** The file has couriers and their routes too. */
const isErrand = (one: Fact<'errands'>): one is Errand => ['buy', 'send'].includes(one.kind)

const DAY = 24 * 3_600_000

/** At a shop, or at somebody's home or another place: the publisher's, unless it says otherwise. */
function stopOf(errand: Errand, end: 'from' | 'to'): Stop {
  // The key is put together from the end, so one function reads from_shop_id as well as
  // to_shop_id. A shop wins over a person or place given for the same end.
  const shop_id = errand[`${end}_shop_id`]
  if (shop_id) {
    const shop = byId(region.shops, shop_id)
    return { linkman: shop.name, phone: shop.phone, text: addressOf(shop) + shop.name, lat: shop.lat, lng: shop.lng }
  }
  // Two fallbacks follow each other: without a person of its own the end is the publisher's, and
  // without a place of its own it is that person's home.
  const person = byId(region.people, errand[`${end}_person_id`] ?? errand.person_id)
  const elsewhere = errand[`${end}_place_id`]
  const { name, lat, lng, ...place } = byId(region.places, elsewhere ?? person.place_id)
  // An entry of the address book counts as this place when its detail contains the place's name.
  // Its text is then used whole; otherwise the text is put together here, with the room added only
  // for a home.
  const known = addressBookOf(person, 'errands').find(({ detail }) => detail.includes(name))
  const text = known ? areaText(known) + known.detail : addressOf(place) + name + (elsewhere ? '' : person.room)
  // The book searched is that of the person at this end, so the id of an entry is passed on only
  // where that person is the publisher.
  const isOwn = person.id === errand.person_id
  return { linkman: person.name, phone: person.phone, text, address_id: isOwn ? known?.id : undefined, lat, lng }
}

/**
 * Gives undefined where the errand names neither shop nor place, so the order is then made without
 * a shop.
 */
function shopOf(errand: Errand) {
  const { from_shop_id, from_place_id } = errand
  if (!from_shop_id && !from_place_id) return
  const { name, lat, lng, ...place } = from_shop_id
    ? byId(region.shops, from_shop_id)
    : byId(region.places, from_place_id!)
  return { shop_name: name, address_info: addressOf(place), lat, lng }
}

/** Nobody is on the way at night: what is wanted then is for the morning. */
function slotAt(at: string): Slot {
  const time = timeOf(at)
  const [day, clock] = timeText(time).split(' ')
  // Cuts the start off a name such as 08:00-10:00 and compares the clock with the end as text,
  // which works while both have two-digit hours. At 09:30 that slot still fits, at 10:00 it no
  // longer does. The first match is taken, so the slots must stand in order of time.
  const slot = timeSlots.find(({ set_name }) => clock < set_name.slice(6))
  // After the end of the last slot it becomes the first slot of the next day.
  return slot ? { day, time_id: slot.id } : { day: dayText(time + DAY), time_id: timeSlots[0].id }
}

type Step = (order: ErrandOrder, time: number) => void

/** Every step that has led to its state. */
function stepsOf(errand: Errand): Step[] {
  const { state, courier_id, reason, former_price, price } = errand
  const paid: Step = markPaid
  const cancelled: Step = (order, time) => cancelErrand(order, false, time)
  // From here each list extends the one before it, so the order of these checks matters. A state
  // that is reached later must be tested later.
  if (state === 'unpaid') return []
  if (state === 'review') return [paid]
  if (state === 'refused') return [paid, (order, time) => review(order, reason, time)]
  // The same review step serves both outcomes: with an empty reason the errand goes on, with the
  // file's reason it ends as refused.
  const open: Step[] = [paid, (order, time) => review(order, '', time)]
  if (state === 'open') return open
  const taken: Step[] = [...open, (order, time) => grab(order, courier_id!, time)]
  // With a courier it was cancelled after being grabbed, which makes four steps; without one it
  // was cancelled while open, which makes three.
  if (state === 'cancelled') return [...(courier_id ? taken : open), cancelled]
  if (state === 'taken') return taken
  const picture = photo(errand.goods, errand.id)
  const confirmed: Step[] = [...taken, (order, time) => confirmGoods(order, [picture], price && centsOf(price), time)]
  if (state === 'changed') return confirmed
  // A former price means that the price was changed at the shop, so the difference is settled
  // before the way goes on. In the state "changed" the function has already returned, with the
  // difference still open.
  const underway = former_price ? [...confirmed, settleDifference] : confirmed
  // Whatever state is not named above ends with the delivery.
  return state === 'underway' ? underway : [...underway, deliver]
}

/** Where its publisher has judged the courier, the courier has judged them too. */
function addReviews({ id, review }: Errand) {
  if (!review) return
  const { stars, text, credit = 5 } = review
  // The file has one number of stars, which stands for all three scores.
  const scores = { service_score: stars, integrity_score: stars, speed_score: stars }
  Object.assign(errandReviews(id), {
    byPublisher: { scores, text, labels: ['态度友好'] },
    byCourier: { scores: { user_score: credit }, text: '地址写得清楚，一下就找到了。', labels: [] },
  })
}

const BETWEEN_STEPS = 8 * 60_000

export const readyErrands = () =>
  region.errands.filter(isErrand).map((errand) => {
    const { id, person_id, goods, text: remarks, count, weight, insured = 0, fee, price, former_price, at } = errand
    const isBuying = errand.kind === 'buy'
    const content = {
      kind: isBuying ? ('buy' as const) : ('send' as const),
      goods,
      remarks,
      recipient: stopOf(errand, 'to'),
      ...(isBuying
        ? { shop: shopOf(errand), count: String(count), priceCents: centsOf(former_price ?? price ?? 0) }
        : { sender: stopOf(errand, 'from'), weight, insuredCents: centsOf(insured) }),
      pickUp: errand.ready_at ? slotAt(errand.ready_at) : undefined,
      deliver: errand.wanted_at ? slotAt(errand.wanted_at) : undefined,
      feeCents: centsOf(fee),
    }
    // A purchase starts with the former price if there is one. The later price comes in only with
    // confirmGoods.
    const order = newErrand(id, person_id, content, at)
    const steps = stepsOf(errand)
    const [begun] = order.history
    // Divides by one more than the number of steps, so that even the last lies before now. Four
    // steps of an errand placed 20 minutes ago are 4 minutes apart, the last 16 minutes after the
    // start; placed an hour ago, they keep to the full 8 minutes.
    const apart = Math.min(BETWEEN_STEPS, (now() - begun.time) / (steps.length + 1))
    steps.forEach((step, i) => step(order, begun.time + (i + 1) * apart))
    addReviews(errand)
    return order
  })
