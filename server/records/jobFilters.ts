// The conditions of the recruitment's lists, as they stand in a request.
import { byId, region } from '../region'
import { hasFunction, isChosen, isPaid, UPDATES } from './choices'
import { isIn } from './country'
import { firmOfJob, type Firm } from './firms'
import { placeOfJob, type Job } from './jobs'
import { fieldsOf, hasWords, isWithinDays } from './lists'
import { hopedArea, whoOf, type Resume } from './resumes'

/** `area` and `more` come as records, or empty. */
export interface Conditions {
  keywords?: string
  area?: unknown
  work_function?: string
  money_id?: string
  experience_id?: string
  more?: unknown
}

/**
 * Ids count from 1, so '1' picks the first entry of `UPDATES`. A missing, empty or unknown id
 * finds no entry, and an entry without days sets no limit either; both let every date pass.
 */
const isRecent = (at: string, id?: string) => {
  const [, days] = UPDATES[Number(id) - 1] ?? []
  return !days || isWithinDays(at, days)
}

/** What people and jobs have in common. */
function fits(row: Job | Resume, { work_function, experience_id, more }: Conditions) {
  // Experience may be asked for at the top level or inside `more`; the top level wins unless it is
  // empty.
  const { education_id, update_time_id, ...rest } = fieldsOf(more)
  return (
    hasFunction(row.classes, work_function) &&
    isChosen('experience', row.experience, experience_id || rest.experience_id) &&
    isChosen('education', row.education, education_id) &&
    isRecent(row.at, update_time_id)
  )
}

export function jobFits(job: Job, asked: Conditions) {
  const { sex, company_quailty_id, company_scale_id } = fieldsOf(asked.more)
  const firm = firmOfJob(job)
  // Nature and size come from the company record only, so they are undefined for a job that has no
  // `company_id`, whatever `firmOfJob` finds.
  const company = job.company_id ? byId(region.companies, job.company_id) : undefined
  // All conditions must hold. A job that names no gender skips that test and so suits whichever
  // sex is asked for.
  return (
    fits(job, asked) &&
    hasWords([job.title, firm?.name ?? '', ...job.classes], asked.keywords) &&
    isIn(placeOfJob(job), asked.area) &&
    isPaid(job, asked.money_id) &&
    (!job.gender || isChosen('gender', job.gender, sex)) &&
    isChosen('nature', company?.nature, company_quailty_id) &&
    isChosen('size', company?.size, company_scale_id)
  )
}

export function talentFits(resume: Resume, asked: Conditions) {
  const { sex, report_duty_id } = fieldsOf(asked.more)
  // Renamed because `sex` already holds the id asked for.
  const { sex: gender, user_name } = whoOf(resume)
  // Relies on `hopedArea` listing its levels from province down to street; levels missing at the
  // end become undefined.
  const [province, city, district, street] = hopedArea(resume).map(({ name }) => name)
  return (
    fits(resume, asked) &&
    hasWords([resume.title, user_name, ...resume.classes], asked.keywords) &&
    isIn({ province, city, district, street }, asked.area) &&
    isChosen('gender', gender, sex) &&
    isChosen('start', resume.start, report_duty_id)
  )
}

interface FirmConditions {
  keywords?: string
  area?: unknown
  industry_classify_id?: string
  company_type_id?: string
  scale_id?: string
}

/**
 * Keywords also search the titles of the jobs passed in, so a firm can be found by what it offers.
 */
export function firmFits({ firm, jobs }: { firm: Firm; jobs: Job[] }, asked: FirmConditions) {
  // Only some firms have these fields. The `in` test narrows the type, and for the others all
  // three are undefined.
  const { industry, nature, size } = 'industry' in firm ? firm : {}
  return (
    hasWords([firm.name, ...jobs.map(({ title }) => title)], asked.keywords) &&
    isIn(firm, asked.area) &&
    isChosen('industry', industry, asked.industry_classify_id) &&
    isChosen('nature', nature, asked.company_type_id) &&
    isChosen('size', size, asked.scale_id)
  )
}
