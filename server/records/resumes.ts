import { ResumeKind } from '../../src/utils/numberings'
import { byId, region, timeOf, timeText, type Fact } from '../region'
import type { User } from '../region/users'
import { choices, idOf } from './choices'
import { agoText, isWithinDays, newestFirst } from './lists'
import { authorRecord } from './people'

/** `isHidden` = no employer finds it; `isDraft` = not published yet; `isOff` = its owner has taken it off the shelf. */
export type Resume = Fact<'resumes'> & { isHidden?: boolean; isDraft?: boolean; isOff?: boolean }

export const resumes: Resume[] = region.resumes

export const resumesOf = (user: User) => resumes.filter(({ person_id }) => person_id === user.id)

/** The one that is delivered to employers. */
export const fullTimeResume = (user: User) => resumesOf(user).find(({ kind }) => kind === 'fullTime')

export const shownResumes = () =>
  newestFirst(resumes.filter(({ isHidden, isDraft, isOff }) => !isHidden && !isDraft && !isOff))

export const resumeKind = ({ kind }: Resume) => ResumeKind[kind as keyof typeof ResumeKind]

function labelOf({ at, start }: Resume) {
  if (isWithinDays(at, 3)) return '新简历'
  return start === '随时' ? '随时到岗' : ''
}

/** A résumé as a row of a list. The number is always the real one: who has paid calls it straight from the row. */
export function talentRecord(resume: Resume) {
  const person = byId(region.people, resume.person_id)
  return {
    resume_id: resume.id,
    resume_type: resumeKind(resume),
    ...authorRecord(person.id),
    user_name: person.name,
    user_phone: person.phone,
    year: person.age,
    sex_id: idOf(choices.gender, person.gender),
    sex: person.gender,
    money_area: `${[...new Set(resume.pay)].join('-')}元/${resume.per}`,
    experience_name: resume.experience,
    education: resume.education,
    hope_job: resume.title,
    time_job_name: resume.classes[1],
    settle_name: resume.settle ?? '',
    region_name: resume.district ?? '澄溪市',
    is_top_info: resume.urgent ? 1 : 2,
    time_label: labelOf(resume),
    create_time: timeText(timeOf(resume.at)).slice(0, 10),
    login_time_info: `${agoText(resume.at)}来过`,
    is_ad: 2,
  }
}

/** In per cent: who and what for count half, each further section a tenth. */
export const completionOf = ({ work, schools, skills, projects, about }: Resume) =>
  50 + 10 * [work, schools, skills, projects, about].filter((section) => section?.length).length

/** A résumé must be so complete before it is delivered. */
export const LEAST_COMPLETE = 60
