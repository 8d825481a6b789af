/** @jest-environment node */
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import type { Role } from '../region/users'
import { ask } from './ask'
import './employerPeople'
import './jobDeliveries'
import './jobLists'
import './promotionRewards'
import './promotions'
import './resumeForms'
import './resumes'
import './share'
import './talents'

type Row = Record<string, unknown>
type Operation = { path: string }

const as = (role: Role) => (operation: Operation, fields: object) => ask(role, operation, fields) as Row
const buyer = as('buyer')

const base = {
  type: '1',
  user_name: '周晓敏',
  user_phone: '19900005630',
  sex: '2',
  birthday: '1992-05-01',
  policital_status: '1',
  marital_status: '13',
  education: '5',
  require_id: '4',
}
const job = { job_name: '会计', work_function: '20', salary_id: '2', report_duty_time: '1', current_status: '4' }
const work = { company_name: '实验小学', job_name: '老师', work_duty: '一年级班主任' }
const project = { project_name: '读书节', position: '负责人', project_detail: '三天，四百人' }

/** How a form sends when something was. */
const during = (what: string, from = '2019-09-01', to = '至今') => ({
  [`${what}_start_time`]: from,
  [`${what}_end_time`]: to,
})

const {
  addJobIntension,
  addWorkExperience,
  addEducation,
  addProjectExperience,
  addVocationSkills,
  getJobIntentionInfo,
  workExperienceDetail,
  educationDetail,
} = RecruitmentApi

/** What each section's form sends, and how complete it makes the résumé. */
const SECTIONS: [Operation, object, number][] = [
  [addJobIntension, { ...job, hope_city_id: '2' }, 50],
  [addWorkExperience, { ...work, ...during('work') }, 60],
  [addEducation, { school_name: '师范学院', specialty_id: '语文', educate_id: '5', ...during('education') }, 70],
  [addProjectExperience, { ...project, ...during('project') }, 80],
  [addVocationSkills, { vocation_name: '普通话二级甲等', vocation_time: '五年' }, 90],
]

test('a first résumé grows section by section, and is delivered once it is published', () => {
  for (const name of Object.keys(base))
    expect(() => buyer(RecruitmentApi.addWhiteFirstResumeV1, { ...base, [name]: '' })).toThrow(/^请/)
  const { resume_id } = buyer(RecruitmentApi.addWhiteFirstResumeV1, base).data as Row
  const detail = () => buyer(RecruitmentApi.resumeDetail, { resume_id, user_type: '2' })
  const deliver = () => buyer(RecruitmentApi.addDeliveryResume, { resume_id, job_id: '2003' })
  expect(detail()).toMatchObject({ completion_ratio: 25, completion_num: 6 })
  expect(() => buyer(RecruitmentApi.uploadResumeTo, { resume_id })).toThrow('求职意向')

  for (const [add, fields, completion_ratio] of SECTIONS) {
    const sent = { hope_province_id: '1', ...fields, resume_id }
    for (const name of Object.keys(fields)) expect(() => buyer(add, { ...sent, [name]: '' })).toThrow(/^请/)
    buyer(add, sent)
    expect(detail()).toMatchObject({ completion_ratio })
  }
  expect(deliver).toThrow('发布')
  buyer(RecruitmentApi.uploadResumeTo, { resume_id, self_evaluate: '有耐心' })
  expect(detail()).toMatchObject({ completion_ratio: 100, completion_num: 0, assessment_self: '有耐心' })
  expect(deliver()).toEqual({ is_can_send: 1 })

  /** The form of the section's first entry, as it opens again. */
  const reopen = (read: Operation, section: string) => buyer(read, { id: String((detail()[section] as Row[])[0].id) })
  expect(reopen(getJobIntentionInfo, 'intention_info')).toMatchObject({
    ...job,
    salary_id: 2,
    report_duty_time: 1,
    current_status: 4,
    hope_city_name: '澄溪市',
  })
  expect(reopen(workExperienceDetail, 'work_experience')).toMatchObject({
    job_statement: work.work_duty,
    end_time: '至今',
  })
  expect(reopen(educationDetail, 'education_experience')).toMatchObject({ major_name: '语文', educate_id: 5 })
})

test('somebody invited counts once their first résumé is complete', () => {
  const [inviter, friend] = [as('shopkeeper'), as('courier')]
  inviter(HomeApi.createWechatCode, { other_id: '4601', scene: '1-1-1016-3-' })
  friend(CommonApi.bindRelationShip, { shopkeeper_id: '1016' })
  const income = () => inviter(HomeApi.incomeInfo, { activity_id: '4601' }).total_income
  const newest = () => (inviter(HomeApi.incomeList, { page: '1', limit: '1', activity_id: '4601' }).list as Row[])[0]
  const before = Number(income())

  const { resume_id } = friend(RecruitmentApi.addWhiteFirstResumeV1, base).data as Row
  const [[addJob, wish], ...others] = SECTIONS
  friend(addJob, { hope_province_id: '1', ...wish, resume_id })
  friend(RecruitmentApi.uploadResumeTo, { resume_id })
  expect(newest()).toMatchObject({ title: '初次创建全职简历', is_reward: 7, completion_ratio: 50 })
  for (const [add, fields] of others) friend(add, { ...fields, resume_id })
  for (let times = 0; times < 2; times++) friend(RecruitmentApi.uploadResumeTo, { resume_id })
  expect(newest()).toMatchObject({ title: '初次创建全职简历', is_reward: 1, completion_ratio: 90 })

  friend(RecruitmentApi.delMyResume, { resume_id })
  const { resume_id: second } = friend(RecruitmentApi.addWhiteFirstResumeV1, base).data as Row
  for (const [add, fields] of SECTIONS) friend(add, { hope_province_id: '1', ...fields, resume_id: second })
  friend(RecruitmentApi.uploadResumeTo, { resume_id: second })
  expect(Number(income())).toBe(before + 3)
})

test('an entry ends after its start, and belongs to whoever wrote it', () => {
  const add = (role: Role, from: string, to: string) =>
    as(role)(addWorkExperience, { resume_id: '4001', ...work, ...during('work', from, to) })
  expect(() => add('jobSeeker', '2026-03-02', '2026-03-01')).toThrow('早于')
  expect(() => add('buyer', '2026-03-01', '2026-03-02')).toThrow('不存在')
  expect(() => buyer(RecruitmentApi.delMyResume, { resume_id: '4001' })).toThrow('不存在')
  expect(() => buyer(RecruitmentApi.resumeDetail, { resume_id: '4001', user_type: '2' })).toThrow('不存在')
})

test('each kind of part-time work has one résumé, which employers find while it is on the shelf', () => {
  const { addPartTimeResume, delMyResume, findTalentLists, addFirmCollectResume, resumeCollectList } = RecruitmentApi
  const cleaning = {
    publish_type: '4',
    time_job_id: '40',
    salary_id: '2',
    salary_company_id: '1',
    self_evaluate: '细心',
  }
  const save = () => buyer(addPartTimeResume, { ...base, ...cleaning })
  const isFound = () => {
    const { list } = as('employer')(findTalentLists, {
      page: '1',
      limit: '99',
      resume_type: '4',
      part_time_type_id: '40',
    })
    return (list as Row[]).some(({ user_name }) => user_name === base.user_name)
  }
  const { resume_id } = save().data as Row
  expect(save()).toEqual({ update_id: resume_id })
  const collected = () => (as('employer')(resumeCollectList, { page: '1', limit: '99' }).list as Row[]).length
  const before = collected()
  as('employer')(addFirmCollectResume, { resume_id })
  const found = ['2', '1', undefined].map((status) => {
    buyer(delMyResume, { resume_id, status })
    return isFound()
  })
  expect(found).toEqual([false, true, false])
  expect(collected()).toBe(before)
})
