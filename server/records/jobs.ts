/*
 * Turns stored jobs into list rows and picks the jobs that a list holds. `firmOfJob` decides
 * whether a job belongs to a firm or to a person, and the kind, contact, place and names in a row
 * follow from its answer.
 */
import { FirmType, JobKind } from '@/utils/numberings'
import { yuanText } from '../money'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'
import { payText } from './choices'
import { firmContactId, firmOfJob, firmType, type Firm } from './firms'
import { jobTops } from './jobTops'
import { agoText, isThere, newestFirst } from './lists'
import { centsByJob } from './promotions'

export type Job = Fact<'jobs'>

/** What a shop offers for long is of a kind of its own. */
export function jobKind(job: Job) {
  const firm = firmOfJob(job)
  // A shop's `fullTime` job becomes `JobKind.shop`, while its `partTime` job keeps the number
  // found under its own name.
  const isOfShop = firm && firmType(firm) === FirmType.shop && ['fullTime', 'worker'].includes(job.kind)
  return isOfShop ? JobKind.shop : JobKind[job.kind as keyof typeof JobKind]
}

export function contactIdOf(job: Job) {
  const firm = firmOfJob(job)
  // A job without a firm must carry a `person_id`, since the `!` checks nothing at run time.
  return firm ? firmContactId(firm.id) : job.person_id!
}

/** Where the work is. */
export const placeOfJob = (job: Job) =>
  job.spot ||
  (!job.place_id && firmOfJob(job)) ||
  byId(region.places, job.place_id ?? byId(region.people, contactIdOf(job)).place_id)

/** A job as a row of a list. */
export function jobRecord(job: Job) {
  const firm = firmOfJob(job)
  // Read apart from the firm because only a company lends its benefits to a job that lists none
  // itself.
  const company = job.company_id ? byId(region.companies, job.company_id) : undefined
  const contact = byId(region.people, contactIdOf(job))
  const place = placeOfJob(job)
  return {
    job_id: job.id,
    job_name: job.title,
    position_type: jobKind(job),
    money_area: `${payText(job.pay)}/${job.per}`,
    city_name: '澄溪市',
    region_name: place.district,
    address: place.address,
    experience_name: job.experience ?? '不限',
    education: job.education ?? '不限',
    lately_time: agoText(job.at),
    upload_time: agoText(job.at),
    benefits: job.benefits ?? company?.benefits ?? [],
    company_name: firm?.name ?? contact.nickname,
    username: firm ? '' : contact.nickname,
    firm_name: firm?.name ?? contact.nickname,
    firm_id: firm?.id ?? 0,
    firm_type: firm ? firmType(firm) : 0,
    is_attestation: firm ? 1 : 2,
    is_top_info: job.urgent || jobTops.isOnTop(job) ? 1 : 2,
    shopkeeper_income: yuanText(centsByJob(job.id)),
    job_status: job.state ? 2 : 1,
    phone: contact.phone,
    company_phone: firm?.phone ?? '',
  }
}

/**
 * Whatever the state is, having one takes a job out, just as it gives `job_status` 2 in a row.
 */
export const openJobs = () => newestFirst(region.jobs.filter(({ state }) => !state))

/**
 * Firms are compared by identity, so an equal copy of a firm would find no jobs.
 */
export const openJobsOf = (firm: Firm) => openJobs().filter((job) => firmOfJob(job) === firm)

/** What somebody answers for, in every state. */
export const ownJobs = (user: User) =>
  newestFirst(region.jobs.filter((job) => isThere(job) && contactIdOf(job) === user.id))
