// The jobs that people offer, from their fee to the list and back to its top.
import { JobKind } from '../../src/utils/numberings'
import { Refusal } from '../answers'
import { now, schedule } from '../clock'
import { centsOf } from '../money'
import { charge } from './payments'
import { note } from '../notes'
import { jobKind, type Job } from '../records/jobs'
import { membershipOf, partyOf, spend } from './recruiters'
import { atNow, fromPhone, timeOf } from '../region'
import type { User } from '../region/users'
import { PRICES } from './talentDeals'

/** A `JobStatus` of the app. */
const STATUS = new Map<string | undefined, number>([
  [undefined, 1],
  ['expired', 3],
  ['review', 4],
])
export const statusOf = ({ state }: Job) => STATUS.get(state) ?? 2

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

/** How many fees were paid for a job, by its id: each is paid once. */
const feesPaid = new Map<number, number>()

/** A new one has yet to be reviewed; what was approved is on offer again at once. */
export const putUp = (job: Job) =>
  void (job.state = ['unpaid', 'expired'].includes(job.state ?? '') ? 'review' : undefined)

export function refuseHeld({ title, state }: Job) {
  if (state === 'takenDown') throw new Refusal(2000, `“${title}”已被平台下架，您可以申诉`)
  if (state === 'refused') throw new Refusal(2000, `“${title}”未通过审核，请修改后重新提交`)
  if (state === 'review') throw new Refusal(2000, `“${title}”正在审核中`)
}

export function payForJob(job: Job, pay_type: string) {
  refuseHeld(job)
  if (!job.state) throw new Refusal(2000, '该职位已在线，无需支付')
  const paid = feesPaid.get(job.id) ?? 0
  return charge(pay_type, {
    key: `job ${job.id} fee ${paid}`,
    title: `发布职位：${job.title}`,
    cents: centsOf(PRICES.publish_recruit_cost),
    onNotice() {
      feesPaid.set(job.id, paid + 1)
      putUp(job)
    },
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
