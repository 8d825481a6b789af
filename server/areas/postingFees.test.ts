/** @jest-environment node */
import { CarpoolApi } from '@/api/CarpoolApi'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import { now, setClock } from '../clock'
import { controls } from '../controls'
import { ask } from './ask'
import '.'

const control = (name: string, order: object) =>
  controls.request(`/${name}`, { method: 'POST', body: JSON.stringify(order) })
const paid = { pay_type: '3' }
const deleted = { status: '-1' }
const DAY = 86_400_000

const wanted = {
  publish_type: '2',
  goods_name: '求书架',
  goods_desc: '要稳',
  phone: '13800000000',
  is_meet_discuss: '1',
}

function paySecondhand() {
  const { goods_id } = ask('buyer', SecondHandApi.addPublishHandGoods, wanted) as { goods_id: number }
  ask('buyer', SecondHandApi.buyPublishNum, { goods_id, ...paid })
  return String(goods_id)
}

const unpaidRides = ['7241', '7247', '7253']
function payRide() {
  const publish_id = unpaidRides.shift()!
  ask('carOwner', CarpoolApi.buyPublishNum, { publish_id, ...paid })
  return publish_id
}

const secondhand = {
  pay: paySecondhand,
  cancel: (goods_id: string) => ask('buyer', SecondHandApi.cancelPublishPay, { goods_id }),
  remove: (id: string) => ask('buyer', SecondHandApi.delMyPublish, { id, ...deleted }),
  review: 'reviewSecondhand',
}
const rides = {
  pay: payRide,
  cancel: (id: string) => ask('carOwner', CarpoolApi.cancelOrder, { order_id: String(100_000 + Number(id)) }),
  remove: (id: string) => ask('carOwner', CarpoolApi.delUserPublish, { id, ...deleted }),
  review: 'reviewRide',
}

test.each([
  ['second-hand post', secondhand],
  ['ride', rides],
])('the fee for a %s comes back once, while it waits', async (_, { pay, cancel, remove, review }) => {
  const isBack = { msg: expect.stringMatching(/^删除成功（\d\.00元将原路退回）$/) }
  const isKept = { msg: '删除成功' }
  expect(remove(pay())).toEqual(isBack)

  const cancelled = pay()
  cancel(cancelled)
  expect(remove(cancelled)).toEqual(isKept)

  const approved = pay()
  await control(review, { id: Number(approved) })
  expect(remove(approved)).toEqual(isKept)
})

test('the fee for a job comes back until it is approved, though changes are reviewed, too', async () => {
  const cook = {
    job_name: '厨师',
    job_require: '会炒湘菜',
    work_function: '31',
    salary_id: '2',
    region_name: '临禾区',
    address: '云杉花园',
  }
  const post = () => {
    const { data } = ask('employer', RecruitmentApi.addPublishFirmJob, cook) as { data: { job_id: number } }
    return String(data.job_id)
  }
  const pay = (job_id: string, pay_type = '3') => ask('employer', RecruitmentApi.buyPublishJobNum, { job_id, pay_type })
  const remove = (job_id: string) => ask('employer', RecruitmentApi.delJob, { job_id, ...deleted })
  const isBack = { msg: '删除成功（10.00元将原路退回）' }
  const [free, waiting, unheard, approved] = [post(), post(), post(), post()]
  expect(remove(free)).toEqual({ msg: '删除成功' })

  pay(waiting)
  expect(remove(waiting)).toEqual(isBack)

  await control('lateNotice', { seconds: 60 })
  const { data } = pay(unheard, '1') as { data: object }
  ask('employer', { path: '/cashier/pay' }, data)
  expect(remove(unheard)).toEqual(isBack)
  setClock(now() + 61_000)
  expect(() => remove(unheard)).toThrow() // the late notice doesn't bring it back

  pay(approved)
  await control('reviewJob', { id: Number(approved), answer: 'approved' })
  ask('employer', RecruitmentApi.editPublishFirmJob, { ...cook, job_id: approved, job_name: '面点师' })
  expect(remove(approved)).toEqual({ msg: '删除成功' })
})

test('nobody is told that a ride can be seen which has left', async () => {
  setClock(now() + 30 * DAY)
  await control('reviewRide', {})
  const { list } = ask('carOwner', CommonApi.getSystemMessageList, { page: '1', limit: '1' }) as { list: object[] }
  expect(list).toMatchObject([{ content: expect.stringContaining('出发时间已过，请重新发布。') }])
})
