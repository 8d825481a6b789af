import type { ReadFlag } from '@/components/agreement/AgreementTick'
import { listOf, type Id } from '@/utils/values'
import { RecruitmentType } from '../codes'

/** Something that a job brings beside its pay. */
export interface JobBenefit {
  welfare_id: Id
  welfare_name: string
  /** Above 0 where the company has added it itself. */
  firm_id?: Id
}

/** A form for all kinds of jobs. Each shows its own rows, and what has none goes out as it came. */
export const EMPTY = {
  job_name: '',
  person_num: '' as Id,
  age_id: 0 as Id,
  age: '',
  work_function: 0 as Id,
  work_function_name: '',
  salary_id: '' as Id,
  salary_name: '',
  education_id: 0 as Id,
  education_name: '',
  require_id: 0 as Id,
  require_name: '',
  /** The server's first choice, until the user has one. */
  sex: 0 as Id,
  sex_name: '',
  province_name: '',
  city_name: '',
  region_name: '',
  address: '',
  benefits: [] as JobBenefit[],
  job_require: '',
  job_pics: '',
  to_work_time_id: 0 as Id,
  marry_status: 0 as Id,
  // Of what is done by the hour or the day
  classify_id: '' as Id,
  time_job_name: '',
  settle_id: 0 as Id,
  settle_name: '',
  salary_money: '' as Id,
  salary_money_name: '',
  salary_company_id: 0 as Id,
  salary_company_name: '',
  /** The numbers of the days, Monday being 1. */
  work_time: '' as Id, // a number where it is one day
  is_read: 2 as ReadFlag,
}
export type JobForm = typeof EMPTY

/** A job as the server gives it to be edited. */
export interface SavedJob extends Partial<Omit<JobForm, 'benefits' | 'education_id' | 'is_read'>> {
  street_name?: string
  educate_id?: Id
  educate_name?: string
  classify_name?: string
  welfare_name?: JobBenefit[]
}

export const toForm = (job: SavedJob): Partial<JobForm> => ({
  ...job,
  address: job.street_name,
  education_id: job.educate_id,
  education_name: job.educate_name,
  work_function: job.classify_id,
  work_function_name: job.classify_name,
  time_job_name: job.classify_name,
  salary_money: job.salary_id,
  salary_money_name: job.salary_name,
  benefits: listOf(job.welfare_name),
})

interface Kind {
  title: string
  isPartTime?: boolean
  /** The `type` of a new job, where that isn't the sub-kind. An edit of part-time work always sends that. */
  sent?: number
  /** A gig keeps no days until it is edited. */
  hasDays?: boolean
}

/** By `RecruitmentType`. */
export const KINDS = new Map<number, Kind>([
  [RecruitmentType.company, { title: '全职招聘' }],
  [RecruitmentType.shop, { title: '店铺招聘', sent: 5 }],
  [RecruitmentType.partTime, { title: '兼职招聘', isPartTime: true, hasDays: true }],
  [RecruitmentType.storedGig, { title: '发布', isPartTime: true, hasDays: true }],
  [RecruitmentType.gig, { title: '零工招聘', isPartTime: true, sent: 2 }],
])

interface Posted {
  /** A `RecruitmentType`. */
  kind: number
  /** 1 for office work, 2 for any other. */
  activeIndex: Id
  /** Of the job to be edited. */
  job_id?: Id
}

/** The operation that takes a job, and what it gets. Nothing for a kind that can't be posted. */
export function requestOf({ kind, activeIndex, job_id }: Posted, form: JobForm) {
  const of = KINDS.get(kind)
  if (!of) return undefined
  const { isPartTime, sent, hasDays } = of
  const { address } = form
  const record = {
    type: isPartTime && job_id ? activeIndex : (sent ?? activeIndex),
    job_name: form.job_name,
    person_num: form.person_num,
    age_id: form.age_id,
    work_function: form.work_function,
    salary_id: form.salary_id,
    educate_id: form.education_id,
    require_id: form.require_id,
    sex: form.sex,
    address,
    benefits: form.benefits.map(({ welfare_id }) => welfare_id).join(),
    job_require: form.job_require,
    job_pics: form.job_pics,
    province_name: form.province_name,
    city_name: form.city_name,
    region_name: form.region_name,
    street_name: address,
    to_work_time_id: form.to_work_time_id,
    marry_status: form.marry_status,
    ...(isPartTime && {
      classify_id: form.classify_id,
      settle_id: form.settle_id,
      salary_money: form.salary_money,
      salary_company_id: form.salary_company_id,
      ...((hasDays || job_id) && { work_time: form.work_time }),
    }),
    ...(job_id && { job_id }),
  }
  const operation = job_id
    ? isPartTime
      ? ('editPublishPartTimeJob' as const)
      : ('editPublishFirmJob' as const)
    : isPartTime
      ? ('addPublishPartTimeJob' as const)
      : ('addPublishFirmJob' as const)
  return { operation, record }
}
