/*
 * Sends an analytics event with the job's company and name, '' where left out; `details` come last
 * and may replace them.
 */
import { track } from '@/store/track'
import type { JobDetailRecord } from './JobDetailRecord'

/** An analytics event about a job. */
export function trackJob(event: string, { company_info, job_detail }: JobDetailRecord, details = {}) {
  const { company_id = '', company_name = '' } = company_info ?? {}
  track(event, {
    KX_Key_ResumeCompanyID: String(company_id),
    KX_Key_ResumeCompanyName: company_name,
    KX_Key_JobName: job_detail?.job_name ?? '',
    ...details,
  })
}
