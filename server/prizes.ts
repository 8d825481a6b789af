// What users have won: in the activities of the benefits, and in the lotteries of shops.
import { byId, region, type Fact } from './region'
import type { User } from './region/users'

export type Prize = Fact<'rewards'>

interface Win {
  id: number
  user_id: number
  prize: Prize
  /** None for what a shop's lottery gave. */
  activity_id?: number
  /** The order by which it was claimed. */
  order_id?: number
}

const wins: Win[] = []

export function winPrize(user: User, prize_id: number, activity_id?: number) {
  const id = 9901 + wins.length
  wins.push({ id, user_id: user.id, prize: byId(region.rewards, prize_id), activity_id })
  return id
}

/** The newest first. */
export const winsOf = (user: User) => wins.filter(({ user_id }) => user_id === user.id).toReversed()
