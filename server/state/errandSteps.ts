// What becomes of an errand once it is published.
import { randomInt } from 'node:crypto'
import { Refusal } from '../answers'
import { now, schedule } from '../clock'
import type { ErrandContent, ErrandOrder, Slot } from './errandBook'
import { yuanText } from '../money'
import { notify } from './notices'
import { goodsOrders } from './orderBook'
import { arrive, tellBuyer, unship } from './orders'
import { isPaid } from './payments'
import { byId, timeChosen, timeOf } from '../region'

type State = ErrandOrder['state']

const TIME_TO_PAY = 30 * 60_000

/** From six in the morning on, two hours each. */
export const timeSlots = [6, 8, 10, 12, 14, 16, 18, 20].map((hour, i) => {
  const clock = (at: number) => `${String(at).padStart(2, '0')}:00`
  return { id: i + 1, set_name: `${clock(hour)}-${clock(hour + 2)}` }
})

/** When a slot is over. */
export function endOf({ day, time_id }: Slot, chosenAt?: number) {
  const clock = timeSlots.find(({ id }) => id === time_id)?.set_name.slice(6)
  return timeChosen(`${day}T${clock}`, chosenAt)
}

/** From then on it can't be done any more as its publisher wants it. */
function lapseOf({ pickUp, deliver, history: [{ time }] }: ErrandOrder) {
  const slot = pickUp ?? deliver
  return slot ? endOf(slot, time) : Infinity
}

export const payDeadlineOf = (order: ErrandOrder) => Math.min(order.history[0].time + TIME_TO_PAY, lapseOf(order))

/** Fee and difference are paid apart. */
export const feeKeyOf = ({ id }: ErrandOrder) => `errand ${id}`
export const differenceKeyOf = ({ id }: ErrandOrder) => `errand ${id} difference`

/** The money has come, but not yet its notice. */
const isPaying = (order: ErrandOrder) =>
  (isIn(order, 'unpaid') && isPaid(feeKeyOf(order))) || (isIn(order, 'changed') && isPaid(differenceKeyOf(order)))

/** Of what is sent: up to so many 元, for a hundredth of it. */
export const insurance = { most: 2000, rate: 0.01 }

export const premiumOf = ({ insuredCents = 0 }: ErrandOrder) => Math.round(insuredCents * insurance.rate)

/** The platform's share: a hundredth of what the goods to be bought cost. */
export const serviceFeeOf = (priceCents = 0) => Math.round(priceCents / 100)

const withServiceFee = (priceCents = 0) => priceCents + serviceFeeOf(priceCents)

export const totalOf = (order: ErrandOrder) => withServiceFee(order.priceCents) + order.feeCents + premiumOf(order)

/** What another price of the goods adds to what the publisher pays. */
export const differenceBetween = (former?: number, price?: number) => withServiceFee(price) - withServiceFee(former)

/** What the publisher has yet to pay, or to get back. */
export const differenceOf = ({ priceCents, formerCents = priceCents }: ErrandOrder) =>
  differenceBetween(formerCents, priceCents)

/** Whoever cancels once a courier has set out owes the other a third of the way. */
export const damagesOf = ({ state, feeCents }: ErrandOrder) =>
  state === 'taken' || state === 'changed' ? Math.round(feeCents / 3) : 0

/** By whoever has taken it. */
export const TO_BE_SERVED: State[] = ['taken', 'changed', 'underway']

export const isIn = ({ state }: ErrandOrder, ...states: State[]) => states.includes(state)

export function mustBe(order: ErrandOrder, ...states: State[]) {
  if (isIn(order, ...states)) return
  if (isIn(order, 'cancelled')) throw new Refusal(2000, '订单已取消')
  throw new Refusal(2000, '订单状态已变化')
}

/** For couriers who would take it. */
export function mustBeOpen(order: ErrandOrder) {
  if (!isIn(order, 'open')) throw new Refusal(2000, '手慢了，这单已经被接走或取消')
}

function moveErrand(order: ErrandOrder, state: State, title: string, time = now()) {
  const wasRunning = !isIn(order, 'refused', 'cancelled')
  order.state = state
  order.history = [...order.history, { title, time }]
  if (!order.goods_order_id || !wasRunning) return
  const carried = byId(goodsOrders(), order.goods_order_id)
  if (state === 'underway') tellBuyer(carried, '您的订单已发货')
  if (state === 'delivered') arrive(carried, time)
  if (state === 'refused' || state === 'cancelled') unship(carried, time)
}

/** Tells one side what has become of it. From a shop's errand that was cancelled the way leads back to its order. */
export function tell(person_id: number | undefined, errand: ErrandOrder, title: string) {
  const { id, user_id, goods, goods_order_id } = errand
  const isToSendAgain = goods_order_id && isIn(errand, 'cancelled') && person_id === user_id
  const to = isToSendAgain ? { order_id: goods_order_id, side: 2 } : { errand_id: id }
  if (person_id) notify({ module: 'errands', person_id, title, text: `订单“${goods}”`, to })
}

/** Its time is over and nobody has taken it: what was paid goes back, even if the platform hasn't heard of it yet. */
function lapse(order: ErrandOrder, time: number) {
  const isPaidFor = isPaying(order) || order.paidCents > 0
  order.paidCents = 0
  moveErrand(order, 'cancelled', '超时自动取消时间', time)
  tell(order.user_id, order, isPaidFor ? '订单已超时取消，费用已全部退回' : '订单超时未支付，已自动取消')
}

type Priced = ErrandContent & Pick<ErrandOrder, 'feeCents'>

/** Unpaid, with its deadline running. */
export function newErrand(id: number, user_id: number, content: Priced, at: string): ErrandOrder {
  const order: ErrandOrder = {
    ...content,
    id,
    user_id,
    state: 'unpaid',
    at,
    history: [{ title: '发布时间', time: timeOf(at) }],
    paidCents: 0,
    code: String(randomInt(1e5, 1e6)),
    photos: [],
    toldDamages: [],
  }
  schedule(payDeadlineOf(order), () => {
    if (isIn(order, 'unpaid') && !isPaying(order)) lapse(order, payDeadlineOf(order))
  })
  schedule(lapseOf(order), () => {
    if (isIn(order, 'unpaid', 'review', 'open')) lapse(order, lapseOf(order))
  })
  return order
}

export function markPaid(order: ErrandOrder, time = now()) {
  order.paidCents = totalOf(order)
  moveErrand(order, 'review', '支付时间', time)
}

/** Whoever submits it anew pays for another errand, so a refusal gives back what was paid. */
export function review(order: ErrandOrder, reason = '', time = now()) {
  mustBe(order, 'review')
  order.reason = reason
  if (reason) order.paidCents = 0
  moveErrand(order, reason ? 'refused' : 'open', '审核时间', time)
}

export function grab(order: ErrandOrder, courier_id: number, time = now()) {
  if (order.user_id === courier_id) throw new Refusal(2000, '不能接自己发布的订单')
  mustBeOpen(order)
  order.courier_id = courier_id
  moveErrand(order, 'taken', '接单时间', time)
}

/** The courier has the goods, and has paid `priceCents` for what was to be bought. */
export function confirmGoods(order: ErrandOrder, photos: string[], priceCents = order.priceCents, time = now()) {
  mustBe(order, 'taken')
  order.photos = photos
  if (priceCents === order.priceCents) return moveErrand(order, 'underway', '取货时间', time)
  order.formerCents = order.priceCents
  order.priceCents = priceCents
  moveErrand(order, 'changed', '物品费修正时间', time)
}

export function settleDifference(order: ErrandOrder, time = now()) {
  order.paidCents += differenceOf(order)
  moveErrand(order, 'underway', '差价确认时间', time)
}

export function deliver(order: ErrandOrder, time = now()) {
  moveErrand(order, 'delivered', '送达时间', time)
}

/** Says what the publisher gets back. */
export function cancelErrand(order: ErrandOrder, isByCourier = false, time = now()) {
  mustBe(order, 'unpaid', 'review', 'refused', 'open', 'taken', 'changed')
  if (isPaying(order)) throw new Refusal(2000, '支付结果确认中，请稍后再试')
  const damages = damagesOf(order)
  const back = order.paidCents - (isByCourier ? 0 : damages)
  if (isByCourier) order.damagesCents = damages
  order.paidCents -= back
  // A correction that nobody agreed to is void.
  order.priceCents = order.formerCents ?? order.priceCents
  order.formerCents = undefined
  moveErrand(order, 'cancelled', '取消时间', time)
  return back ? `订单已取消，${yuanText(back)}元将原路退回` : '订单已取消'
}
