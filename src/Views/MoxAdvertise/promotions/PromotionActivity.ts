import type { Due } from '@/components/payment/paidOrders'
import { ModuleType, PromotionStatus } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** An employer pays whoever recommends a job, out of a budget. */
export interface PromotionActivityRecord {
  id: Id
  /** By which it is paid. */
  order_id?: Id
  activity_title?: string
  /** A `PromotionStatus`. */
  activity_status?: Id
  share_job_num?: Id
  receive_resume_num?: Id
  /** How often one person is rewarded in a day. */
  share_job_send_resume_shopkeeper_day_num?: Id
  // In yuan
  activity_budget?: Id
  surplus_money?: Id
  share_job_send_resume_money?: Id
  /** What is due. */
  show_money?: Id
  start_time?: string
  end_time?: string
  end_reason?: string
  cancel_reason?: string
}

export const budgetOf = (order_id?: Id): Due => ({ line: ModuleType.jobs, order_id, part: 'promotion' })

export const STATUSES = new Map<number, { name: string; ink: string }>([
  [PromotionStatus.unpaid, { name: '待支付', ink: '#004d00' }],
  [PromotionStatus.toCome, { name: '未开始', ink: '#00cccc' }],
  [PromotionStatus.running, { name: '进行中', ink: '#006699' }],
  [PromotionStatus.over, { name: '已结束', ink: '#cc6600' }],
  [PromotionStatus.cancelled, { name: '已取消', ink: '#d6d6c2' }],
])
