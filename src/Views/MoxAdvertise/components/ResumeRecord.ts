/*
 * Describes the data of a résumé as nested records: one part about the person, lists for
 * intentions, work, education, projects and skills, and a text of self-assessment. The personal
 * part is a type parameter, so a view that gets other personal fields can replace it and share the
 * rest.
 */
import type { Id } from '@/utils/values'

/** Whose résumé it is. */
export interface ResumeInfo {
  user_name?: string
  user_pic?: string
  user_phone?: string
  sex?: string
  /** The age. */
  year?: Id
  experience_name?: string
  education?: string
  living_city_name?: string
  living_region_name?: string
}

interface ResumeIntention {
  id?: Id
  settle_name?: string
  job_name?: string
  report_duty_time?: string
  hope_city?: string
  job_trade?: string
  money_area?: string
  current_status?: string
}

/**
 * Start and end are texts, to be shown as they come; nothing here promises a format that could be
 * computed with.
 */
interface ResumeWork {
  id?: Id
  company_name?: string
  work_start_time?: string
  work_end_time?: string
  job_name?: string
  work_duty?: string
}

interface ResumeEducation {
  id?: Id
  school_name?: string
  education_start_time?: string
  education_end_time?: string
  education?: string
  specialty?: string
}

interface ResumeProject {
  id?: Id
  project_name?: string
  project_start_time?: string
  project_end_time?: string
  position?: string
  project_detail?: string
}

interface ResumeSkill {
  id?: Id
  major_name?: string
  get_time?: string
}

/** A résumé, whoever looks at it. */
export interface ResumeRecord<Info = ResumeInfo> {
  base_info: Info
  /**
   * A list like the others, so it may be empty and code that wants one intention has to pick it.
   */
  intention_info: ResumeIntention[]
  work_experience: ResumeWork[]
  education_experience: ResumeEducation[]
  project_experience: ResumeProject[]
  vocational_skills: ResumeSkill[]
  assessment_self: string
}
