import type { Id } from '@/utils/values'

/** A promotion of the job line, as its list tells it. */
export interface PromotionActivityEntry {
  id: Id
  /** A `PromotionKind`. */
  activity_type?: Id
  /** A `PromotionStatus`. */
  activity_status?: Id
  activity_title?: string
  activity_cover_pic?: string
  show_time_info?: string
  recommend_income?: string
  /** Who may take part. */
  join_type?: Id
}

/** The same as its detail tells it. */
export interface PromotionActivityDetail extends Pick<PromotionActivityEntry, 'activity_title' | 'join_type'> {
  /** The rules, as HTML. */
  activity_detail?: string
  /** What one can earn by it. */
  income_money?: Id
  share_title?: string
  share_cover_pic?: string
}
