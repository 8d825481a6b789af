import type { Id } from '../../../../utils/values'

/** A promotion of the job line, as its detail tells it. */
export interface PromotionActivityDetail {
  activity_title?: string
  /** The rules, as HTML. */
  activity_detail?: string
  join_type?: Id
  /** What one can earn by it. */
  income_money?: Id
  share_title?: string
  share_cover_pic?: string
}
