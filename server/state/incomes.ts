// What the town's orders earn the shops' owners, and whoever has brought the buyer.
import { IncomeState, ModuleType } from '@/utils/numberings'
import { now } from '../clock'
import { errandOrders, errandsCarriedBy } from './errandBook'
import { homeOrders } from './homeOrderBook'
import { isBought, totalsOf as homeTotalsOf, type HomeOrder } from './homeOrders'
import { inviteeAt } from './invitees'
import { goodsOrders } from './orderBook'
import { keptLines, sellerOf, type GoodsOrder, type OrderLine } from './orders'
import { earnedBy, proOrdersServedBy } from './proOrders'
import { commissionOf } from '../records/goodsDetail'
import { paidFor } from './refunds'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { isShopkeeper, membersOf } from './shopkeepers'

export interface Income {
  title: string
  cents: number
  time: number
  /** An `IncomeState`. */
  state: number
  /** Once its order is done. */
  usedAt?: number
  /** Only where the user may open it. The `type` is its line's `ModuleType`. */
  order?: { id: number; user_id: number; type: number }
  /** Whose deeds have earned it, as the user's guest or as a member of the team. */
  from?: { user_id: number; as: 'guest' | 'member' }
  /** The promotion that pays it. */
  activity_id?: number
}

const WEEK = 7 * 24 * 3_600_000
/** So much of what a member of the team earns, the platform pays their leader on top. */
const TEAM_SHARE = 0.1

export const teamRewardOf = ({ title, cents }: Pick<Income, 'title' | 'cents'>) => ({
  title: `团队奖励：${title}`,
  cents: Math.floor(cents * TEAM_SHARE),
})

const paidOrders = () => goodsOrders().filter(({ pay_type }) => pay_type !== undefined)
const placedAt = ({ history }: GoodsOrder) => history[0].time

/** What has come can be withdrawn a week later. */
export const stateSince = (time: number) => (now() < time + WEEK ? IncomeState.credited : IncomeState.withdrawable)

/** When all of an order was used, or could no longer be. */
const endOf = ({ history }: GoodsOrder) =>
  history.findLast(({ title }) => title === '完成时间' || title === '过期时间')?.time

/** Money comes when the order is over. What is refunded earns nothing. */
function stateOf(order: GoodsOrder, kept: OrderLine[]) {
  if (!kept.length) return IncomeState.refunded
  const end = endOf(order)
  return end ? stateSince(end) : IncomeState.uncredited
}

const buyerOf = ({ id, user_id }: { id: number; user_id: number }) => ({ id, user_id })

/** An owner's part of what was paid. Rounded one after the other, the parts of several make up the whole. */
function partOf({ id }: User, order: GoodsOrder, lines: OrderLine[]) {
  const upTo = (last: number) =>
    paidFor(
      order,
      lines.filter((line) => sellerOf(line).owner_id <= last),
    )
  return upTo(id) - upTo(id - 1)
}

const soldBy = (user: User): Income[] =>
  paidOrders().flatMap((order) => {
    const isOwn = (line: OrderLine) => sellerOf(line).owner_id === user.id
    const lines = order.lines.filter(isOwn)
    if (!lines.length) return []
    const kept = keptLines(order)
    return {
      title: `“${lines[0].ware.name}”${lines.length > 1 ? '等' : ''}订单收入`,
      cents: partOf(user, order, kept.some(isOwn) ? kept : order.lines),
      time: placedAt(order),
      usedAt: endOf(order),
      state: stateOf(order, kept.filter(isOwn)),
      order: { ...buyerOf(order), type: ModuleType.shops },
    }
  })

const paidHomeOrders = () => homeOrders().filter(({ pay_type }) => pay_type)

/** As `stateOf`, with the times. */
function progressOf({ state, history }: HomeOrder) {
  const usedAt = state === 'done' ? history.at(-1)!.time : undefined
  const waits = state === 'cancelled' ? IncomeState.refunded : IncomeState.uncredited
  return { time: history[0].time, usedAt, state: usedAt ? stateSince(usedAt) : waits }
}

/** At people's homes. */
const doneAtHomesBy = (user: User): Income[] =>
  paidHomeOrders()
    .filter(({ shop_id }) => shop_id && byId(region.shops, shop_id).owner_id === user.id)
    .map((order) => ({
      title: `“${order.bought?.service.name ?? order.need?.text.slice(0, 12)}”服务收入`,
      cents: homeTotalsOf(order).agreed,
      ...progressOf(order),
      order: { ...buyerOf(order), type: ModuleType.homeServices },
    }))

/** By having brought who bought it. */
const recommendedBy = (user: User): Income[] =>
  [
    ...paidOrders().flatMap((order) =>
      order.lines.map((line) => ({
        title: `推荐“${line.ware.name}”`,
        cents: commissionOf(line.cents) * line.goods_num,
        time: placedAt(order),
        usedAt: endOf(order),
        state: stateOf(
          order,
          keptLines(order).filter((one) => one === line),
        ),
        from: { user_id: order.user_id, as: 'guest' as const },
      })),
    ),
    ...paidHomeOrders()
      .filter(isBought)
      .map((order) => ({
        title: `推荐“${order.bought.service.name}”`,
        cents: commissionOf(order.bought.cents) * order.bought.count,
        ...progressOf(order),
        from: { user_id: order.user_id, as: 'guest' as const },
      })),
  ].filter(({ from, time }) => inviteeAt(from.user_id, time)?.inviter_id === user.id)

const earnedByTeam = (leader: User): Income[] =>
  membersOf(leader)
    .filter(isShopkeeper)
    .flatMap((member) =>
      recommendedBy(member).map((income) => ({
        ...income,
        ...teamRewardOf(income),
        from: { user_id: member.id, as: 'member' },
      })),
    )

/** As a courier: the fee, and what they have laid out for the goods. */
const carriedBy = (user: User): Income[] =>
  errandsCarriedBy(user)
    .filter(({ state }) => state !== 'cancelled')
    .map(({ goods, history, state, feeCents, priceCents = 0, formerCents }) => {
      const { time } = history.at(-1)!
      return {
        title: `“${goods}”捎货收入`,
        cents: feeCents + (state === 'changed' ? formerCents! : priceCents),
        time,
        state: state === 'delivered' ? stateSince(time) : IncomeState.uncredited,
      }
    })

/** Whoever has given up an errand pays the other. Its publisher does so out of the fee. */
const damagesOf = ({ id }: User): Income[] =>
  errandOrders().flatMap(({ courier_id, user_id, goods, history, state, paidCents, damagesCents = 0 }) => {
    if (state !== 'cancelled' || !courier_id) return []
    const cents = id === courier_id ? paidCents - damagesCents : id === user_id ? damagesCents : 0
    const { time } = history.at(-1)!
    const isOwed = cents < 0
    return cents
      ? { title: `“${goods}”违约金`, cents, time, state: isOwed ? IncomeState.withdrawable : stateSince(time) }
      : []
  })

/** As an expert. */
const advisedBy = (user: User): Income[] =>
  proOrdersServedBy(user).map((order) => {
    const done = order.state === 'done' ? order.history.at(-1)!.time : undefined
    return {
      title: `“${order.service.name}”服务收入`,
      cents: earnedBy(order),
      time: done ?? order.history[0].time,
      usedAt: done,
      state: done ? stateSince(done) : order.state === 'cancelled' ? IncomeState.refunded : IncomeState.uncredited,
    }
  })

export const orderIncomesOf = (user: User) => [
  ...soldBy(user),
  ...doneAtHomesBy(user),
  ...carriedBy(user),
  ...damagesOf(user),
  ...advisedBy(user),
  ...(isShopkeeper(user) ? [...recommendedBy(user), ...earnedByTeam(user)] : []),
]
