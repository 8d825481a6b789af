import type { Id } from '../../../utils/values'

export interface TalentInfo {
  /** As the résumé has it. */
  resume_username?: string
  user_name?: string
  user_pic?: string
  sex?: string
  /** The age. */
  year?: Id
  experience_name?: string
  education?: string
  lately_time?: string
  living_city_name?: string
  living_region_name?: string
  /** When they were last here. */
  time?: string
  is_top_info?: Id
  is_follow?: Id
  is_collect?: Id
  /** 1 until the company has got the contact. */
  is_hide_phone?: Id
  user_phone?: string
  /** Of part-time work: the job, how it is paid and where. */
  time_job_name?: string
  settle_name?: string
  region_name?: string
  create_time?: string
  hope_job?: string
}

interface Intention {
  settle_name?: string
  job_name?: string
  report_duty_time?: string
  hope_city?: string
  job_trade?: string
  money_area?: string
  current_status?: string
}

/** A résumé, as employers see it. */
export interface TalentRecord {
  base_info: TalentInfo
  is_top_info: Id
  /** How many contacts the company can still see for free. */
  look_resume_num: Id
  /** 3: invited to an interview. */
  resume_status: Id
  intention_info: Intention[]
  work_experience: {
    company_name?: string
    work_start_time?: string
    work_end_time?: string
    job_name?: string
    work_duty?: string
  }[]
  education_experience: {
    school_name?: string
    education_start_time?: string
    education_end_time?: string
    education?: string
    specialty?: string
  }[]
  project_experience: {
    project_name?: string
    project_start_time?: string
    project_end_time?: string
    position?: string
    project_detail?: string
  }[]
  vocational_skills: { major_name?: string; get_time?: string }[]
  assessment_self: string
}
