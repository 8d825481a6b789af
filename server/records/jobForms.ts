// A job as its employer writes it, and as the town then knows it.
import { needed } from '../answers'
import { region } from '../region'
import { positionOf, townArea } from './addresses'
import { choices, classesOf, functionsIn, idOf, monthlyPay, nameOf, numbered, partTimePay, payText } from './choices'
import { chosenOf, textOf, type Form } from './forms'
import { placeOfJob, type Job } from './jobs'
import { WEEKDAYS } from './shops'

/** From and up to. */
const AGES = [
  [18, 30],
  [18, 45],
  [25, 45],
  [18, 60],
]
const ANY_AGE = [16, 65]
export const agesText = (range: number[]) => (range.join() === ANY_AGE.join() ? '不限' : `${range.join('-')}岁`)
export const ages = numbered([ANY_AGE, ...AGES].map(agesText), 0)

const rangeOf = (id?: string) => AGES[Number(id) - 1] ?? ANY_AGE

/** The sexes with a way not to mind, which stands first. */
const genderOf = ({ sex }: Form) => nameOf(choices.gender, sex)

const LEAST = { province_name: '澄江省', city_name: '澄溪市' }

/** Where the work is: with the employer, unless the form says otherwise. */
function spotIn({ region_name, address }: Form): Job['spot'] {
  if (!region_name) return undefined
  const detail = needed(address, '请输入详细地址').trim()
  const { lng, lat } = positionOf({ area: townArea(region_name), detail }) ?? region.places[0]
  return { district: region_name, street: '', address: detail, lng, lat }
}

const sharedFacts = (form: Form) => ({
  title: textOf(form, 'job_name', '职位名称'),
  gender: genderOf(form),
  duties: needed(form.job_require, '请填写职位要求').trim(),
  people: Number(form.person_num) || 1,
  ages: rangeOf(form.age_id),
})

/** Of lasting work. What the form leaves open isn't asked of applicants. */
export function lastingIn(form: Form, benefitName: (id: string) => string | undefined) {
  const pay = needed(monthlyPay.payOf(form.salary_id), '请选择薪资待遇')
  const classes = classesOf(form.work_function)
  return {
    ...sharedFacts(form),
    classes: needed(classes.length > 0 && classes, '请选择职位类型'),
    pay,
    per: '月',
    settle: '月结',
    education: nameOf(choices.education, form.educate_id),
    experience: nameOf(choices.experience, form.require_id),
    benefits: form.benefits ? form.benefits.split(',').flatMap((id) => benefitName(id) ?? []) : undefined,
    spot: needed(spotIn(form), '请选择工作地址'),
  }
}

/** Of what is done by the hour or the day. */
export const partTimeIn = (form: Form) => ({
  ...sharedFacts(form),
  classes: needed(classesOf(form.classify_id).length > 0 && classesOf(form.classify_id), '请选择类别'),
  pay: needed(partTimePay.payOf(form.salary_money), '请选择薪资'),
  per: chosenOf(choices.per, form, 'salary_company_id', '薪资单位'),
  settle: nameOf(choices.settle, form.settle_id) ?? '当面商定',
  days: daysIn(form.work_time) ?? '',
  spot: spotIn(form),
})

const daysIn = (ids = '') =>
  ids
    .split(',')
    .flatMap((id) => WEEKDAYS[Number(id) - 1] ?? [])
    .join('、')

/** Their numbers, where the job names its days. */
const workDaysOf = ({ days }: Job) =>
  /^(周.、?)+$/.test(days) ? WEEKDAYS.flatMap((day, at) => (days.includes(day) ? at + 1 : [])).join() : ''

/** What is there already, for its form. What the form can't offer stays with its words and no id. */
export function editRecord(job: Job, benefits: { welfare_id: number; welfare_name: string }[]) {
  const isLasting = ['fullTime', 'worker'].includes(job.kind)
  const pays = isLasting ? monthlyPay : partTimePay
  const [work] = functionsIn(job.classes)
  const place = placeOfJob(job)
  const age = AGES.findIndex((range) => range.join() === job.ages.join())
  return {
    job_name: job.title,
    person_num: job.people,
    age_id: age + 1,
    age: ages[age + 1].name,
    require_id: idOf(choices.experience, job.experience) || 0,
    require_name: job.experience ?? '不限',
    educate_id: idOf(choices.education, job.education) || 0,
    educate_name: job.education ?? '不限',
    sex: idOf(choices.gender, job.gender) || 0,
    sex_name: job.gender ?? '不限',
    classify_id: work?.id ?? '',
    classify_name: work?.name ?? '',
    salary_id: pays.bandOf(job.pay)?.id ?? '',
    salary_name: pays.bandOf(job.pay)?.name ?? payText(job.pay),
    salary_company_id: idOf(choices.per, job.per),
    salary_company_name: job.per,
    settle_id: idOf(choices.settle, job.settle) || 0,
    settle_name: job.settle,
    work_time: workDaysOf(job),
    welfare_name: benefits.filter(({ welfare_name }) => job.benefits?.includes(welfare_name)),
    job_require: job.duties,
    job_pics: '',
    to_work_time_id: 0,
    marry_status: 0,
    ...LEAST,
    region_name: place.district,
    street_name: place.street + place.address,
  }
}

/** What the app sends when nothing in its form was touched. */
export function untouched(...of: Parameters<typeof editRecord>): Form {
  const { classify_id, salary_id, street_name, welfare_name, ...record } = editRecord(...of)
  const sent = {
    ...record,
    classify_id,
    salary_id,
    work_function: classify_id,
    salary_money: salary_id,
    address: street_name,
    benefits: welfare_name.map(({ welfare_id }) => welfare_id).join(),
  }
  return Object.fromEntries(Object.entries(sent).map(([name, value]) => [name, String(value)]))
}
