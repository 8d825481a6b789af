// A seeker's résumés, as far as a job asks for them, and their delivery.
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { ResumeKind } from '../../src/utils/numberings'
import { pageOf, serveUser } from '../answers'
import { deliver, deliveryTo } from '../deliveries'
import { openJobs } from '../records/jobs'
import { completionOf, fullTimeResume, LEAST_COMPLETE, resumeKind, resumesOf } from '../records/resumes'
import { byId, region } from '../region'

serveUser(RecruitmentApi.getUserResumeNumInfo, (_, user) => {
  const count = (kind: number, isOff = false) =>
    resumesOf(user).filter((resume) => resumeKind(resume) === kind && !!resume.isOff === isOff).length
  return {
    full_time_resume_num: fullTimeResume(user) ? 1 : 0,
    part_time_resume_num: count(ResumeKind.partTime),
    under_part_time_resume_num: count(ResumeKind.partTime, true),
    odd_job_resume_num: count(ResumeKind.quick),
    under_odd_job_resume_num: count(ResumeKind.quick, true),
  }
})

serveUser(RecruitmentApi.getUserResumeCompletion, (_, user) => {
  const resume = fullTimeResume(user)
  return { completion_ratio: resume ? completionOf(resume) : 0, resume_min_completion: LEAST_COMPLETE }
})

serveUser(RecruitmentApi.myResumeList, ({ page = '1', limit = '100' }, user) => {
  const rows = resumesOf(user).map((resume) => ({
    resume_id: resume.id,
    resume_name: resume.title,
    resume_type: resumeKind(resume),
    is_default: resume.default ? 1 : 2,
    status: resume.isOff ? 2 : 1,
    off_resume_type: 0,
  }))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.checkIsSendResume, ({ job_id }, user) => ({
  is_send_resume: deliveryTo(byId(region.jobs, job_id), user) ? 1 : 2,
}))

serveUser(RecruitmentApi.addDeliveryResume, ({ resume_id, job_id }, user) => {
  const hasRoom = deliver(user, byId(resumesOf(user), resume_id), byId(openJobs(), job_id))
  return { is_can_send: hasRoom ? 1 : 2 }
})
