/** @jest-environment node */
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { ask } from './ask'
import './jobChoices'
import './jobDeliveries'
import './jobIdentity'
import './jobLists'
import './resumeForms'
import './resumes'
import './talents'

type Row = Record<string, unknown>
type Operation = { path: string }

const write = (operation: Operation, fields: object) => ask('buyer', operation, fields) as { data: Row }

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
const period = (section: string) => ({ [`${section}_start_time`]: '2019-09-01', [`${section}_end_time`]: '2026-06-30' })
const intention = {
  job_name: '会计',
  work_function: '20',
  salary_id: '2',
  hope_province_id: '1',
  hope_city_id: '2',
  report_duty_time: '1',
  current_status: '4',
}
const { addWorkExperience } = RecruitmentApi
const work = { company_name: '实验小学', ...period('work'), job_name: '老师', work_duty: '一年级班主任' }
/** How complete each makes the résumé. */
const SECTIONS: [Operation, object, number][] = [
  [RecruitmentApi.addJobIntension, intention, 50],
  [addWorkExperience, work, 60],
  [
    RecruitmentApi.addEducation,
    { school_name: '师范学院', ...period('education'), specialty_id: '汉语言文学', educate_id: '5' },
    70,
  ],
  [
    RecruitmentApi.addProjectExperience,
    { project_name: '读书节', ...period('project'), position: '负责人', project_detail: '三天，四百人' },
    80,
  ],
  [RecruitmentApi.addVocationSkills, { vocation_name: '普通话二级甲等', vocation_time: '五年' }, 90],
]

test('a first résumé grows section by section, is published and delivered', () => {
  const { resume_id } = write(RecruitmentApi.addWhiteFirstResumeV1, base).data
  const detail = () => ask('buyer', RecruitmentApi.resumeDetail, { resume_id, user_type: '2' }) as Row
  const deliver = () => ask('buyer', RecruitmentApi.addDeliveryResume, { resume_id, job_id: '2003' })
  expect(detail()).toMatchObject({ completion_ratio: 25, completion_num: 6 })
  expect(() => write(RecruitmentApi.uploadResumeTo, { resume_id })).toThrow('求职意向')

  for (const [add, fields, ratio] of SECTIONS) {
    for (const name of Object.keys(fields).filter((one) => !/province/.test(one)))
      expect(() => write(add, { ...fields, resume_id, [name]: '' })).toThrow(/^请/)
    write(add, { ...fields, resume_id })
    expect(detail()).toMatchObject({ completion_ratio: ratio })
  }
  expect(deliver).toThrow('发布')
  write(RecruitmentApi.uploadResumeTo, { resume_id, self_evaluate: '有耐心' })
  expect(detail()).toMatchObject({ completion_ratio: 100, completion_num: 0, assessment_self: '有耐心' })
  expect(deliver()).toEqual({ is_can_send: 1 })
})
