// What a résumé lists, as its owner and employers read it.
import { Facts, type Fact } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { joined } from '@/components/cards/listing'
import { look } from '@/styles'
import { listOf, type Id } from '@/utils/values'
import type { ResumeRecord } from './ResumeRecord'

/**
 * Gives jobs, schools, projects and skills one shape, so that `EntryTexts` can draw them alike.
 * `title` and `time` may be missing, but `facts` has to be there.
 */
export interface ResumeEntry {
  id?: Id
  title?: string
  time?: string
  /**
   * Pairs of a label and its value, drawn in this order. The label may be empty, as it is for
   * schools.
   */
  facts: Fact[]
  /** What its form can't ask the server for. */
  handed?: object
}

export type EntriesOf = (resume: Partial<ResumeRecord>) => ResumeEntry[]

export const workOf: EntriesOf = ({ work_experience }) =>
  listOf(work_experience).map((job) => ({
    id: job.id,
    title: job.company_name,
    time: joined(' - ', job.work_start_time, job.work_end_time),
    facts: [
      ['职位：', job.job_name],
      ['岗位职责：', job.work_duty],
    ],
  }))

/**
 * Education and specialty share one fact without a label, joined by ' | '.
 */
export const schoolsOf: EntriesOf = ({ education_experience }) =>
  listOf(education_experience).map((school) => ({
    id: school.id,
    title: school.school_name,
    time: joined(' - ', school.education_start_time, school.education_end_time),
    facts: [['', joined(' | ', school.education, school.specialty)]],
  }))

export const projectsOf: EntriesOf = ({ project_experience }) =>
  listOf(project_experience).map((project) => ({
    id: project.id,
    title: project.project_name,
    time: joined(' - ', project.project_start_time, project.project_end_time),
    facts: [
      ['职位：', project.position],
      ['项目内容:', project.project_detail],
    ],
  }))

/**
 * A skill has no period, so `time` stays unset and the date becomes a fact. `handed` repeats name
 * and date under the keys `vocation_name` and `vocation_time`, which differ from those of the
 * record.
 */
export const skillsOf: EntriesOf = ({ vocational_skills }) =>
  listOf(vocational_skills).map((skill) => ({
    id: skill.id,
    title: skill.major_name,
    facts: [['掌握时间：', skill.get_time]],
    handed: { vocation_name: skill.major_name, vocation_time: skill.get_time },
  }))

/**
 * `!!` turns an empty string into `false`. Without it the bare '' would be rendered outside a
 * `Text`, which React Native may refuse.
 */
export const EntryTexts = ({ title, time, facts }: ResumeEntry) => (
  <>
    {!!title && <Text style={look.cardTitle}>{title}</Text>}
    {!!time && <Text style={look.hint}>{time}</Text>}
    <Facts facts={facts} />
  </>
)
