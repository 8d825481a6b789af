import type { JobListItem } from '@/components/cards/JobCards'
import { jobShare } from '@/components/share/jobShare'
import type { Id } from '@/utils/values'

export interface PromotionJob extends JobListItem {
  /** Who offers it, where that is no company. */
  user_name?: string
  /** For whoever recommends it. */
  predict_income_money?: Id
  share_link_id?: Id
}

export function shareOfJob(job: PromotionJob) {
  const { job_name = '', money_area = '' } = job
  const employer = job.company_name || job.user_name || ''
  return jobShare(
    { ...job, type: job.position_type, place: job.city_name },
    `${employer.replace(/有限责任公司|有限公司/g, '')}正在招聘${job_name}${money_area}`,
    { company_name: employer },
  )
}
