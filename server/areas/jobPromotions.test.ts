/** @jest-environment node */
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { now, setClock } from '../clock'
import { controls } from '../controls'
import { bind } from '../state/invitees'
import { resumesOf } from '../records/resumes'
import { timeOf, timeText } from '../region'
import { sampleUser, type Role } from '../region/users'
import { ask } from './ask'
import '.'

/**
 * An answer's record with its fields left open, so that toMatchObject can pick out the few that
 * matter.
 */
type Row = Record<string, unknown>

/**
 * The times lose their seconds, as the form's do. Of the 50 yuan, 0.30 go as the fee, so 49.70
 * remain and pay one reward of 30 but not a second. The last test rests on these sums.
 */
const form = {
  start_time: timeText(timeOf('+1d 08:00')).slice(0, 16),
  end_time: timeText(timeOf('+9d 08:00')).slice(0, 16),
  activity_budget: '50',
  send_resume_money: '30',
  job_ids: '2003',
  id: '0',
}
/**
 * Takes replacements for single fields, so a case names no more than what it makes wrong.
 */
const create = (fields = {}) =>
  ask('employer', RecruitmentApi.addPromotionActivity, { ...form, ...fields }) as { order_id: number }
/** The last one that was created. */
const latest = () =>
  (ask('employer', RecruitmentApi.promotionActivityList, { page: '1', limit: '1' }) as { list: Row[] }).list[0]
/**
 * Pay type 3 settles within the call: the promotion's status moves on at once. Type 1 instead
 * returns something that must be handed to /cashier/pay.
 */
const pay = ({ order_id }: { order_id: number }) =>
  ask('employer', RecruitmentApi.JobToPay, { order_id: String(order_id), pay_type: '3' })

// The last case offers a reward as high as the budget. It fails because 49.70 is left after the
// fee, which doesn't cover 50 even once.
test.each([
  ['岗位', { job_ids: '' }],
  ['50-5000元', { activity_budget: '49' }],
  ['开始时间', { start_time: '' }],
  ['晚于开始时间', { end_time: form.start_time }],
  ['实际预算', { send_resume_money: '50' }], // WeChat takes its fee of the budget
])('the form is refused, and told about "%s"', (reason, fields) => {
  expect(() => create(fields)).toThrow(
    expect.objectContaining({ code: 2000, message: expect.stringContaining(reason) }),
  )
})

test('what is cancelled before it begins has its budget back, though the platform hears late of the payment', async () => {
  const { order_id } = create()
  await controls.request('/lateNotice', { method: 'POST', body: JSON.stringify({ seconds: 60 }) })
  const started = ask('employer', RecruitmentApi.JobToPay, { order_id: String(order_id), pay_type: '1' })
  ask('employer', { path: '/cashier/pay' }, started as object)
  // The notice is still out, so the promotion counts as unpaid when it is cancelled. The clock
  // then passes the 60 seconds, and status 5 must survive a notice that would otherwise clear the
  // state.
  ask('employer', RecruitmentApi.cancelPromotionActivity, { activity_id: String(latest().id) })
  setClock(now() + 61_000)
  expect(latest()).toMatchObject({ activity_status: 5, surplus_money: '0.00' })
})

test('a budget pays whoever recommends the job, and no more than it has', () => {
  const order = create()
  expect(latest()).toMatchObject({ activity_status: 0, surplus_money: '49.70' })
  pay(order)
  expect(() => pay(order)).toThrow('已支付')
  expect(latest()).toMatchObject({ activity_status: 1 })

  setClock(timeOf('+2d 08:00'))
  // The order matters: the inviter shares the job, the seeker is bound to the inviter, and then
  // the resume goes out, so that there is someone to reward when it arrives.
  const share = (inviter: Role, seeker: Role) => {
    ask(inviter, CommonApi.getAddShareLogId, { job_id: form.job_ids })
    bind(sampleUser(seeker), sampleUser(inviter))
    ask(seeker, RecruitmentApi.addDeliveryResume, {
      resume_id: String(resumesOf(sampleUser(seeker))[0].id),
      job_id: form.job_ids,
    })
  }
  share('shopkeeper', 'jobSeeker')
  expect(latest()).toMatchObject({
    activity_status: 2,
    share_job_num: 1,
    receive_resume_num: 1,
    surplus_money: '19.70',
  })
  // A second resume counts as received, but 19.70 can't pay another 30, so the surplus stays as it
  // was.
  share('buyer', 'courier')
  expect(latest()).toMatchObject({ receive_resume_num: 2, surplus_money: '19.70' })

  // It is already running, so it ends as over (4) and not as cancelled (5), and its end moves to
  // the present minute.
  ask('employer', RecruitmentApi.cancelPromotionActivity, { activity_id: String(latest().id) })
  expect(latest()).toMatchObject({ activity_status: 4, end_time: timeText(now()).slice(0, 16) })
})
