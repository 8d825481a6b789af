/*
 * Answers what a user is on the job market, which resumes they have and whether they take part in
 * a job fair. The handlers pick records out of the region by the user's id and turn what they find
 * into small numeric codes, mostly 1 for yes and 2 for no. A fair's status is worked out against
 * the server's clock at each request, so it moves on without anything being stored.
 */
import { CommonApi } from '../../src/api/CommonApi'
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { serve, serveUser } from '../answers'
import { now } from '../clock'
import { byId, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'

const resumesOf = (user: User) => region.resumes.filter(({ person_id }) => person_id === user.id)
const companiesOf = (user: User) => region.companies.filter(({ contact_id }) => contact_id === user.id)

/** 1 none yet, 2 job seeker, 3 employer. */
const identityOf = ({ role }: User) => (role === 'employer' ? 3 : role === 'jobSeeker' ? 2 : 1)

/** 1 to come, 2 running, 3 over. */
const statusOf = (fair: Fact<'jobFairs'>) => (now() < timeOf(fair.starts_at) ? 1 : now() < timeOf(fair.ends_at) ? 2 : 3)

serveUser([CommonApi.getUserInfoIdentity, RecruitmentApi.getJobUserIdentity], (_, user) => ({
  user_identity: identityOf(user),
}))

// Only a full-time resume counts here, whereas isAddResume takes one of whatever kind. The id is
// left out when there is none.
serveUser([RecruitmentApi.getUserFullTimeResume, RecruitmentApi.isFirstResume], (_, user) => {
  const resume = resumesOf(user).find(({ kind }) => kind === 'fullTime')
  return resume ? { is_have_resume: 1, is_release: 1, resume_id: resume.id } : { is_have_resume: 2, is_release: 2 }
})

serveUser(RecruitmentApi.isAddResume, (_, user) => {
  const [resume] = resumesOf(user)
  return resume ? { is_exist_resume: 1, resume_id: resume.id } : { is_exist_resume: 2 }
})

serve(RecruitmentApi.jobFairUnStart, ({ job_fair_id }) => {
  const fair = byId(region.jobFairs, job_fair_id)
  const status = statusOf(fair)
  return { jobFair_id: fair.id, jobFair_title: fair.name, jobFair_status: status, fair_status: status }
})

// An employer takes part through a company, everybody else through a resume. Who has neither gets
// 2, since some() on an empty list is false.
serveUser(RecruitmentApi.checkIsJoinFair, ({ job_fair_id }, user) => {
  const { company_ids, resume_ids } = byId(region.jobFairs, job_fair_id)
  const hasJoined =
    user.role === 'employer'
      ? companiesOf(user).some(({ id }) => company_ids.includes(id))
      : resumesOf(user).some(({ id }) => resume_ids.includes(id))
  return { is_join_fair: hasJoined ? 1 : 2 }
})
