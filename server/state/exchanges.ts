// The orders of the benefits: goods for points, goods of an activity, and prizes.
import { randomInt } from 'node:crypto'
import { ExchangeOrderStatus } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now, schedule } from '../clock'
import { note } from '../notes'
import { spendPoints } from './points'
import { spendBags } from './prizes'
import { readyExchanges } from './readyExchanges'
import { addressBookOf, type Destination } from '../records/addresses'
import { firmContactId, firmOfJob } from '../records/firms'
import { worksAt } from '../records/shops'
import { byId, region, timeOf, type Fact } from '../region'
import { sampleUser, type User } from '../region/users'

const HOUR = 3_600_000
const TIME_TO_USE = 31 * 24 * HOUR

export interface Exchange {
  id: number
  user_id: number
  item: Fact<'rewards'>
  /** 0 for what an activity gave. */
  points: number
  /** What it cost instead, in an activity where bags are collected. */
  bags?: number
  note: string
  /** A copy. Missing for what is used at a shop. */
  address?: Destination
  /** An `ExchangeOrderStatus`. */
  status: number
  /** What has happened to it, from its placing on. */
  history: { title: string; time: number }[]
  /** What the user shows at the counter. */
  code: string
  /** Who has taken it there. */
  staff_id?: number
  cancelReason?: string
}

type Content = Pick<Exchange, 'item' | 'points' | 'bags' | 'note' | 'address'>

let all: Exchange[] | undefined

/** Made when first asked for: a test may still want to set the region's time. */
export const exchanges = () => (all ??= samples())

/** The shop or company where an item is used. What belongs to none is sent home. */
export const firmOf = ({ shop_id, company_id }: Fact<'rewards'>) => firmOfJob({ shop_id, company_id })

export const isSent = (item: Fact<'rewards'>) => !firmOf(item)

/** Above those of goods orders: the pages of the shops show either. */
const FIRST_ID = 790_001
const idAt = (place: number) => FIRST_ID + place
export const isExchange = (order_id: number | string) => Number(order_id) >= FIRST_ID

function newExchange(id: number, user: User, content: Content, time = now()) {
  const exchange: Exchange = {
    ...content,
    id,
    user_id: user.id,
    status: isSent(content.item) ? ExchangeOrderStatus.toShip : ExchangeOrderStatus.toUse,
    history: [{ title: '下单时间', time }],
    code: String(randomInt(1e11, 1e12)),
  }
  schedule(lastUseOf(exchange), () => {
    if (exchange.status === ExchangeOrderStatus.toUse) cancelExchange(exchange, '逾期未使用', lastUseOf(exchange))
  })
  return exchange
}

/** Takes what it costs. Refuses whoever lacks that, and delivered goods without an address. */
export function placeExchange(user: User, content: Content) {
  const { item, points, bags, address } = content
  if (isSent(item) && !address) throw new Refusal(2000, '请选择收货地址')
  if (points) spendPoints(user, points, `兑换“${item.name}”`)
  if (bags) spendBags(user, item.activity_id!, bags)
  const exchange = newExchange(idAt(exchanges().length), user, content)
  exchanges().push(exchange)
  return exchange
}

/** The newest first. */
export const exchangesOf = (user: User) =>
  exchanges()
    .filter(({ user_id }) => user_id === user.id)
    .toReversed()

export const exchangeOf = (user: User, id: number | string) => byId(exchangesOf(user), id)

export const exchangeById = (id: number | string) => byId(exchanges(), id)

export const lastUseOf = ({ history }: Exchange) => history[0].time + TIME_TO_USE

function move(exchange: Exchange, status: number, title: string, time = now()) {
  exchange.status = status
  exchange.history.push({ title, time })
}

function cancelExchange(exchange: Exchange, reason: string, time?: number) {
  exchange.cancelReason = reason
  move(exchange, ExchangeOrderStatus.cancelled, '取消时间', time)
}

export function shipExchange(exchange: Exchange, time?: number) {
  if (exchange.status !== ExchangeOrderStatus.toShip) throw new Refusal(2000, '该订单当前不能发货')
  move(exchange, ExchangeOrderStatus.toReceive, '发货时间', time)
}

export function receiveExchange(exchange: Exchange, time?: number) {
  if (exchange.status !== ExchangeOrderStatus.toReceive) throw new Refusal(2000, '该订单当前不能确认收货')
  move(exchange, ExchangeOrderStatus.done, '收货时间', time)
}

/** At the counter. */
export function redeemExchange(exchange: Exchange, time?: number) {
  if (exchange.status !== ExchangeOrderStatus.toUse) throw new Refusal(2000, '该核销码已使用或已失效')
  move(exchange, ExchangeOrderStatus.done, '核销时间', time)
}

const givesOut = (user: User, item: Fact<'rewards'>) =>
  item.shop_id
    ? worksAt(user, byId(region.shops, item.shop_id))
    : !!item.company_id && firmContactId(item.company_id) === user.id

/** Whether a user hands out anything that is won or exchanged. */
export const mayWriteOff = (user: User) => region.rewards.some((item) => givesOut(user, item))

/** What a code stands for that was shown to this user. */
export function exchangeShown(user: User, code: string) {
  const exchange = exchanges().find((one) => one.code === code.trim() && !isSent(one.item))
  if (!exchange) throw new Refusal(2000, '核销码不存在，请核对后重新输入')
  if (!givesOut(user, exchange.item)) throw new Refusal(2000, '该核销码不能在本店使用')
  return exchange
}

readyExchanges.forEach(({ item_id, state }, place) => {
  const item = byId(region.rewards, item_id)
  const firm = firmOf(item)
  const way = firm ? `with a code for ${firm.id} ${firm.name}` : 'sent home'
  if (state !== 'done') note('benefits', `${idAt(place)} ${item.name}`, `${state}: the buyer's exchange, ${way}`)
})

/** The buyer's, taken through the steps of any other. */
function samples() {
  const buyer = sampleUser('buyer')
  const address = addressBookOf(buyer, 'shops')[0]
  return readyExchanges.map(({ placed, item_id, state, note = '', points = 0, bags, reason = '' }, place) => {
    const item = byId(region.rewards, item_id)
    const time = timeOf(placed)
    const content = { item, points, bags, note, address: isSent(item) ? structuredClone(address) : undefined }
    const exchange = newExchange(idAt(place), buyer, content, time)
    if (state === 'cancelled') cancelExchange(exchange, reason, time + HOUR)
    else if (state !== 'new' && isSent(item)) shipExchange(exchange, time + 20 * HOUR)
    if (state === 'done') (isSent(item) ? receiveExchange : redeemExchange)(exchange, time + 44 * HOUR)
    return exchange
  })
}
