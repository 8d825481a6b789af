/** @jest-environment node */
import { ProfessionalServicesApi as Api } from '@/api/ProfessionalServicesApi'
import { now, setClock } from '../clock'
import { controls } from '../controls'
import type { Role } from '../region/users'
import '.'
import { ask } from './ask'

const HOUR = 3600_000

/**
 * Both sides read the order by the same call, so a test can compare what the buyer and the expert
 * see of one order.
 */
const info = (role: Role, order_id: number) => ask(role, Api.getOrderInfo, { order_id })
/**
 * Resolves once the control has answered. Callers await it, because the next step counts on the
 * changed state. A refusal comes back as a response and isn't thrown here.
 */
const control = (name: string, fields: object) =>
  controls.request(`/${name}`, { method: 'POST', body: JSON.stringify(fields) })
/**
 * Two steps: toPay answers with the data of a charge, and the cashier is then given that answer as
 * its own fields. A `type` of '2' pays the extra price instead of the order itself.
 */
const pay = (order_id: number, type = '1') =>
  ask('buyer', { path: '/cashier/pay' }, ask('buyer', Api.toPay, { order_id, pay_type: '1', type }) as object)
/**
 * `type` '1' lists the orders as customer, '2' as provider. An order_status of 0 filters nothing
 * out.
 */
const listed = (role: Role, type: '1' | '2', order_status = 0) =>
  (ask(role, Api.getOrderList, { type, order_status, page: 1, limit: 99 }) as { list: { id: number }[] }).list.map(
    ({ id }) => id,
  )

// With lateNotice the money is paid at once, but the order hears of it 60 seconds later. Until
// then its state is unchanged, so the refusal has to come from mustBeSettled and not from mustBe.
test('what is paid can’t be cancelled or refused while its notice is on the way', async () => {
  const order_id = 7681
  await control('lateNotice', { seconds: 60 })
  pay(order_id)
  const cancel = () => ask('buyer', Api.cancelOrder, { order_id, cancel_order_type: 1 })
  expect(cancel).toThrow('支付结果确认中')
  setClock(now() + 60_000)
  // The notice has arrived by now, so the order counts as paid and the cancellation speaks of a
  // refund.
  expect(cancel()).toMatchObject({ msg: '订单已取消，1800.00元将原路退回' })

  await control('lateNotice', { seconds: 60 })
  pay(7684, '2')
  expect(() => ask('buyer', Api.refusePayDifferencePrice, { order_id: 7684 })).toThrow('支付结果确认中')
  setClock(now() + 60_000)
  // The status 2 means that the extra price is settled, paid or not: the refusal in the next test
  // ends in 2 as well.
  expect(info('buyer', 7684)).toMatchObject({ order_status: 3, difference_price_pay_status: 2 })
  await control('expertDifference', { order_id: 7684, price: '50' }) // too late for a second one
  expect(info('buyer', 7684)).toMatchObject({ order_status: 3 })
})

test('two hours of advice are paid, served, judged and answered, and each side clears its own list', async () => {
  const order_id = 7671
  // An unpaid order is hidden from the expert, in the list and when asked for by its id.
  expect(listed('expert', '2')).not.toContain(order_id)
  expect(() => ask('expert', Api.receiveOrder, { order_id })).toThrow('不存在')
  pay(order_id)
  expect(listed('expert', '2', 2)).toContain(order_id)
  // The buyer owns the order too, but not as its provider, so the answer is the same as for an
  // unknown order.
  expect(() => ask('buyer', Api.receiveOrder, { order_id })).toThrow('不存在')
  ask('expert', Api.receiveOrder, { order_id })
  // Two hours bought are 2 × 3600 = 7200 seconds, and they start to run with the acceptance.
  expect(info('buyer', order_id)).toMatchObject({ order_status: 3, surplus_time: 7200, order_amount: '400.00' })

  // While the customer thinks about more money, no time is lost.
  await control('expertDifference', { order_id, price: '50' })
  // Five hours are more than the two that were bought, so the order would be over by now if its
  // time ran on in the state 4.
  setClock(now() + 5 * HOUR)
  expect(info('expert', order_id)).toMatchObject({ order_status: 4, difference_price_pay_status: 1 })
  ask('buyer', Api.refusePayDifferencePrice, { order_id })
  expect(info('buyer', order_id)).toMatchObject({ order_status: 3, surplus_time: 7200, difference_price_pay_status: 2 })

  const judge = (service_score: number) => ask('buyer', Api.addEvaluate, { order_id, service_score })
  expect(() => judge(5)).toThrow('状态已变化')
  // Exactly the 7200 seconds that were left. Nobody calls completeOrder: the order is done because
  // its time is up.
  setClock(now() + 2 * HOUR)
  expect(info('buyer', order_id)).toMatchObject({ order_status: 5, evaluate_status: 1 })
  expect(() => judge(0)).toThrow('打分')
  judge(3)
  expect(() => judge(5)).toThrow('已评价')

  const evaluation = () => ask('expert', Api.getEvaluateDetailInfo, { order_id }) as { evaluate_id: number }
  const { evaluate_id } = evaluation()
  const answer = (role: Role, reply_content: string) => ask(role, Api.replyEvaluate, { evaluate_id, reply_content })
  expect(() => answer('buyer', '好')).toThrow('不存在')
  expect(() => answer('expert', ' ')).toThrow('回复内容')
  answer('expert', '谢谢')
  expect(() => answer('expert', '再谢')).toThrow('已回复')
  // Three stars come back as evaluate_type 2.
  expect(evaluation()).toMatchObject({ evaluate_type: 2, reply_content: '谢谢', service_name: '当面谈', goods_num: 2 })

  ask('buyer', Api.delOrder, { order_id })
  expect(() => info('buyer', order_id)).toThrow('不存在')
  // Deleting hides the order from the one who deleted it, and the expert still finds it among the
  // finished ones.
  expect([listed('buyer', '1', 5), listed('expert', '2', 5)].map((ids) => ids.includes(order_id))).toEqual([
    false,
    true,
  ])
})
