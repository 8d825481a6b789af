import { RecruitmentType } from '../codes'
import { EMPTY, requestOf, toForm, type JobForm } from './jobPosting'

const { company, shop, partTime, storedGig, gig } = RecruitmentType
const HOURLY = ['classify_id', 'salary_company_id', 'salary_money', 'settle_id']
const DAILY = [...HOURLY, 'work_time']

const form: JobForm = {
  ...EMPTY,
  address: '柳堤路90号',
  benefits: [3, 1].map((id) => ({ welfare_id: id, welfare_name: '' })),
}

test.each([
  ['a new office job', company, 1, undefined, 'addPublishFirmJob', 1, []],
  ['a new job of another kind', company, 2, undefined, 'addPublishFirmJob', 2, []],
  ["a shop's new job", shop, 1, undefined, 'addPublishFirmJob', 5, []],
  ['new part-time work', partTime, 1, undefined, 'addPublishPartTimeJob', 1, DAILY],
  ['a new gig', gig, 1, undefined, 'addPublishPartTimeJob', 2, HOURLY],
  ['an office job', company, 1, 9, 'editPublishFirmJob', 1, []],
  ["a shop's job", shop, 1, 9, 'editPublishFirmJob', 5, []],
  ['part-time work', partTime, 1, 9, 'editPublishPartTimeJob', 1, DAILY],
  ['a gig that a company has stored', storedGig, 1, 9, 'editPublishPartTimeJob', 1, DAILY],
  ['a gig', gig, 2, 9, 'editPublishPartTimeJob', 2, DAILY],
])('%s goes to its operation, with its type and fields', (_, kind, activeIndex, job_id, operation, type, extra) => {
  const request = requestOf({ kind, activeIndex, job_id }, form)!
  expect(request.operation).toBe(operation)
  expect(request.record).toMatchObject({ type, benefits: '3,1', street_name: '柳堤路90号' })
  const fields = Object.keys(request.record)
  expect(fields.filter((name) => DAILY.includes(name)).sort()).toEqual(extra)
  expect('job_id' in request.record).toBe(!!job_id)
})

test('no other kind is posted, and a saved job goes out as it came', () => {
  expect(requestOf({ kind: 9, activeIndex: 1 }, form)).toBeUndefined()
  const saved = {
    job_name: '厨师',
    educate_id: 3,
    classify_id: 31,
    salary_id: 2,
    sex: 2,
    marry_status: 1,
    work_time: '1,3',
  }
  const edited = { ...EMPTY, ...toForm({ ...saved, street_name: '柳堤路90号', welfare_name: form.benefits }) }
  const { record } = requestOf({ kind: partTime, activeIndex: 1, job_id: 9 }, edited as JobForm)!
  const told = { work_function: 31, salary_money: 2, address: '柳堤路90号', benefits: '3,1' }
  expect(record).toMatchObject({ ...saved, ...told })
})
