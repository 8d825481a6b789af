// What employers do with the jobs that they offer, and people with their gigs.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { JobStatus, ResumeStage, Review, Shelf } from '@/utils/numberings'
import { needed, pageOf, Refusal, said, serveUser, TopLevel } from '../answers'
import { deliveries } from '../state/deliveries'
import { discard, isPartTime, isPlanned, putUp, refresh, refreshDaily, refuseHeld, statusOf } from '../state/jobShelf'
import { centsOf } from '../money'
import { charge } from '../state/payments'
import { firmDetail, firmOfJob } from '../records/firms'
import { collectedJobs } from '../records/jobDetail'
import { jobKind, jobRecord, openJobs, ownJobs, type Job } from '../records/jobs'
import { takeOffPlatform } from '../records/shelf'
import { approvedFirmOf, firmOf, membershipOf, spend } from '../state/recruiters'
import { byId, dayText, timeOf } from '../region'
import type { User } from '../region/users'
import { PRICES } from '../state/talentDeals'

/**
 * `job_status` keeps the finer state, while `status` folds it into on or off. Only a job that was
 * taken down has off_job_type 1; the value 2 also stands on jobs that are on line.
 */
const shelfOf = (job: Job) => ({
  job_status: statusOf(job),
  status: statusOf(job) === JobStatus.offline ? Shelf.off : Shelf.on,
  off_job_type: job.state === 'takenDown' ? 1 : 2,
})

function managedRecord(job: Job) {
  const firm = firmOfJob(job)
  // Applications are matched by the job object itself and not by its id, so a copy of the job
  // would find none.
  const sent = deliveries.filter((one) => one.job === job)
  return {
    ...jobRecord(job),
    ...shelfOf(job),
    type: jobKind(job),
    is_auto_refresh: isPlanned(job) ? 1 : 2,
    publish_time: dayText(timeOf(job.at)),
    view_num: job.views,
    job_user_collect_count: collectedJobs.count(job.id),
    resume_count: sent.length,
    interview_count: sent.filter(({ stage }) => stage === ResumeStage.invited).length,
    firm_abbreviation: firm && (firmDetail(firm).firm_abbreviation || firm.name),
    firm_logo: firm && firmDetail(firm).logo,
  }
}

/**
 * Compared with the query's text. Any other type except '0' selects the jobs that are not
 * part-time.
 */
const PART_TIME = '2'

/** Those of the user's firm: all, or of one `job_type`. */
const managedJobs = (user: User, job_type = '0') =>
  ownJobs(user).filter((job) => firmOfJob(job) && (!Number(job_type) || isPartTime(job) === (job_type === PART_TIME)))

serveUser(RecruitmentApi.jobManageList, ({ page, limit, job_type, job_status = '0' }, user) => {
  // '0' turns into 0 and lets all states through.
  const jobs = managedJobs(user, job_type).filter((job) => !Number(job_status) || statusOf(job) === Number(job_status))
  return pageOf(jobs.map(managedRecord), page, limit)
})

serveUser(RecruitmentApi.getJobManageCount, ({ job_type }, user) => {
  const jobs = managedJobs(user, job_type)
  const counted = [1, 2, 3, 4].map((status) => jobs.filter((job) => statusOf(job) === status).length)
  // The position in the list becomes the status, with the total in front: 5 jobs of which 3 have
  // status 1 begin with { job_status: 0, job_count: 5 } and { job_status: 1, job_count: 3 }. The
  // statuses above must therefore stay in this order.
  return [jobs.length, ...counted].map((job_count, job_status) => ({ job_status, job_count }))
})

/** Deletes a job, takes it down or, where that is free, puts it up. A fee is taken by another operation. */
function move(job: Job, status: string, takeFree: () => void) {
  if (Number(status) === Shelf.deleted) return discard(job)
  if (Number(status) === Shelf.off) {
    // A job is on line exactly when it has no state, so any state at all means there is nothing to
    // take down.
    if (job.state) throw new Refusal(2000, '该职位已经下架')
    job.state = 'off'
    return said('下架成功')
  }
  // Stands before takeFree, so that a job refused here costs none of the free ones.
  refuseHeld(job)
  // Only a job that is down uses up a free one. When none is left, takeFree throws and the job
  // stays down, since putUp comes after it.
  if (job.state) takeFree()
  putUp(job)
  return said('上架成功')
}

serveUser(RecruitmentApi.delJob, ({ job_id, status }, user) => {
  // The administrator chooses among all open jobs, and `status` plays no part; others reach only
  // their own jobs.
  if (user.role === 'administrator') return takeOffPlatform(user, byId(openJobs(), job_id))
  return move(byId(ownJobs(user), job_id), status, () => spend(user, 'free_jobs'))
})

// Refreshing

const open = (user: User, ids: string) =>
  ids.split(',').map((id) => {
    // Each id of a list such as '2002,2003' is checked before the caller spends or refreshes
    // anything, so one job that is off line stops the whole request.
    const job = byId(ownJobs(user), id)
    if (job.state) throw new Refusal(2000, `“${job.title}”不在线，无法刷新`)
    return job
  })

/**
 * Without a membership there is no quota, which counts as 0.
 */
const refreshesLeft = (user: User) => membershipOf(user)?.free_refreshes ?? 0

serveUser(RecruitmentApi.getFirmRefreshInfo, (_, user) => ({
  refresh_position_num: refreshesLeft(user),
  refresh_position_cost: PRICES.refresh_position_cost,
}))

serveUser(RecruitmentApi.freeRefreshJob, ({ job_id }, user) => {
  const jobs = open(user, job_id)
  // Spending comes before refreshing, because it throws once the quota is used up and the jobs
  // must then stay where they are.
  spend(user, 'free_refreshes')
  refresh(jobs)
  return said('刷新成功')
})

/** Of several jobs the free refreshes are used first, and the others are paid for. */
serveUser(RecruitmentApi.buyRefreshJob, ({ job_id, job_ids, pay_type, pay_money }, user) => {
  const jobs = open(user, job_ids || job_id)
  // The quota is used only when `job_ids` is given; a single `job_id` is paid in full even if free
  // refreshes are left.
  const free = job_ids ? Math.min(refreshesLeft(user), jobs.length) : 0
  // With 3 jobs and 1 free refresh two fees are due. The sum is kept in whole cents, so it can be
  // compared exactly.
  const cents = centsOf(PRICES.refresh_position_cost) * (jobs.length - free)
  // The app sends the price it showed. If the quota or the fee has changed since, the sums differ
  // and nothing is charged; without a price there is no check.
  if (pay_money !== undefined && centsOf(pay_money) !== cents)
    throw new Refusal(2000, '刷新次数或价格有变化，请重新操作')
  const bill = {
    title: `刷新${jobs.length}个职位`,
    cents,
    // Runs once the payment is through, so an abandoned payment uses no quota and moves no job.
    // With nothing free, spend isn't called.
    onNotice() {
      if (free) spend(user, 'free_refreshes', free)
      refresh(jobs)
    },
  }
  return new TopLevel({ data: charge(pay_type, bill), msg: '刷新成功' })
})

const DAILY = '2'

serveUser(RecruitmentApi.setRefreshTask, ({ job_id, refresh_type, refresh_time, begin_time }, user) => {
  // Called for its check alone; what it returns is not needed.
  approvedFirmOf(user)
  const jobs = open(user, needed(job_id, '请选择职位'))
  // Asked for daily refreshes too, although those take nothing from the quota at this point, only
  // when their time comes.
  if (refreshesLeft(user) < jobs.length) throw new Refusal(2000, '剩余刷新次数不足')
  if (refresh_type === DAILY) {
    refreshDaily(user, jobs, needed(begin_time, '请选择开始时间'), needed(refresh_time, '请选择刷新时间'))
    return said('定时刷新已设置')
  }
  // One free refresh for each job, taken in one step before the jobs move.
  spend(user, 'free_refreshes', jobs.length)
  refresh(jobs)
  return said('刷新成功')
})

// Gigs

const REVIEWS = new Map([
  ['review', Review.waiting],
  ['refused', Review.refused],
])

const gigsOf = (user: User) => ownJobs(user).filter(({ kind }) => kind === 'quick')

serveUser(RecruitmentApi.quickRecruitmentList, ({ page, limit }, user) => {
  // `status` is written after the spread of shelfOf and replaces the one from there. A gig with
  // state 'refused' or 'review' gets 1 and its own examine_status; one that is 'off' gets 2, and
  // counts as examined with the fallback 2.
  const rows = gigsOf(user).map((job) => {
    const { region_name, address, money_area, upload_time } = jobRecord(job)
    return {
      job_id: job.id,
      job_name: job.title,
      region_name,
      street_name: null,
      address,
      money_area,
      upload_time,
      classify_name: job.classes[1],
      examine_status: REVIEWS.get(job.state ?? '') ?? 2,
      ...shelfOf(job),
      status: job.state && !REVIEWS.has(job.state) ? 2 : 1, // what was refused can be corrected
    }
  })
  return pageOf(rows, page, limit)
})

/** Members have some for nothing. Everybody else pays to have a gig up again. */
const paysForGigs = (user: User) => !firmOf(user) || !membershipOf(user)?.free_jobs

// 1 means that a fee is due, 2 that it is free. Someone without a firm pays, and so does a member
// whose free jobs are used up.
serveUser(RecruitmentApi.userJobIsBuy, (_, user) => ({
  is_pay: paysForGigs(user) ? 1 : 2,
  money_info: PRICES.publish_recruit_cost,
}))

// Goes through the same steps as other jobs, but finds only the user's gigs. The free job is spent
// inside move, and only if the gig was down.
serveUser(RecruitmentApi.delQuickRecruitmentJob, ({ job_id, status }, user) =>
  move(byId(gigsOf(user), job_id), status, () => spend(user, 'free_jobs')),
)
