// Who takes part in the promotions of the job line.
import { marks } from './marks'
import { region } from '../region'
import type { User } from '../region/users'
import { incomesOf } from './wallet'

/** Who has invited people for which promotion. */
export const invitersOf = marks()

/** Those for which the user has invited somebody, or that have paid them. */
export function promotionsOf(user: User) {
  const paid = new Set(incomesOf(user).map(({ activity_id }) => activity_id))
  return region.promotions.filter(({ id }) => paid.has(id) || invitersOf.has(user, id))
}
