import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { serve, serveUser } from '../answers'
import { now } from '../clock'
import { resumesOf } from '../records/resumes'
import { firmOf, isEmployer } from '../recruiters'
import { byId, region, timeOf, type Fact } from '../region'

/** 1 to come, 2 running, 3 over. */
const statusOf = (fair: Fact<'jobFairs'>) => (now() < timeOf(fair.starts_at) ? 1 : now() < timeOf(fair.ends_at) ? 2 : 3)

serve(RecruitmentApi.jobFairUnStart, ({ job_fair_id }) => {
  const fair = byId(region.jobFairs, job_fair_id)
  const status = statusOf(fair)
  return { jobFair_id: fair.id, jobFair_title: fair.name, jobFair_status: status, fair_status: status }
})

serveUser(RecruitmentApi.checkIsJoinFair, ({ job_fair_id }, user) => {
  const { company_ids, resume_ids } = byId(region.jobFairs, job_fair_id)
  const hasJoined = isEmployer(user)
    ? company_ids.includes(firmOf(user)!.id)
    : resumesOf(user).some(({ id }) => resume_ids.includes(id))
  return { is_join_fair: hasJoined ? 1 : 2 }
})
