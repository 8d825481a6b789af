// How employers write a job, and households a gig.
import { isDeepStrictEqual } from 'node:util'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { serve, serveUser, TopLevel } from '../answers'
import { reviewControl } from '../controls'
import { countUp, payForJob, takeFreeJob } from '../state/jobShelf'
import type { Form } from '../records/forms'
import { ages, editRecord, lastingIn, partTimeIn, untouched } from '../records/jobForms'
import { ownJobs, type Job } from '../records/jobs'
import { approvedFirmOf, isEmployer } from '../state/recruiters'
import { atNow, byId, idsAfter, region } from '../region'
import type { User } from '../region/users'
import { PRICES } from '../state/talentDeals'
import { benefits } from './firmEntry'
import { choiceRows } from './serveChoices'

serve(RecruitmentApi.ageList, () => new TopLevel({ list: choiceRows(ages, 'year_id', 'year') }))

const nextId = idsAfter(region.jobs)

const KINDS = new Map([
  ['1', 'fullTime'],
  ['2', 'worker'],
  ['5', 'fullTime'],
])
const GIG = '2'

const benefitName = (id: string) => benefits.find(({ welfare_id }) => String(welfare_id) === id)?.welfare_name

/** A gig can also be a private person's. */
function publisherOf(user: User, isGig: boolean) {
  if (isGig && !isEmployer(user)) return { person_id: user.id }
  const { id } = approvedFirmOf(user)
  return region.shops.some((shop) => shop.id === id) ? { shop_id: id } : { company_id: id }
}

/** What the app hears after a job was sent: whether it waits for its fee, or else for its review. */
const sent = ({ id, state }: Job) => {
  const isDue = state === 'unpaid'
  const data = { job_id: id, is_pay: isDue ? 1 : 2, money_info: isDue ? PRICES.publish_recruit_cost : '0.00' }
  return new TopLevel({ data, msg: '提交成功，审核通过后上线' })
}

const lasting = (form: Form) => lastingIn(form, benefitName)
type Facts = ReturnType<typeof lastingIn> | ReturnType<typeof partTimeIn>

function publish(user: User, kind: string, facts: Facts) {
  const publisher = publisherOf(user, kind === 'quick')
  const state = takeFreeJob(user) ? 'review' : 'unpaid'
  const job = { hours: '', days: '', ...facts, ...publisher, id: nextId(), kind, state, views: 0, at: atNow() } as Job
  region.jobs.push(job)
  return sent(job)
}

/**
 * Whatever changes is reviewed anew, unless it still waits for its fee. Facts that weren't touched keep their own words,
 * which say more than the form's choices.
 */
function change(job: Job, form: Form, factsIn: (form: Form) => Facts) {
  const before: Partial<Record<string, unknown>> = factsIn(untouched(job, benefits))
  const changed = Object.entries(factsIn(form)).filter(([name, fact]) => !isDeepStrictEqual(fact, before[name]))
  Object.assign(job, Object.fromEntries(changed))
  if (job.state !== 'unpaid') job.state = 'review'
  return sent(job)
}

serveUser(RecruitmentApi.addPublishFirmJob, (form, user) =>
  publish(user, KINDS.get(form.type) ?? 'fullTime', lasting(form)),
)
serveUser(RecruitmentApi.addPublishPartTimeJob, (form, user) =>
  publish(user, form.type === GIG ? 'quick' : 'partTime', partTimeIn(form)),
)

// The `type` of an edit is no kind: the job keeps its own.

serveUser(RecruitmentApi.editPublishFirmJob, (form, user) => change(byId(ownJobs(user), form.job_id), form, lasting))
serveUser(RecruitmentApi.editPublishPartTimeJob, (form, user) =>
  change(byId(ownJobs(user), form.job_id), form, partTimeIn),
)

serveUser(RecruitmentApi.jobDetailInfo, ({ job_id }, user) => editRecord(byId(ownJobs(user), job_id), benefits))

serveUser(RecruitmentApi.buyPublishJobNum, ({ job_id, pay_type }, user) => {
  const data = payForJob(byId(ownJobs(user), job_id), pay_type)
  return new TopLevel({ data, msg: '上架成功' })
})

reviewControl('jobs', 'reviewJob', 'jobs', 2103, () => region.jobs, countUp)
