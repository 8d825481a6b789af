// What residents have ordered of the town's experts, and what becomes of it.
import { ProOrderStatus } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now, schedule } from '../clock'
import { centsOf } from '../money'
import { notify } from './notices'
import { isPaid } from './payments'
import { photo } from '../pictures/photo'
import { serviceNamed, type ProService } from '../records/proServices'
import type { Provider } from '../records/providers'
import { byId, idsAfter, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'

/** `difference`: the expert's work has become dearer, and the customer hasn't yet agreed. */
export type ProOrderState = keyof typeof ProOrderStatus

/** What is ordered by describing it. */
export interface Need {
  /** Empty for a person's. */
  company: string
  name: string
  phone: string
  text: string
  pictures: string[]
}

export interface ProOrder {
  id: number
  user_id: number
  /** A copy: what its provider changes later doesn't reach it. */
  service: ProService
  count: number
  need?: Need
  state: ProOrderState
  history: { name: string; time: number }[]
  /** What the expert asks for on top, and whether it is owed or was paid. */
  difference?: { cents: number; status: 'owed' | 'paid' | 'refused' }
  /** Of its proofs. */
  pictures: string[]
  /** Until when it is served, once that has begun. */
  endsAt?: number
  /** Left of the time to talk. */
  callSeconds: number
  /** Who has taken it off their list. */
  deletedBy: number[]
}

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const TIME_TO_PAY = 30 * MINUTE
/** Of one phone consultation. */
const CALL_SECONDS = 30 * 60

let orders: ProOrder[] | undefined

/** Made when first asked for: they need the region's time, which a test may still want to set. */
export const proOrders = () => (orders ??= readyOrders())

export const isNeed = ({ service }: ProOrder) => service.kind !== 'consulting'

/** Price and difference are paid apart. */
export const priceKeyOf = ({ id }: ProOrder) => `expert order ${id}`
export const differenceKeyOf = ({ id }: ProOrder) => `expert order ${id} difference`

export const priceOf = ({ service, count }: Pick<ProOrder, 'service' | 'count'>) => service.cents * count

/** The platform keeps a tenth of a price. */
export const settledCents = (cents: number) => (cents * 9) / 10

/** With what was paid on top. */
export const totalOf = ({ difference, ...order }: ProOrder) =>
  priceOf(order) + (difference?.status === 'paid' ? difference.cents : 0)

/** What an order brings its expert. */
export const earnedBy = (order: ProOrder) => Math.floor(settledCents(totalOf(order)))

/** The money has come, but not yet its notice. */
const isPaying = (order: ProOrder) =>
  (order.state === 'unpaid' && isPaid(priceKeyOf(order))) ||
  (order.state === 'difference' && isPaid(differenceKeyOf(order)))

export type Side = 'customer' | 'provider'

export const wasPaid = ({ history }: ProOrder) => history.some(({ name }) => name === PAID)

/** All that an expert has ever had to serve: they see an order from its payment on. */
export const proOrdersServedBy = ({ id }: Pick<User, 'id'>) =>
  proOrders().filter((order) => order.service.person_id === id && wasPaid(order))

/** How many people an expert has served. */
export const servedBy = ({ person_id, served }: Provider) =>
  served + proOrdersServedBy({ id: person_id }).filter(({ state }) => state === 'done').length

/** How often a service was paid for, and not cancelled. */
export const salesOf = ({ id, person_id, sold }: ProService) =>
  sold +
  proOrdersServedBy({ id: person_id }).filter(({ service, state }) => service.id === id && state !== 'cancelled').length

/** Those on one's list, the newest first. */
export const proOrdersOf = (user: User, side: Side) =>
  (side === 'provider' ? proOrdersServedBy(user) : proOrders().filter(({ user_id }) => user_id === user.id))
    .filter(({ deletedBy }) => !deletedBy.includes(user.id))
    .sort((a, b) => b.history[0].time - a.history[0].time)

/** Of this side, or of either, or a refusal. */
export const ownProOrder = (user: User, order_id: string, ...sides: Side[]) =>
  byId(
    (sides.length ? sides : (['customer', 'provider'] as const)).flatMap((side) => proOrdersOf(user, side)),
    order_id,
  )

const PAID = '支付时间'

export function mustBe(order: ProOrder, ...states: ProOrderState[]) {
  if (states.includes(order.state)) return
  throw new Refusal(2000, order.state === 'cancelled' ? '订单已取消' : '订单状态已变化')
}

/** Nothing that was paid can be cancelled or refused as if it hadn't been. */
export function mustBeSettled(order: ProOrder) {
  if (isPaying(order)) throw new Refusal(2000, '支付结果确认中，请稍后再试')
}

function move(order: ProOrder, state: ProOrderState, name: string, time = now()) {
  order.state = state
  order.history = [...order.history, { name, time }]
}

export const linkOf = (order: ProOrder) => ({ [isNeed(order) ? 'need_order_id' : 'advice_order_id']: order.id })

/** Tells one of its two sides. */
export function tell(order: ProOrder, side: Side, title: string, text = order.service.name) {
  const person_id = side === 'customer' ? order.user_id : order.service.person_id
  notify({
    module: 'professional',
    person_id,
    title,
    text,
    to: order.deletedBy.includes(person_id) ? undefined : { ...linkOf(order), side: side === 'customer' ? 1 : 2 },
  })
}

export const pay = (order: ProOrder, time?: number) => move(order, 'toAccept', PAID, time)

const UNIT_HOURS = new Map([
  ['小时', 1],
  ['月', 30 * 24],
  ['套', 30 * 24],
])

/** How long what was bought is served: a day each, if its unit says nothing else. */
const serviceTimeOf = ({ service, count }: ProOrder) => count * (UNIT_HOURS.get(service.unit) ?? 24) * HOUR

export function accept(order: ProOrder, time = now()) {
  move(order, 'serving', '接单时间', time)
  if (!isNeed(order)) serveUntil(order, time + serviceTimeOf(order)) // a need is served until it is done
}

function serveUntil(order: ProOrder, end: number) {
  order.endsAt = end
  schedule(end, () => order.state === 'serving' && order.endsAt === end && complete(order, end))
}

export const complete = (order: ProOrder, time?: number) => move(order, 'done', '完成时间', time)
export const cancel = (order: ProOrder, time?: number) => move(order, 'cancelled', '取消时间', time)

export function askDifference(order: ProOrder, cents: number, time?: number) {
  order.difference = { cents, status: 'owed' }
  move(order, 'difference', '补差价时间', time)
}

/** Refused, it goes on as it was agreed. The time that the answer took is not served. */
export function settleDifference(order: ProOrder, status: 'paid' | 'refused') {
  const askedAt = order.history.at(-1)!.time
  order.difference!.status = status
  move(order, 'serving', status === 'paid' ? '支付差价时间' : '拒绝差价时间')
  if (order.endsAt) serveUntil(order, order.endsAt + now() - askedAt)
}

type Placed = Pick<ProOrder, 'service' | 'count' | 'need'>

function newOrder(id: number, user_id: number, { service, ...placed }: Placed, time: number): ProOrder {
  const order: ProOrder = {
    id,
    user_id,
    ...placed,
    service: { ...service },
    state: 'unpaid',
    history: [{ name: '下单时间', time }],
    pictures: [],
    callSeconds: service.by === 'online' ? 0 : CALL_SECONDS * placed.count,
    deletedBy: [],
  }
  schedule(time + TIME_TO_PAY, () => order.state === 'unpaid' && !isPaying(order) && cancel(order))
  return order
}

export function placeProOrder(user: User, placed: Placed) {
  const order = newOrder(idsAfter(proOrders())(), user.id, placed, now())
  proOrders().push(order)
  return order
}

// Those that are there at the start. Each has gone the way that any order goes.

type Step = (order: ProOrder, time: number) => void

const STEPS: Record<ProOrderState, Step[]> = {
  unpaid: [],
  toAccept: [pay],
  serving: [pay, accept],
  difference: [pay, accept],
  done: [pay, accept, complete],
  cancelled: [pay, cancel],
}

type Request = Fact<'experts'> & Required<Pick<Fact<'experts'>, 'expert_id' | 'service' | 'state' | 'at'>>

function needOf({ person_id, company = '', text = '', photos = [], id }: Request): Need {
  const { name, phone } = byId(region.people, person_id)
  return { company, name, phone, text, pictures: photos.map((one, i) => photo(one, id + i)) }
}

function readyOrder(fact: Request) {
  const { id, person_id, expert_id, count = 1, state, extra = 0, at } = fact
  const service = serviceNamed(expert_id, fact.service)
  const begun = timeOf(at)
  const need = service.kind === 'consulting' ? undefined : needOf(fact)
  const order = newOrder(id, person_id, { service, count, need }, begun)
  const apart = Math.min(8 * MINUTE, (now() - begun) / 5)
  const steps = STEPS[state as ProOrderState]
  steps.forEach((step, i) => step(order, begun + (i + 1) * apart))
  if (extra) askDifference(order, centsOf(extra), begun + 3 * apart)
  return order
}

const readyOrders = () => region.experts.filter((one): one is Request => one.kind === 'request').map(readyOrder)
