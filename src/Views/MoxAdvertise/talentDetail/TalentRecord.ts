import type { Id } from '@/utils/values'
import type { ResumeInfo, ResumeRecord } from '../components/ResumeRecord'

export interface TalentInfo extends ResumeInfo {
  /** As the résumé has it. */
  resume_username?: string
  lately_time?: string
  /** When they were last here. */
  time?: string
  is_top_info?: Id
  is_follow?: Id
  is_collect?: Id
  /** 1 until the company has got the contact. */
  is_hide_phone?: Id
  /** Of part-time work: the job, how it is paid and where. */
  time_job_name?: string
  settle_name?: string
  region_name?: string
  create_time?: string
  hope_job?: string
}

/** A résumé, as employers see it. */
export interface TalentRecord extends ResumeRecord<TalentInfo> {
  is_top_info: Id
  /** How many contacts the company can still see for free. */
  look_resume_num: Id
  /** 3: invited to an interview. */
  resume_status: Id
}
