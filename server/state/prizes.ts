// What users have won: in the activities of the benefits, and in the lotteries of shops.
import { Refusal } from '../answers'
import { sumOf } from '../money'
import { note } from '../notes'
import { addPoints } from './points'
import { giveCoupon } from '../records/coupons'
import { byId, region, type Fact } from '../region'
import { sampleUser, type User } from '../region/users'

export type Prize = Fact<'rewards'>

export interface Win {
  id: number
  user_id: number
  prize: Prize
  /** None for what a shop's lottery gave. */
  activity_id?: number
  /** The order by which it was claimed. */
  order_id?: number
}

const wins: Win[] = []

export const prizesLeft = ({ stock = 0, taken = 0 }: Prize) => Math.max(0, stock - taken)

/** Points and coupons are the user's at once. Anything else waits to be claimed by the id that this returns. */
export function winPrize(user: User, prize_id: number, activity_id?: number) {
  const prize = byId(region.rewards, prize_id)
  prize.taken = (prize.taken ?? 0) + 1
  if (prize.points) return void addPoints(user, prize.points, `抽中“${prize.name}”`)
  if (prize.coupon_id) return void giveCoupon(user, byId(region.coupons, prize.coupon_id))
  if (prize.is) return
  const id = 9901 + wins.length
  wins.push({ id, user_id: user.id, prize, activity_id })
  return id
}

/** The newest first. */
export const winsOf = (user: User) => wins.filter(({ user_id }) => user_id === user.id).toReversed()

/** What lucky bags were got and, below 0, spent. */
const bags: { user_id: number; activity_id: number; count: number }[] = []

/** How many a user has to exchange in an activity of type "bag". */
export const bagsOf = (user: User, activity_id: number) =>
  sumOf(
    bags.filter((entry) => entry.user_id === user.id && entry.activity_id === activity_id),
    ({ count }) => count,
  )

export const addBags = (user: User, activity_id: number, count: number) =>
  void bags.push({ user_id: user.id, activity_id, count })

export function spendBags(user: User, activity_id: number, count: number) {
  const missing = count - bagsOf(user, activity_id)
  if (missing > 0) throw new Refusal(2000, `福袋不足，还差${missing}个`)
  addBags(user, activity_id, -count)
}

// Enough for one of the prizes, and one short of the next.
addBags(sampleUser('buyer'), 7761, 5)

// The buyer's prizes, the oldest first: those that were claimed, by their orders, and three that wait for it.
const won: [prize_id: number, order_id?: number][] = [
  [7789, 790015],
  [7778, 790018],
  [7784, 790021],
  [7776, 790024],
  [7789],
  [7783],
  [7777],
]
won.forEach(([prize_id, order_id], place) => {
  const prize = byId(region.rewards, prize_id)
  const id = 9901 + place
  wins.push({ id, user_id: sampleUser('buyer').id, prize, activity_id: prize.activity_id, order_id })
  if (!order_id) note('benefits', `${id} ${prize.name}`, "the buyer's prize, to be claimed")
})
