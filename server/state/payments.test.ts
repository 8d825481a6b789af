import { handlerOf, Refusal } from '../answers'
import { charge, isPaid } from './payments'

const report = (deed: string, order: object) => handlerOf(`/cashier/${deed}`)?.(order, undefined, {})

test('of several payments that are open for one order only one is taken, and none that was cancelled', () => {
  const bill = { key: 'order 1', title: '草莓', cents: 5980, onPaid: jest.fn() }
  const [cancelled, first, second] = [charge('1', bill), charge('1', bill), charge('1', bill)]
  report('cancel', cancelled)
  expect(() => report('pay', cancelled)).toThrow('已关闭')
  report('pay', first)
  report('cancel', first)
  for (const again of [first, second]) expect(() => report('pay', again)).toThrow('已支付')
  expect(bill.onPaid).toHaveBeenCalledTimes(1)
})

test('an order that turns the money away stays unpaid', () => {
  const onPaid = () => {
    throw new Refusal(400, '订单已过期')
  }
  expect(() => report('pay', charge('1', { key: 'order 2', title: '草莓', cents: 1, onPaid }))).toThrow('已过期')
  expect(isPaid('order 2')).toBe(false)
})

test('what is free needs no method, and without a key it can be had again', () => {
  const bill = { title: '券包', cents: 0, onPaid: jest.fn() }
  expect([charge(undefined, bill), charge('1', bill)]).toEqual([{ is_charge: 2 }, { is_charge: 2 }])
  expect(bill.onPaid).toHaveBeenCalledTimes(2)
})
