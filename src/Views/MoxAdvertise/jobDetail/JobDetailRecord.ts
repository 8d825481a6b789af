import type { JobListItem } from '@/components/cards/JobCards'
import type { Id } from '@/utils/values'
import type { JobCompany } from '../components/JobCompanyRow'

export interface JobDetailRecord {
  job_detail?: {
    job_name?: string
    money_area?: string
    is_top_info?: Id
    lately_time?: string
    page_view?: Id
    experience_name?: string
    education?: string
    /** The function, as "厨师". */
    classify_name?: string
    shop_name?: string
    city_name?: string
    upload_time?: string
    is_attestation?: Id
    firm_abbreviation?: string
    share_link_id?: Id
    work_address?: { address?: string }
    video_path?: string
    video_cover_path?: string
    /** Covers the video where it has no cover of its own. */
    video_pic?: string
  }
  /** What is asked of who applies. */
  job_deions?: {
    classify_name?: string
    /** How many are wanted; 0 = any number. */
    job_num?: Id
    report_duty_time?: string
    /** The age. */
    year?: string
    sex?: string
    marital_status?: string
    describe?: string
    education?: string
    /** Of part-time work. */
    job_trade?: string
    upload?: string
    work_time?: string
    settlement_period_name?: string
  }
  work_address?: { address?: string; work_distance?: Id; lng?: Id; lat?: Id }
  benefits?: string[]
  company_info?: JobCompany
  recommend_list?: JobListItem[]
  is_collect?: Id
  /** 1: a résumé of the user's has been delivered. */
  is_week_send?: Id
  shopkeeper_income?: Id
}
