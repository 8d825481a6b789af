/*
 * Turns an opened job into the record the share components take. `jobShare` gets the merged job
 * fields, a title made of firm, job, pay and platform, and a short company record.
 */
import { jobShare } from '@/components/share/jobShare'
import type { ShareRecord } from '@/components/share/prepareShare'
import { AppStore } from '@/store/AppStore'
import type { Id } from '@/utils/values'
import type { JobDetailRecord } from './JobDetailRecord'

interface Opened {
  job_id: Id
  type?: Id
  city_name?: string
  experience_name?: string | null
  education?: string | null
}

/**
 * What the job record says of name, pay and benefits goes over the same fields in `opened`.
 */
export function shareOf(opened: Opened, job: JobDetailRecord): ShareRecord {
  const { job_detail: detail = {}, company_info: company = {}, benefits } = job
  const { firm_abbreviation = '', job_name = '', money_area = '', share_link_id } = detail
  const platform = AppStore.getState().LoginReducer.appUserInfo?.platform_name ?? ''
  // With `||` an empty city name gives way to the work address as well.
  const place = opened.city_name || job.work_address?.address
  const shared = jobShare(
    { ...opened, place, job_name, money_area, benefits, share_link_id },
    `${firm_abbreviation}招${job_name}（${money_area}）【${platform}】`,
    {
      company_name: company.company_name || company.user_name,
      company_quailty: company.company_quailty,
      company_scale: company.company_scale,
      company_trade: company.company_trade,
      is_attestation: company.is_attestation,
    },
  )
  return { ...shared, noProcessTitle: true }
}
