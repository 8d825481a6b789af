import { ResumeKind } from '@/utils/numberings'
import { now } from '../clock'
import { byId, dayText, idsAfter, region, timeOf, timeText, type Fact } from '../region'
import type { User } from '../region/users'
import { townArea, type Area } from './addresses'
import { choices, functionsIn, idOf, payText } from './choices'
import { agoText, isWithinDays, newestFirst } from './lists'
import { authorRecord } from './people'

type Facts = Fact<'resumes'>

export type Section = 'work' | 'schools' | 'projects' | 'skills'
export type Entry<Name extends Section = Section> = NonNullable<Facts[Name]>[number] & { id: number }

/** Who a résumé is about, in the words of its base form. */
export interface Who {
  user_pic: string
  /** What only a shop's résumé is called. */
  resume_name: string
  user_name: string
  user_phone: string
  sex: string
  birthday: string
  political_name: string
  marry_status: string
  school_name: string
  domicile: Area
  old_address: string
  living: Area
  living_address: string
}

export type Resume = Omit<Facts, Section> & { [Name in Section]: Entry<Name>[] } & {
  /** Missing until its base form is saved: the person's own record tells it then. */
  who?: Who
  /** Where its owner wants to work, in place of the fact's `district`. */
  hope?: Area
  talentPool?: string
  /** No employer finds it. */
  isHidden?: boolean
  /** Not published yet. */
  isDraft?: boolean
  /** Off the shelf, by its owner or, `isTakenDown`, by the platform. */
  isOff?: boolean
  isTakenDown?: boolean
}

let lastEntry = 0
export const nextEntryId = () => ++lastEntry
const listed = <Row extends object>(rows: Row[] = []) => rows.map((row) => ({ ...row, id: nextEntryId() }))

export const resumes: Resume[] = region.resumes.map((facts) => ({
  ...facts,
  work: listed(facts.work),
  schools: listed(facts.schools),
  projects: listed(facts.projects),
  skills: listed(facts.skills),
}))
export const nextResumeId = idsAfter(resumes)

export const resumesOf = (user: User) => resumes.filter(({ person_id }) => person_id === user.id)

export const isPartTime = ({ kind }: Pick<Resume, 'kind'>) => kind === 'partTime' || kind === 'quick'

/** The one that is delivered to employers. */
export const fullTimeResume = (user: User) => resumesOf(user).find(({ kind }) => kind === 'fullTime')

/** Of a résumé that doesn't say yet what its owner looks for. */
export const NO_INTENTION = {
  title: '',
  classes: [],
  pay: [],
  per: '',
  settle: undefined,
  start: '',
  state: '',
  hope: undefined,
  district: undefined,
}

export const hasIntention = ({ classes }: Resume) => classes.length > 0

export const shownResumes = () =>
  newestFirst(resumes.filter((one) => hasIntention(one) && !one.isHidden && !one.isDraft && !one.isOff))

export const resumeKind = ({ kind }: Resume) => ResumeKind[kind as keyof typeof ResumeKind]

const thisYear = () => Number(timeText(now()).slice(0, 4))

export function whoOf({ who, person_id }: Resume): Who {
  if (who) return who
  const person: User = byId(region.people, person_id)
  const home = byId(region.places, person.place_id)
  const area = townArea(home.district, home.street)
  return {
    user_pic: authorRecord(person_id).user_pic,
    resume_name: '',
    user_name: person.name,
    user_phone: person.phone,
    sex: person.gender,
    birthday: `${thisYear() - person.age}-01-01`,
    political_name: '群众',
    marry_status: '未婚',
    school_name: '',
    domicile: area,
    old_address: '',
    living: area,
    living_address: '',
  }
}

function ageOn(today: string, birthday: string) {
  const years = Number(today.slice(0, 4)) - Number(birthday.slice(0, 4))
  return today.slice(5) < birthday.slice(5) ? years - 1 : years
}

export const resumeName = (resume: Resume) => whoOf(resume).resume_name || resume.title || '新简历'

export const hopedArea = ({ hope, district = '' }: Resume) => hope ?? townArea(district)

export const functionNames = ({ classes }: Resume) =>
  functionsIn(classes)
    .map(({ name }) => name)
    .join()

export const wagesText = ({ pay, per }: Resume) => (pay.length ? `${payText(pay)}/${per}` : '')

function labelOf({ at, start }: Resume) {
  if (isWithinDays(at, 3)) return '新简历'
  return start === '随时' ? '随时到岗' : ''
}

/** A résumé as a row of a list. The number is always the real one: who has paid calls it straight from the row. */
export function talentRecord(resume: Resume) {
  const { user_pic, user_name, user_phone, sex, birthday } = whoOf(resume)
  return {
    resume_id: resume.id,
    resume_type: resumeKind(resume),
    user_id: resume.person_id,
    user_pic,
    user_name,
    user_phone,
    year: ageOn(dayText(now()), birthday),
    sex_id: idOf(choices.gender, sex),
    sex,
    money_area: wagesText(resume),
    experience_name: resume.experience,
    education: resume.education,
    hope_job: resume.title,
    time_job_name: functionNames(resume),
    settle_name: resume.settle ?? '',
    region_name: hopedArea(resume).slice(1, 3).at(-1)?.name,
    is_top_info: resume.urgent ? 1 : 2,
    time_label: labelOf(resume),
    create_time: dayText(timeOf(resume.at)),
    login_time_info: `${agoText(resume.at)}来过`,
    is_ad: 2,
  }
}

/**
 * In per cent, and how many sections are `missing`. Who it is about and what they look for count a quarter each, what
 * else its kind is asked for shares the rest.
 */
export function completeness(resume: Resume) {
  const { kind, work, schools, projects, skills, about = '' } = resume
  const others = kind === 'fullTime' ? [work, schools, projects, skills, about] : [about]
  const filled = others.filter((section) => section.length).length
  const wish = hasIntention(resume) ? 1 : 0
  return { ratio: 25 + 25 * wish + (50 * filled) / others.length, missing: others.length - filled + 1 - wish }
}

/** A résumé must be so complete before it is delivered. */
export const LEAST_COMPLETE = 50
