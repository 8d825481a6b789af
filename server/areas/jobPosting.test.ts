/** @jest-environment node */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { byId, region } from '../region'
import type { Role } from '../region/users'
import { untouched } from '../records/jobForms'
import { ask } from './ask'
import { benefits } from './firmEntry'
import './jobPosting'

type Answer = { data: { job_id: number; is_pay: number } }

const { addPublishFirmJob, addPublishPartTimeJob, editPublishFirmJob, editPublishPartTimeJob } = RecruitmentApi
const jobOf = (id: number) => byId(region.jobs, id)

/**
 * A form with all that a lasting job requires. The tests spread it and replace single fields.
 */
const cook = {
  type: '1',
  job_name: '厨师',
  job_require: '会炒湘菜',
  work_function: '31',
  salary_id: '2',
  region_name: '临禾区',
  address: '云杉花园',
}

test('the first job is free, each later one waits for its fee, and an edit makes neither free nor new', () => {
  const post = (fields: object = cook) => (ask('employer', addPublishFirmJob, fields) as Answer).data
  // The posts run from left to right, so the first takes the free job and leaves the second to be
  // paid for.
  const [first, second] = [post(), post()]
  expect([first.is_pay, second.is_pay]).toEqual([2, 1])
  // Counted after both posts, so an edit that added a job instead of changing one would show.
  const count = region.jobs.length
  const edited = ask('employer', editPublishFirmJob, {
    ...cook,
    job_id: `${second.job_id}`,
    job_name: '面点师',
  }) as Answer
  // The whole answer must match, so the fee is still due after the edit as well as the id being
  // the same.
  expect(edited.data).toEqual(second)
  expect([jobOf(second.job_id).title, jobOf(second.job_id).state, region.jobs.length]).toEqual([
    '面点师',
    'unpaid',
    count,
  ])
})

test.each([
  ['job_name', '请填写职位名称'],
  ['job_require', '请填写职位要求'],
  ['work_function', '请选择职位类型'],
  ['salary_id', '请选择薪资待遇'],
  ['region_name', '请选择工作地址'],
])('a form without %s is refused by its name', (field, msg) => {
  // Blanks one field at a time. The message has to name that field, so failing for some other
  // reason doesn't pass.
  expect(() => ask('employer', addPublishFirmJob, { ...cook, [field]: '' })).toThrow(msg)
})

// The cases span both edit operations and three roles, among them a buyer, who is no employer.
test.each<[Role, number, { path: string }]>([
  ['employer', 2003, editPublishFirmJob],
  ['employer', 2104, editPublishPartTimeJob],
  ['shopOwner', 2079, editPublishPartTimeJob],
  ['buyer', 2106, editPublishPartTimeJob],
])("an edit of the %s's job %i changes what was touched alone", (role, id, operation) => {
  // The edit alters the job in place, so a copy is needed to compare with.
  const before = { ...jobOf(id) }
  // This is the form as the app would send it with nothing changed. Facts it can't express exactly
  // have to survive the edit.
  const form = untouched(jobOf(id), benefits)
  // The type is 1 even for part-time jobs, which proves that an edit leaves the kind alone.
  ask(role, operation, { ...form, type: '1', job_id: `${id}`, job_name: '另一个名称' })
  expect(jobOf(id)).toEqual({ ...before, title: '另一个名称', state: 'review' })
})

test('who is no employer posts gigs only', () => {
  // Choice 3 of the amounts stands for 50 to 100 and choice 4 of the units for 次, as the expected
  // job below shows.
  const gig = { type: '2', job_name: '搬书桌', job_require: '上六楼', salary_money: '3', salary_company_id: '4' }
  // Borrowed from an existing job, so the test needn't know how a class is written in a form.
  const classify_id = untouched(jobOf(2105), benefits).classify_id
  const { job_id } = (ask('buyer', addPublishPartTimeJob, { ...gig, classify_id }) as Answer).data
  expect(jobOf(job_id)).toMatchObject({ kind: 'quick', pay: [50, 100], per: '次' })
  expect(() => ask('buyer', addPublishFirmJob, cook)).toThrow()
})
