// The promotions of the job line: who brings people to it earns rewards.
import { EventStatus, PromotionKind, PromotionStatus } from '../src/utils/numberings'
import { marks } from './marks'
import { centsOf, sumOf } from './money'
import { eventStatus } from './records/events'
import { byId, region, type Fact } from './region'
import type { User } from './region/users'
import { incomesOf } from './wallet'

export type Promotion = Fact<'promotions'>

export const promotionById = (id: number | string) => byId(region.promotions, id)

export const promotionKind = ({ kind }: Promotion) => PromotionKind[kind as keyof typeof PromotionKind]

const byTime = {
  [EventStatus.toCome]: PromotionStatus.toCome,
  [EventStatus.running]: PromotionStatus.running,
  [EventStatus.over]: PromotionStatus.over,
}

export const promotionStatus = (promotion: Promotion) =>
  promotion.state ? PromotionStatus[promotion.state as keyof typeof PromotionStatus] : byTime[eventStatus(promotion)]

/** What one person can bring, if they do all that is rewarded. */
export const mostCents = ({ rewards, active = [] }: Promotion) =>
  sumOf(Object.values(rewards), ([money]) => centsOf(money)) + sumOf(active, ({ money }) => centsOf(money))

/** What shopkeepers find. Nobody else sees what an employer hasn't paid for, or has ended. */
export const openPromotions = () =>
  region.promotions.filter(
    (one) =>
      !one.firm_id ||
      [PromotionStatus.toCome, PromotionStatus.running].some((status) => status === promotionStatus(one)),
  )

/** Who has invited people for which promotion. */
export const invitersOf = marks()

/** Those for which the user has invited somebody, or that have paid them. */
export function promotionsOf(user: User) {
  const paid = new Set(incomesOf(user).map(({ activity_id }) => activity_id))
  return region.promotions.filter(({ id }) => paid.has(id) || invitersOf.has(user, id))
}
