// The promotions of the job line: who brings people to it earns rewards.
import { EventStatus, PromotionKind, PromotionStatus } from '@/utils/numberings'
import { centsOf, sumOf } from '../money'
import { byId, region, type Fact } from '../region'
import { eventStatus } from './events'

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

/** What a job's promotions pay for one person, if they do all that is rewarded. */
export const centsByJob = (job_id: number) =>
  sumOf(
    region.promotions.filter(
      (one) => one.job_ids?.includes(job_id) && promotionStatus(one) === PromotionStatus.running,
    ),
    mostCents,
  )
