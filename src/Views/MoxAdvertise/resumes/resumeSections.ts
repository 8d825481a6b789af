import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ResumeKind } from '@/utils/numberings'
import { listOf } from '@/utils/values'
import { isPartTimeResume } from '../codes'
import { projectsOf, schoolsOf, skillsOf, workOf, type ResumeEntry } from '../components/resumeEntries'
import type { ResumeRecord } from '../components/ResumeRecord'

/** What its owner adds to a résumé piece by piece, each on a form of its own. */
export interface ResumeSection {
  title: string
  entriesOf(resume: Partial<ResumeRecord>, kind: number): ResumeEntry[]
  /** How many there can be. */
  most: number
  form:
    | 'AdvertiseJobIntension'
    | 'AdvertiseWorkExperience'
    | 'AdvertiseAddEducation'
    | 'AdvertiseAddSubject'
    | 'AdvertiseWorkFunction'
  remove: typeof RecruitmentApi.delJobIntention
}

/** The only one without which no résumé is published. */
const INTENTION: ResumeSection = {
  title: '求职意向',
  entriesOf: intentionsOf,
  most: 1,
  form: 'AdvertiseJobIntension',
  remove: RecruitmentApi.delJobIntention,
}

// prettier-ignore
const EXPERIENCE: ResumeSection[] = [
  { title: '工作经历', entriesOf: workOf, most: 20, form: 'AdvertiseWorkExperience', remove: RecruitmentApi.delJobWorkExperience },
  { title: '教育经历', entriesOf: schoolsOf, most: 20, form: 'AdvertiseAddEducation', remove: RecruitmentApi.delJobEducation },
  { title: '项目经历', entriesOf: projectsOf, most: 20, form: 'AdvertiseAddSubject', remove: RecruitmentApi.delJobItem },
  { title: '职业技能', entriesOf: skillsOf, most: 20, form: 'AdvertiseWorkFunction', remove: RecruitmentApi.delJobMajor },
]

export const sectionsOf = (kind: number) => (kind === ResumeKind.fullTime ? [INTENTION, ...EXPERIENCE] : [INTENTION])

function intentionsOf({ intention_info }: Partial<ResumeRecord>, kind: number): ResumeEntry[] {
  const isPartTime = isPartTimeResume(kind)
  return listOf(intention_info).map((wish) => ({
    id: wish.id,
    facts: [
      ['求职岗位：', !isPartTime && wish.job_name],
      ['到岗时间：', !isPartTime && wish.report_duty_time],
      ['期望城市：', wish.hope_city],
      ['所属行业：', wish.job_trade],
      ['结算周期：', isPartTime && wish.settle_name],
      ['期望薪资：', wish.money_area],
      ['目前状态：', !isPartTime && wish.current_status],
    ],
    handed: isPartTime ? { id: 1 } : undefined, // such a résumé has only one, which the form finds by the résumé
  }))
}
