// What is ordered for homes at the start. Each order has gone the way that any goes.
import { RefundStatus } from '@/utils/numberings'
import { now } from '../clock'
import {
  acceptHomeOrder,
  answerRefund,
  askMore,
  beginWork,
  bid,
  callOff,
  cancelHomeOrder,
  CalledOffBy,
  countSale,
  endWork,
  newHomeOrder,
  payHomeOrder,
  settleDeal,
  type HomeOrder,
  type HomeOrderState,
  type NeedOrder,
} from './homeOrders'
import { centsOf } from '../money'
import { note } from '../notes'
import { photo } from '../pictures/photo'
import { addressBookOf, townArea, type Destination } from '../records/addresses'
import { allHomeServices, serviceSpecifications } from '../records/services'
import { byId, dayText, region, timeOf, timeText, type Fact } from '../region'
import { sampleUser } from '../region/users'

// Needs and bids of the town have ids in its files. As orders theirs are 700 higher: need 7101 is order 7801.

type Wanted = 'person_id' | 'text' | 'wanted_at' | 'budget' | 'state' | 'at'
type NeedFact = Fact<'services'> & Required<Pick<Fact<'services'>, Wanted>>

const ORDERS_AFTER = 700
/**
 * The place in this list is the number that the order stores: 0 for no wish, 1 for 男, 2 for 女. Any
 * other word in the town's file would become -1.
 */
const SEXES = ['', '男', '女']

/**
 * The steps run from left to right. Open and offered have the same ones, as bids are no step of
 * their own: readyNeed places them right after the payment.
 */
const STEPS: Record<HomeOrderState, ((order: NeedOrder, time: number) => void)[]> = {
  unpaid: [],
  open: [paid],
  offered: [paid],
  agreed: [paid, agreed],
  begun: [paid, agreed, beginWork],
  done: [paid, agreed, beginWork, endWork],
  cancelled: [paid, cancelHomeOrder],
}
/**
 * Must stay one named function, because readyNeed compares each step with it to find the moment
 * for the bids.
 */
function paid(order: HomeOrder, time: number) {
  payHomeOrder(order, 1, time)
}
function agreed(order: NeedOrder, time: number) {
  // Works only after readyNeed has placed the bids and set the order's shop. If that shop has made
  // no bid, no deal is settled, and the steps that follow run all the same.
  const chosen = order.need.bids.find(({ shop_id }) => shop_id === order.shop_id)
  if (chosen) settleDeal({ order, bid: chosen }, time)
}

const needs = region.services.filter((one): one is NeedFact => one.kind === 'need')
// Runs once, when the module is loaded, and not with each call of readyHomeOrders.
for (const { id, person_id, state } of needs)
  if (person_id === sampleUser('buyer').id) note('home services', id + ORDERS_AFTER, `the buyer's need: ${state}`)

/**
 * Takes the two digits of the hour out of a text such as 2024-05-06 14:30.
 */
const hourText = (time: number) => timeText(time).slice(11, 13)
/**
 * A window of two hours that begins at the full hour: 14:40 gives 14:00-16:00. From 22:00 on its
 * end belongs to the next day, while the day given is that of its beginning.
 */
const appointmentAt = (time: number) => ({
  day: dayText(time),
  hours: `${hourText(time)}:00-${hourText(time + 2 * 3_600_000)}:00`,
})

function readyNeed(fact: NeedFact) {
  const { id, classes, text, photos, sex = '', budget, offers = [], state, shop_id } = fact
  const begun = timeOf(fact.at)
  const wanted = timeOf(fact.wanted_at)
  const order = newHomeOrder(
    id + ORDERS_AFTER,
    fact.person_id,
    {
      address: addressOf(fact),
      ...appointmentAt(wanted),
      need: {
        id,
        classes,
        text,
        bids: [],
        pictures: photos.map((name) => photo(name, id)),
        sex: SEXES.indexOf(sex),
        bountyCents: centsOf(budget),
      },
    },
    begun,
  ) as NeedOrder
  // The steps fall at 1, 3, 5 and 7 times this span and the bids at 2, so a seventh of the need's
  // age keeps even the fourth step from lying in the future. For a need 70 minutes old the span is
  // 10 minutes: paid after 10, bids after 20, agreed after 30, begun after 50, done after 70,
  // which is now.
  const apart = Math.min(20 * 60_000, (now() - begun) / 7)
  STEPS[state as HomeOrderState].forEach((step, i) => {
    step(order, begun + (2 * i + 1) * apart)
    // Leaves only this turn of the loop. Below it stands what happens once, right after the
    // payment: the bids come in and the shop chosen in the file is set, both of which the next
    // step, agreed, looks up.
    if (step !== paid) return
    for (const offer of offers) bid(order, offer.shop_id, centsOf(offer.extra), begun + 2 * apart)
    order.shop_id = shop_id
  })
  return order
}

/** Where it is wanted: at home, or at the place that it names. */
function addressOf({ person_id, place_id }: NeedFact): Destination {
  const person = byId(region.people, person_id)
  const home = addressBookOf(person, 'homes').find(({ isDefault }) => isDefault)
  // A copy, so that the order's address and the entry in the address book can change apart from
  // each other. Without a default entry, or when a place is named, the address is put together
  // from the place below.
  if (home && !place_id) return structuredClone(home)
  const place = byId(region.places, place_id ?? person.place_id)
  return {
    id: 0,
    user_id: person_id,
    linkman: person.name,
    phone: person.phone,
    isDefault: false,
    area: townArea(place.district, place.street),
    detail: place.address + place.name + (place_id ? '' : person.room),
  }
}

// The buyer has a service in every state, of a shop that has an owner and two staff.

type Step = (order: HomeOrder, time: number) => void

const accepted: Step = (order, time) => acceptHomeOrder(order, sampleUser('cleaner').id, time)
const dearer: Step = (order, time) => askMore(order, 2000, time)
/**
 * Looks the service up in the full list, not in the copy that the order holds, and takes the
 * buyer's own review of it. Without one the order stays unreviewed. Only for booked services, as
 * needs have nothing bought.
 */
const judged: Step = (order) => {
  const service = allHomeServices().find(({ id }) => id === order.bought!.service.id)
  order.review = service?.reviews?.find(({ person_id }) => person_id === order.user_id)
}
/**
 * Builds a step from who calls off and why, so that the table can write such steps in one line.
 */
const calledOff =
  (by: number, reason: string): Step =>
  (order, time) =>
    callOff(order, by, reason, time)
const wantsMoney = calledOff(CalledOffBy.customer, '临时有事')
/**
 * Stands behind wantsMoney in the table, since there must be a request before it can be answered.
 */
const refundRefused: Step = (order, time) => answerRefund(order, RefundStatus.refused, time)
const refusedByShop = calledOff(CalledOffBy.shop, '当天已经排满')

/** By when it is wanted, and when it was ordered. */
const SERVICES: [id: number, service_id: number, wanted: string, at: string, steps: Step[], text: string][] = [
  [7841, 7001, '+1d 14:00', '-9m', [], 'unpaid'],
  [7842, 7003, '+1d 09:00', '-50m', [paid], 'waits for the serviceOwner'],
  [7843, 7004, '+1d 16:00', '-3h', [paid, accepted], 'given to the cleaner'],
  [7844, 7005, '+2d 10:00', '-5h', [paid, accepted, dearer], 'the shop asks for more'],
  [7845, 7001, '-1h', '-1d 19:40', [paid, accepted, beginWork], 'begun'],
  [7846, 7002, '-2d 09:00', '-3d 20:15', [paid, accepted, beginWork, endWork], 'done'],
  [7847, 7001, '-17d 14:00', '-18d 12:30', [paid, accepted, beginWork, endWork, judged], 'judged'],
  [7848, 7003, '+3d 15:00', '-2d 21:00', [calledOff(CalledOffBy.customer, '预约时间填错了')], 'cancelled'],
  [7849, 7006, '+4d 08:00', '-6h', [paid, wantsMoney], 'to be paid back'],
  [7850, 7004, '+1d 11:00', '-1d 08:20', [paid, accepted, wantsMoney, refundRefused], 'goes on, a refund was refused'],
  [7851, 7003, '-4d 10:00', '-5d 09:10', [paid, refusedByShop], 'refused by the shop'],
  [7852, 7007, '+1d 18:00', '-40m', [paid], 'waits for the homeProvider'],
]
for (const [id, , , , , text] of SERVICES) note('home services', id, `the buyer's booking: ${text}`)

function readyService([id, service_id, wanted, at, steps]: (typeof SERVICES)[number]) {
  const buyer = sampleUser('buyer')
  const service = byId(allHomeServices(), service_id)
  // Books the first specification. A service without any leaves this undefined, and then the
  // service's own price and an empty name are used.
  const [specification] = serviceSpecifications(service)
  const begun = timeOf(at)
  const order = newHomeOrder(
    id,
    buyer.id,
    {
      ...appointmentAt(timeOf(wanted)),
      address: structuredClone(addressBookOf(buyer, 'homes')[0]),
      shop_id: service.shop_id,
      bought: {
        service: structuredClone(service),
        count: 1,
        note: '家里有只猫，进门请随手关门。',
        cents: centsOf(specification?.goods_price ?? service.price),
        goods_spec_id: specification?.goods_spec_id,
        spec_name: specification?.spec_name ?? '',
      },
    },
    begun,
  )
  // One more than the number of steps keeps the last of them before now, and avoids a division by
  // zero for an order without steps. Booking 7842 is 50 minutes old and has one step: half of that
  // is 25 minutes, so the cap holds and it is paid after 20.
  const apart = Math.min(20 * 60_000, (now() - begun) / (steps.length + 1))
  steps.forEach((step, i) => step(order, begun + (i + 1) * apart))
  return order
}

export function readyHomeOrders() {
  // The steps run while these lists are built, so the state and pay type tested below are those
  // that each order has reached at the end of its way.
  const orders = [...needs.map(readyNeed), ...SERVICES.map(readyService)]
  // The town's figures count them already.
  for (const order of orders) if (order.pay_type && order.state !== 'cancelled') countSale(order, -1)
  return orders
}
