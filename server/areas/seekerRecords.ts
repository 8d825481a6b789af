// The lists of what became of a seeker's search: delivered, invited, kept, seen, followed, blocked.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { pageOf, serveUser, TopLevel } from '../answers'
import { sentBy } from '../state/deliveries'
import { interviewsOf } from '../state/invitations'
import { firmById, firmFollowers, firmRecord, type Firm } from '../records/firms'
import { collectedJobs } from '../records/jobDetail'
import { jobKind, jobRecord, openJobsOf } from '../records/jobs'
import { newestFirst } from '../records/lists'
import { talentFollowers } from '../records/resumeDetail'
import { resumeKind } from '../records/resumes'
import { byId, region, timeOf, timeText } from '../region'
import { blockedFirms, browsedJobs, firmsBy, firmsOn, readersOf } from '../state/seekers'

// Handlers here take the user that serveUser supplies, gather that user's records and hand the
// finished rows to pageOf with the page and limit asked for. Rows of jobs come from jobsFrom and
// rows of firms from firmRows, so lists of the same kind share one shape. The last two handlers
// write to blockedFirms, which is also what the list of blocked firms reads, so a change shows
// there at the next request.
serveUser(RecruitmentApi.deliveryList, ({ page, limit, status }, user) => {
  // A status that is missing, 0 or no number turns into NaN or 0, and the filter then keeps
  // deliveries of every stage. A status of '2' keeps only those whose stage is 2.
  const asked = sentBy(user).filter(({ stage }) => !Number(status) || stage === Number(status))
  const rows = newestFirst(asked).map(({ resume, job, at, stage }) => ({
    ...jobRecord(job),
    resume_name: resume.title,
    resume_type: resumeKind(resume),
    log_time: timeText(timeOf(at)).slice(0, 16),
    resume_status: stage,
  }))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.AuditionList, ({ page, limit }, user) => {
  const rows = interviewsOf(user).map(({ firm, resume, job, time, address, remarks }) => ({
    company_name: firm.name,
    audition_time: time,
    audition_address: address.text,
    linkman: address.linkman,
    company_phone: address.phone,
    job_name: job.title,
    job_id: job.id,
    position_type: jobKind(job),
    resume_type: resumeKind(resume),
    remarks,
  }))
  return pageOf(rows, page, limit)
})

/**
 * Looks among all of region.jobs rather than the open ones, so a job that has closed since isn't
 * filtered out here. Rows keep the order of the ids.
 */
const jobsFrom = (ids: number[]) => ids.map((id) => jobRecord(byId(region.jobs, id)))

serveUser(RecruitmentApi.workCollect, ({ page, limit }, user) => {
  // The id is text joined from both ids: user 12 and job 345 give '12345'.
  const rows = jobsFrom(collectedJobs.of(user)).map((job) => ({ ...job, collect_id: `${user.id}${job.job_id}` }))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.browseJobList, ({ page, limit }, user) => pageOf(jobsFrom(browsedJobs.of(user)), page, limit))

/**
 * A firm's open jobs are looked up anew at each request.
 */
const firmRows = (firms: Firm[]) => firms.map((firm) => firmRecord({ firm, jobs: openJobsOf(firm) }))

serveUser([RecruitmentApi.followMe, RecruitmentApi.followMeList], ({ page, limit }, user) =>
  pageOf(firmRows(firmsOn(talentFollowers, user)), page, limit),
)

serveUser([RecruitmentApi.seeMeList, RecruitmentApi.whoSeeMe], ({ page, limit }, user) =>
  pageOf(firmRows(readersOf(user)), page, limit),
)

serveUser(RecruitmentApi.getFocusCompanyList, ({ page, limit }, user) =>
  pageOf(firmRows(firmsBy(firmFollowers, user)), page, limit),
)

serveUser(RecruitmentApi.blockedFirm, ({ page, limit }, user) => {
  const rows = firmRows(firmsBy(blockedFirms, user)).map((firm) => ({
    firm_id: firm.company_id,
    firm_name: firm.company_name,
    logo: firm.logo,
    address: firm.address_info,
    job_info: firm.job_info,
  }))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.addBlockedFirm, ({ firm_id }, user) => {
  // The id comes from the record that firmById returns, not from the request's text. Blocking and
  // its reversal go through the same call and differ only in the last argument.
  blockedFirms.set(user, firmById(firm_id).id, true)
  return new TopLevel({ msg: '屏蔽成功' })
})

serveUser(RecruitmentApi.cancelBlockedFirm, ({ firm_id }, user) => {
  blockedFirms.set(user, firmById(firm_id).id, false)
  return new TopLevel({ msg: '已解除屏蔽' })
})
