import { byId, region, type Fact } from '../region'
import { sampleUser, type User } from '../region/users'

interface Assistance {
  id: number
  user_id: number
  goods: Fact<'goods'>
  helper_ids: number[]
}

export const assistances: Assistance[] = []

/** A user's assistance begins with the first look at it. */
export function assistanceOf(user: User, goods: Fact<'goods'>) {
  const known = assistances.find((one) => one.user_id === user.id && one.goods === goods)
  if (known) return known
  const begun: Assistance = { id: 9701 + assistances.length, user_id: user.id, goods, helper_ids: [] }
  assistances.push(begun)
  return begun
}

export const friendsMissing = ({ goods, helper_ids }: Assistance) => (goods.activity?.friends ?? 0) - helper_ids.length

// The buyer lacks one more friend for the rice cooker.
const neighbours = region.people.filter(({ role }) => !role).map(({ id }) => id)
assistanceOf(sampleUser('buyer'), byId(region.goods, 2120)).helper_ids.push(...neighbours.slice(0, 3))
