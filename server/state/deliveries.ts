// Which résumés have been delivered to which jobs, and what their employers have made of them.
import { ResumeStage } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import { firmOfJob, type Firm } from '../records/firms'
import { notify } from './notices'
import { contactIdOf, type Job } from '../records/jobs'
import { completeness, LEAST_COMPLETE, resumes, whoOf, type Resume } from '../records/resumes'
import { rewardInviter } from './promotionRewards'
import { isEmployer } from './recruiters'
import { atNow, byId, dayText, idsAfter, region, timeOf } from '../region'
import { sampleUser, type User } from '../region/users'

/**
 * Holds the résumé and the job themselves, not their ids: lookups compare jobs by identity, so a
 * copied job would not be found.
 */
export interface Delivery {
  id: number
  resume: Resume
  job: Job
  at: string
  /** A `ResumeStage`. */
  stage: number
  /** What the employer keeps in mind. */
  note?: string
  /** The employer has deleted it from the list. */
  isHidden?: boolean
}

/**
 * A fact without a state counts as waiting. The state's name is the key into `ResumeStage`.
 */
export const deliveries: Delivery[] = region.deliveries.map(({ id, resume_id, job_id, at, state = 'waiting' }) => ({
  id,
  resume: byId(resumes, resume_id),
  job: byId(region.jobs, job_id),
  at,
  stage: ResumeStage[state as keyof typeof ResumeStage],
}))
const nextId = idsAfter(deliveries)

/**
 * Leaves out neither refused nor hidden ones, so these still count towards the day's quota and
 * still bar a second delivery to the same job.
 */
export const sentBy = (user: User) => deliveries.filter(({ resume }) => resume.person_id === user.id)

export const deliveryTo = (job: Job, user: User) => sentBy(user).find((one) => one.job === job)

export const receivedBy = (firm: Firm) => deliveries.filter(({ job }) => firmOfJob(job) === firm)

/** Employers see neither what isn't published yet nor what is off the shelf. */
export function refuseUnseen({ isDraft, isOff }: Resume) {
  if (isDraft) throw new Refusal(2000, '请先发布简历')
  if (isOff) throw new Refusal(2000, '简历已下架')
}

/**
 * One limit for all users, which the control below moves.
 */
let mostADay = 10

/**
 * Compares calendar days, so the quota starts anew with the date and not after 24 hours.
 */
const sentToday = (user: User) => sentBy(user).filter(({ at }) => dayText(timeOf(at)) === dayText(now())).length

/** Whether the day's quota has allowed it. */
export function deliver(user: User, resume: Resume, job: Job) {
  if (isEmployer(user)) throw new Refusal(2000, '抱歉！企业身份不能投递简历！')
  refuseUnseen(resume)
  if (completeness(resume).ratio < LEAST_COMPLETE) throw new Refusal(2000, '请先完善简历')
  if (deliveryTo(job, user)) throw new Refusal(2000, '您已投递过该职位')
  // Only a spent quota returns false; the other obstacles throw. It is checked last, so a repeated
  // delivery is refused as such even when nothing is left. Up to here nothing has been changed.
  if (sentToday(user) >= mostADay) return false
  deliveries.push({ id: nextId(), resume, job, at: atNow(), stage: ResumeStage.waiting })
  notify({
    module: 'jobs',
    person_id: contactIdOf(job),
    title: '收到新简历',
    text: `${whoOf(resume).user_name}投递了您的职位“${job.title}”。`,
    to: { line: '收到的简历' },
  })
  rewardInviter(resume, 'send_resume', job.id)
  return true
}

/**
 * The delivery stays in the list with its new stage, and the applicant is told with a link to the
 * job.
 */
export function refuse(delivery: Delivery) {
  const { resume, job } = delivery
  delivery.stage = ResumeStage.refused
  const told = {
    title: '简历未通过筛选',
    text: `您投递的“${job.title}”暂不合适，看看别的职位吧。`,
    to: { job_id: job.id },
  }
  notify({ module: 'jobs', person_id: resume.person_id, ...told })
}

control<{ left: number }>('deliveriesLeft', {
  group: 'jobs',
  title: 'Set how many résumés the job seeker may still deliver today',
  fields: { left: 0 },
  // The limit is counted from what is already sent: with 3 sent today and `left` 2 it becomes 5,
  // and with `left` 0 it is 3, so the next delivery returns false.
  run: ({ left = 0 }) => void (mostADay = sentToday(sampleUser('jobSeeker')) + left),
})
