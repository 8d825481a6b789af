import { ChatFromType, openChat } from '@/components/chat/openChat'
import { JobKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import type { JobDetailRecord } from './JobDetailRecord'

/** A seeker writes, about a job. */
const BY_SEEKER = { message_type: 1, chatResumeType: 1 }

/** Within a deed: opens the chat with who offers the job, where its card lies ready to be sent. */
export function chatAboutJob(job_id: Id, type: Id | undefined, job: JobDetailRecord) {
  const { job_detail = {}, company_info = {}, job_deions, work_address, benefits } = job
  const { job_name, money_area, upload_time, experience_name, education, city_name, is_attestation } = job_detail
  return openChat({
    fromType: ChatFromType.job,
    id: job_id,
    infoShow: true,
    ...BY_SEEKER,
    customData: {
      job_id,
      position_type: type,
      job_name,
      money_area,
      upload_time,
      experience_name,
      education,
      province_name: city_name,
      city_name,
      is_attestation,
      company_name: company_info.company_name || company_info.user_name,
      company_phone: company_info.company_phone,
      settlement_period: job_deions?.settlement_period_name,
      address: work_address?.address,
      ...(int(type) === JobKind.fullTime && { benefits }),
    },
  })
}
