// What can be had for points or in an activity, what was won, and how it is ordered.
import { BenefitsApi } from '@/api/BenefitsApi'
import { ExchangeOrderStatus } from '@/utils/numberings'
import { pageOf, Refusal, serve, serveUser } from '../answers'
import { exchangesOf, isSent, placeExchange, type Exchange } from '../state/exchanges'
import { pointsOf } from '../state/points'
import { winsOf } from '../state/prizes'
import { addressBookOf, addressRecord } from '../records/addresses'
import { costOf } from '../records/exchanges'
import { leftOf, prizeRecord, rewardDetail, rewards, winRecord } from '../records/rewards'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'

type Item = Fact<'rewards'>

/**
 * The filter builds a new array on each call but hands out the rows of `region.rewards`
 * themselves. A count changed on a found prize is therefore kept.
 */
const prizes = () => region.rewards.filter(({ kind }) => kind === 'prize')

// The list of goods for points is in search.ts: the search through all lines asks for it, too.

serve(BenefitsApi.getChangeGoodsList, ({ activity_id, page, limit }) => {
  // The activity's id may arrive as text, so it is turned into a number before the strict
  // comparison.
  const offered = prizes().filter((prize) => prize.activity_id === Number(activity_id) && !prize.is)
  return pageOf(offered.map(prizeRecord), page, limit)
})

serveUser(BenefitsApi.getPrizeList, ({ page, limit }, user) => pageOf(winsOf(user).map(winRecord), page, limit))

serve([BenefitsApi.getExchangeGoodsInfo, BenefitsApi.getChangeGoodsInfo], ({ goods_id, log_id }, user) => {
  const item = byId(region.rewards, goods_id)
  // A win is looked up only among the asking user's own. Without a user or a matching `log_id`
  // there is none, and `is_receive` below becomes 2. For a gift, 100 points against a price of 120
  // give `is_enough_exchange` 2, while exactly 120 give 1.
  const win = user && winsOf(user).find(({ id }) => id === Number(log_id))
  return {
    ...rewardDetail(item),
    ...(user && item.kind === 'gift' && { is_enough_exchange: pointsOf(user) < (item.points ?? 0) ? 2 : 1 }),
    is_receive: win?.order_id ? 1 : 2,
  }
})

/**
 * Throws instead of answering, so callers run it before they show a checkout and again before they
 * place an order: the last piece may go between the two requests.
 */
function mustBeLeft(user: User, item: Item) {
  if (leftOf(item) <= 0) throw new Refusal(2000, '已兑完，看看其他商品吧')
  // Cancelled orders give the user their share back: with a limit of 2, one open and one cancelled
  // order count as 1. Items are compared by identity, so `item` must be the very row the order
  // holds.
  const had = exchangesOf(user).filter(
    (one) => one.item === item && one.status !== ExchangeOrderStatus.cancelled,
  ).length
  // A limit of 0 or none at all means that one user may have any number.
  if (item.limit && had >= item.limit) throw new Refusal(2000, `每人限兑${item.limit}份，您已兑换过`)
}

/** What a checkout shows. The address comes as a record for points, else as a text with the rest of it beside. */
function toConfirm(user: User, item: Item, cost: Pick<Exchange, 'points' | 'bags'>) {
  const { goods_type, cover_pic, goods_name, goods_label } = rewardDetail(item)
  // The first address of the book is the suggestion. It is left out for goods that are not sent,
  // and an empty book gives undefined as well.
  const address = addressRecord(isSent(item) ? addressBookOf(user, 'shops').at(0) : undefined)
  const goods = { goods_type, cover_pic, goods_name, delivery_way: '' }
  // Zero points choose the second form, which is why the prize handlers below pass `points: 0`.
  return cost.points
    ? { ...goods, exchange_integral: cost.points, address_info: address.address_id ? address : '' }
    : { ...goods, goods_label, order_amount: costOf(cost).order_amount, ...address }
}

interface Form {
  address_id: string
  user_note: string
}

function order(user: User, item: Item, cost: Pick<Exchange, 'points' | 'bags'>, { address_id, user_note: note }: Form) {
  const chosen = addressBookOf(user, 'shops').find(({ id }) => id === Number(address_id))
  // The order gets its own copy, so a later edit in the address book does not change where it
  // goes.
  const address = isSent(item) ? structuredClone(chosen) : undefined
  return { order_id: placeExchange(user, { item, ...cost, note, address }).id }
}

serveUser(BenefitsApi.getExchangeOrderInfo, ({ goods_id }, user) => {
  const reward = byId(rewards(), goods_id)
  mustBeLeft(user, reward)
  return toConfirm(user, reward, reward)
})

serveUser(BenefitsApi.addExchangeGoods, ({ goods_id, ...form }, user) => {
  const reward = byId(rewards(), goods_id)
  mustBeLeft(user, reward)
  // Ordering comes before the counts are changed: if it is refused, for example for want of an
  // address, the stock stays as it was.
  const ordered = order(user, reward, { points: reward.points }, form)
  reward.stock -= 1
  reward.taken += 1
  return ordered
})

const TO_CONFIRM = '1'

// Both operations share this handler, and `order_type` decides whether the checkout is shown or
// the order is placed.
serveUser([BenefitsApi.getActivityOrderInfo, BenefitsApi.exchangeGoods], ({ order_type, id, ...form }, user) => {
  const prize = byId(
    prizes().filter(({ bags }) => bags),
    id,
  )
  mustBeLeft(user, prize)
  const cost = { points: 0, bags: prize.bags }
  if (order_type === TO_CONFIRM) return toConfirm(user, prize, cost)
  const ordered = order(user, prize, cost, form)
  // A prize may have no count yet, so its first order makes it 1.
  prize.taken = (prize.taken ?? 0) + 1
  return ordered
})

serveUser([BenefitsApi.getPrizeOrderInfo, BenefitsApi.receivePrize], ({ order_type, id, ...form }, user) => {
  const win = byId(winsOf(user), id)
  if (win.order_id) throw new Refusal(2000, '奖品已领取，可在兑换订单中查看')
  if (order_type === TO_CONFIRM) return toConfirm(user, win.prize, { points: 0 })
  const ordered = order(user, win.prize, { points: 0 }, form)
  // This link marks the win as claimed: the check above refuses a second order by it, and the
  // goods page then reports `is_receive` 1.
  win.order_id = ordered.order_id
  return ordered
})
