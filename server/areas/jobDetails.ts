// A job and a company in detail, and what seekers keep of them.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { pageOf, Refusal, serve, serveUser } from '../answers'
import { deliveryTo } from '../state/deliveries'
import { firmById, firmDetail, firmFollowers } from '../records/firms'
import { collectedJobs, jobDetail } from '../records/jobDetail'
import { jobRecord, openJobsOf, ownJobs } from '../records/jobs'
import { isThere, isWithinDays } from '../records/lists'
import { reportsOf } from '../records/reports'
import { atNow, byId, region } from '../region'
import { browsedJobs } from '../state/seekers'

// Open to visitors without an account as well: user may be undefined, and then nothing is recorded
// as browsed and is_week_send is 2.
serve(RecruitmentApi.jobDetailV1, ({ job_id, lng, lat }, user) => {
  const job = byId(region.jobs.filter(isThere), job_id)
  // Any state refuses the job, for example review or unpaid, and does so before the view is
  // counted.
  if (job.state) throw new Refusal(2000, '该职位已下架') // also read by who is invited to its interview
  // Each successful request adds one, even from the same user. The platform's read_num sums these
  // up.
  job.views++
  if (user) browsedJobs.set(user, job.id, true, atNow())
  // A delivery older than seven days is reported like none at all.
  const delivery = user && deliveryTo(job, user)
  return {
    ...jobDetail(job, user, lng, lat),
    is_week_send: delivery && isWithinDays(delivery.at, 7) ? 1 : 2,
  }
})

/** For whoever offers the job. Their page shows the address as lists do, with the district in front. */
serveUser(RecruitmentApi.jobDetail, ({ job_id, lng, lat }, user) => {
  // Looks among the user's own jobs and tests no state, so a job in review or waiting for its fee
  // opens here. No view is counted.
  const detail = jobDetail(byId(ownJobs(user), job_id), user, lng, lat)
  return { ...detail, work_address: { ...detail.work_address, address: detail.job_detail.address } }
})

// Resolving the job first means that its own id is stored, not the text from the request.
serveUser(RecruitmentApi.addJobCollect, ({ job_id }, user) => collectedJobs.toggle(user, byId(region.jobs, job_id).id))

const reports = reportsOf('职位')

serveUser(RecruitmentApi.addReportJob, ({ job_id, reason }, user) =>
  reports.add(user, byId(region.jobs, job_id).id, reason),
)

serve(RecruitmentApi.companyDetail, ({ company_id, lng, lat }, user) => {
  const firm = firmById(company_id)
  return { ...firmDetail(firm, lng, lat), is_follow: firmFollowers.flag(user, firm.id) }
})

// A request without paging gets the first hundred jobs.
serve(RecruitmentApi.getCompanyJobList, ({ firm_id, page = '1', limit = '100' }) => {
  const firm = firmById(firm_id)
  const jobs = openJobsOf(firm)
  return pageOf(jobs.map(jobRecord), page, limit)
})

// The braces drop what toggle returns, so this answers with no data, unlike the collecting of a
// job above.
serveUser(RecruitmentApi.addUserFocusFirm, ({ firm_id }, user) => {
  firmFollowers.toggle(user, firmById(firm_id).id)
})
