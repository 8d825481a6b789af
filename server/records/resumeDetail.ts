/*
 * Builds the full view of a résumé from its stored form, keeping nothing between calls; the only
 * state here is the follower marks. `resumeDetail` starts from the same row that lists use, then
 * adds the intention and maps each section through its own record builder. The owner's view also
 * gets the base form, which reuses part of `intentionForm`, and the progress. A work entry without
 * an `employer` must lead `firmOfJob` to a firm, or building the record throws.
 */
import { marks } from '../state/marks'
import type { User } from '../region/users'
import { areaFields } from './addresses'
import { choices, functionsIn, idOf, monthlyPay, partTimePay, payText } from './choices'
import { firmOfJob } from './firms'
import { agoText } from './lists'
import {
  completeness,
  functionNames,
  hasIntention,
  hopedArea,
  talentRecord,
  wagesText,
  whoOf,
  type Entry,
  type Resume,
  type Section,
} from './resumes'

/** Which firms follow a person. */
export const talentFollowers = marks()

/**
 * Stands in for the end of a job only when `to` is undefined. Schools and projects have no such
 * default, so a missing end stays undefined there.
 */
const untilNow = '至今'

// The résumé and the form of an entry call some of its fields by other names: each record has both.

const workRecord = ({ id, employer, job, from, to = untilNow, duties, ...place }: Entry<'work'>) => ({
  id,
  company_name: employer ?? firmOfJob(place)!.name,
  work_start_time: from,
  start_time: from,
  work_end_time: to,
  end_time: to,
  job_name: job,
  work_duty: duties,
  job_statement: duties,
})

const schoolRecord = ({ id, name, from, to, major = '', level }: Entry<'schools'>) => ({
  id,
  school_name: name,
  education_start_time: from,
  start_time: from,
  education_end_time: to,
  end_time: to,
  specialty: major,
  major_name: major,
  education: level,
  educate_name: level,
  educate_id: idOf(choices.education, level),
})

const projectRecord = ({ id, name, from, to, job, duties }: Entry<'projects'>) => ({
  id,
  project_name: name,
  project_start_time: from,
  project_end_time: to,
  position: job,
  project_detail: duties,
})

const skillRecord = ({ id, name, got }: Entry<'skills'>) => ({ id, major_name: name, get_time: got })

/**
 * The mapped type ties each section to a builder for its own entries: a new `Section` doesn't
 * compile until it has one here.
 */
export const entryRecords: { [Name in Section]: (entry: Entry<Name>) => object } = {
  work: workRecord,
  schools: schoolRecord,
  projects: projectRecord,
  skills: skillRecord,
}

/** What someone looks for, as the forms ask it back. */
export function intentionForm(resume: Resume) {
  // With functions 12 and 15, `work_function` is "12,15" while `time_job_id` is only the first,
  // 12. The kind decides which pay bands are searched, and empty pay leaves `salary_name` empty.
  const { title, kind, pay, per, settle, start, state } = resume
  const functions = functionsIn(resume.classes)
  const band = (kind === 'partTime' || kind === 'quick' ? partTimePay : monthlyPay).bandOf(pay)
  const area = hopedArea(resume)
  return {
    job_name: title,
    work_function: functions.map(({ id }) => id).join(),
    work_function_name: functionNames(resume),
    time_job_id: functions.at(0)?.id ?? '',
    job_trade_name: functions.at(0)?.name ?? '',
    salary_id: band?.id ?? '',
    salary_name: pay.length ? payText(pay) : '',
    salary_company_id: idOf(choices.per, per),
    salary_company_name: per,
    settle_id: idOf(choices.settle, settle),
    settle_name: settle ?? '',
    ...areaFields(area, 'hope_'),
    ...areaFields(area),
    report_duty_time: idOf(choices.start, start),
    report_duty_time_name: start,
    current_status: idOf(choices.state, state),
  }
}

/**
 * `hope_city` drops the area's outermost level and joins the rest without a separator: levels A,
 * B, C give "BC".
 */
const intentionRecord = (resume: Resume) => ({
  id: resume.id,
  job_name: resume.title,
  job_trade: functionNames(resume),
  money_area: wagesText(resume),
  settle_name: resume.settle,
  hope_city: hopedArea(resume)
    .slice(1)
    .map(({ name }) => name)
    .join(''),
  report_duty_time: resume.start,
  current_status: resume.state,
})

/** What the base form has asked, beyond what others are told. */
function baseForm(resume: Resume) {
  // Both areas are taken out so that no raw `Area` reaches the answer: `domicile` returns as
  // `old_` fields, and `living` is already spread by `resumeDetail`.
  const { domicile, living: _, ...who } = whoOf(resume)
  const { time_job_id, job_trade_name, salary_id, salary_name, ...wish } = intentionForm(resume)
  return {
    ...who,
    ...areaFields(domicile, 'old_'),
    education_id: idOf(choices.education, resume.education),
    experience_id: idOf(choices.experience, resume.experience),
    political_id: idOf(choices.political, who.political_name),
    marry_id: idOf(choices.marital, who.marry_status),
    time_job_id,
    job_trade: job_trade_name,
    salary_id,
    money_area: salary_name,
    salary_company_id: wish.salary_company_id,
    salary_company_name: wish.salary_company_name,
  }
}

/**
 * A full-time résumé with an intention and two of its five other sections filled has 25 + 25 + 50
 * × 2 / 5 = 70 per cent, with 3 missing.
 */
function progressOf(resume: Resume) {
  const { ratio, missing } = completeness(resume)
  return { completion_ratio: ratio, completion_num: missing, is_talent_pool: resume.talentPool }
}

/** A résumé in full, its owner's with what is still to be done. What only an employer is told, they add. */
export function resumeDetail(resume: Resume, user?: User) {
  // Without a user `isOwn` is false, and spreading false adds nothing. The base form has to come
  // last: its `money_area`, without the pay unit, replaces the row's.
  const row = talentRecord(resume)
  const isOwn = resume.person_id === user?.id
  return {
    base_info: {
      ...row,
      ...areaFields(whoOf(resume).living, 'living_'),
      resume_username: row.user_name,
      lately_time: agoText(resume.at),
      time: row.time_label,
      ...(isOwn && baseForm(resume)),
    },
    intention_info: hasIntention(resume) ? [intentionRecord(resume)] : [],
    work_experience: resume.work.map(workRecord),
    education_experience: resume.schools.map(schoolRecord),
    project_experience: resume.projects.map(projectRecord),
    vocational_skills: resume.skills.map(skillRecord),
    assessment_self: resume.about ?? '',
    ...(isOwn && progressOf(resume)),
  }
}
