// The jobs that people offer, from their fee to the list and back to its top.
import { JobKind, JobStatus } from '@/utils/numberings'
import { Refusal, said } from '../answers'
import { now, schedule } from '../clock'
import { centsOf } from '../money'
import { charge, payBack } from './payments'
import { note } from '../notes'
import { jobKind, type Job } from '../records/jobs'
import { DELETED, isThere } from '../records/lists'
import { membershipOf, partyOf, spend } from './recruiters'
import { atNow, fromPhone, timeOf } from '../region'
import type { User } from '../region/users'
import { PRICES } from './talentDeals'

const STATUS = new Map<string | undefined, number>([
  [undefined, JobStatus.online],
  ['expired', JobStatus.expired],
  ['review', JobStatus.review],
])
export const statusOf = ({ state }: Job) => STATUS.get(state) ?? JobStatus.offline

export const isPartTime = (job: Job) => [JobKind.partTime, JobKind.quick].some((kind) => kind === jobKind(job))

// Putting jobs up

/** Who has had their first job for nothing. */
const hasPublished = new Set<number>()
note('jobs', 'New jobs', 'cost a fee, but for the first one that an employer or a household puts up')

/** Whether a new job is free: the first one, or one of a membership's. It is taken at once. */
export function takeFreeJob(user: User) {
  const { id } = partyOf(user)
  if (!hasPublished.has(id)) return !!hasPublished.add(id)
  if (!membershipOf(user)?.free_jobs) return false
  spend(user, 'free_jobs')
  return true
}

/** How often a job has gone up, by its id. Each time has a fee of its own, which is paid once. */
const timesUp = new Map<number, number>()
const feeKeyOf = ({ id }: Job) => `job ${id} fee ${timesUp.get(id) ?? 0}`

/** From then on its fee isn't paid back any more. */
export const countUp = ({ id }: Job) => void timesUp.set(id, (timesUp.get(id) ?? 0) + 1)

/** A new one has yet to be reviewed, as has a change; what was approved is on offer again at once. */
export function putUp(job: Job) {
  const isToReview = ['unpaid', 'expired', 'review'].includes(job.state ?? '')
  job.state = isToReview ? 'review' : undefined
  if (!isToReview) countUp(job)
}

export function discard(job: Job) {
  job.state = DELETED
  return said(`删除成功${payBack(feeKeyOf(job))}`)
}

export function refuseHeld({ title, state }: Job) {
  if (state === 'takenDown') throw new Refusal(2000, `“${title}”已被平台下架，您可以申诉`)
  if (state === 'refused') throw new Refusal(2000, `“${title}”未通过审核，请修改后重新提交`)
  if (state === 'review') throw new Refusal(2000, `“${title}”正在审核中`)
}

export function payForJob(job: Job, pay_type: string) {
  /** It may go up by a free one, or be deleted, while its payment is open. */
  function checkDue() {
    refuseHeld(job)
    if (!job.state) throw new Refusal(2000, '该职位已在线，无需支付')
    if (!isThere(job)) throw new Refusal(2000, '该职位已删除')
  }
  checkDue()
  return charge(pay_type, {
    key: feeKeyOf(job),
    title: `发布职位：${job.title}`,
    cents: centsOf(PRICES.publish_recruit_cost),
    onPaid: checkDue,
    onNotice: () => putUp(job),
  })
}

// Bringing them back to the top

export const refresh = (jobs: Job[]) => jobs.forEach((job) => (job.at = atNow()))

const DAY = 86_400_000

/** When a job is refreshed next, by its id. */
const plans = new Map<number, number>()

export const isPlanned = ({ id }: Job) => plans.has(id)

function plan(user: User, job: Job, at: number) {
  plans.set(job.id, at)
  schedule(at, () => {
    if (plans.get(job.id) !== at) return // there is another plan now
    plans.delete(job.id)
    if (job.state || !membershipOf(user)?.free_refreshes) return
    spend(user, 'free_refreshes')
    refresh([job])
    plan(user, job, at + DAY)
  })
}

/** Every day at this time, from a day on. */
export function refreshDaily(user: User, jobs: Job[], begin: string, time: string) {
  let first = timeOf(fromPhone(`${begin} ${time}`))
  while (first <= now()) first += DAY
  for (const job of jobs) plan(user, job, first)
}
