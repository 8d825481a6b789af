// The orders of the benefits: goods for points, goods of an activity, and prizes.
import { randomInt } from 'node:crypto'
import { Refusal } from './answers'
import { now } from './clock'
import type { Destination } from './records/addresses'
import { byId, type Fact } from './region'
import type { User } from './region/users'

export const ExchangeStatus = { toShip: 1, shipped: 2, toUse: 3, done: 4, cancelled: 5 } as const

export interface Exchange {
  id: number
  user_id: number
  item: Fact<'rewards'>
  /** 0 for what an activity gave. */
  points: number
  note: string
  /** A copy. Missing for what is used at a shop. */
  address?: Destination
  /** An `ExchangeStatus`. */
  status: number
  /** What has happened to it, from its placing on. */
  history: { title: string; time: number }[]
  /** What the user shows at the counter. */
  code: string
}

const exchanges: Exchange[] = []

/** What belongs to a shop or a company is used there, all else is sent home. */
export const isSent = ({ shop_id, company_id }: Fact<'rewards'>) => !shop_id && !company_id

/** Refuses delivered goods without an address. Whoever calls takes the points and the stock afterwards. */
export function placeExchange(user: User, content: Pick<Exchange, 'item' | 'points' | 'note' | 'address'>) {
  if (isSent(content.item) && !content.address) throw new Refusal(2000, '请选择收货地址')
  const exchange: Exchange = {
    ...content,
    id: 7901 + exchanges.length,
    user_id: user.id,
    status: isSent(content.item) ? ExchangeStatus.toShip : ExchangeStatus.toUse,
    history: [{ title: '下单时间', time: now() }],
    code: String(randomInt(1e11, 1e12)),
  }
  exchanges.push(exchange)
  return exchange
}

/** The newest first. */
export const exchangesOf = (user: User) => exchanges.filter(({ user_id }) => user_id === user.id).toReversed()

export const exchangeOf = (user: User, id: number | string) => byId(exchangesOf(user), id)
