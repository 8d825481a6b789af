/*
 * Asks for a fair's announcement, once through `askFair` or as a component's loaded state through
 * `useFair`, which asks again when the id changes.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { useLoad } from '@/hooks/useLoad'
import type { Id } from '@/utils/values'

export interface FairInfo {
  jobFair_title?: string
  /** An `EventStatus`. */
  fair_status?: Id
  info_pic?: string
  /** What a seeker pays for the entry. */
  personal_entry_cost?: Id
}

export const askFair = (job_fair_id: Id) => RecruitmentApi.jobFairUnStart<FairInfo>({ job_fair_id })

export const useFair = (jobFair_id: Id) => useLoad(() => askFair(jobFair_id), [jobFair_id])
