/*
 * Checks what viewOf and wordOf make of an order, from its status, its type and the side that
 * looks at it. The table covers orders judged by their record alone. The last test adds payments
 * noted on the device, which change the outcome while the record stays the same.
 */
import { notePaid } from '@/components/payment/paidOrders'
import { ErrandType, PayType } from '@/utils/numberings'
import type { ErrandOrderRecord } from './ErrandOrderRecord'
import { differenceOf, feeOf, viewOf, wordOf } from './states'

const { buy: BUY, send: SEND } = ErrandType
/**
 * Flattens a view into title, name of the current step and then the buttons in their order. In an
 * unknown state the step is -1, so the name is undefined.
 */
const seen = (order: Omit<ErrandOrderRecord, 'order_id'>, order_id = 1) => {
  const { title, steps, buttons } = viewOf({ order_id, ...order })
  return [title, steps.names[steps.step], ...buttons]
}

test.each([
  [
    'an open order, by its publisher',
    { type: SEND, order_status: 2, examine_status: 2 },
    ['帮送-待接单', '待接单', 'cancel'],
  ],
  [
    'an open order, by a courier',
    { type: BUY, order_status: '2', examine_status: '2', is_cargo_man: 1 },
    ['帮买-待接单', '待接单', 'grab'],
  ],
  ['what is sent', { type: SEND, order_status: 5 }, ['帮送-待送达', '待送达', 'callCourier']],
  [
    'what was bought',
    { type: BUY, order_status: 5, is_cargo_man: 1 },
    ['帮买-待送达', '待送货', 'callUser', 'enterCode'],
  ],
  [
    'its publisher may judge',
    { type: BUY, order_status: 6, user_evaluate_status: 1 },
    ['帮买-已送达', '已送达', 'judgeCourier', 'remove'],
  ],
  [
    'its publisher has judged',
    { type: SEND, order_status: 6, user_evaluate_status: 2 },
    ['帮送-已送达', '已送达', 'seeJudgement', 'remove'],
  ],
  ['nobody knows whether', { type: SEND, order_status: 6 }, ['帮送-已送达', '已送达', 'remove']],
  [
    'its courier has judged',
    { type: SEND, order_status: 6, is_cargo_man: 1, cargo_man_evaluate_status: 0 },
    ['帮送-已送达', '已送达', 'seeJudgement'],
  ],
  ['an unknown state', { type: SEND, order_status: 9 }, [undefined, undefined]],
])('%s', (_, order, expected) => expect(seen(order)).toEqual(expected))

// The steps build on each other: notePaid leaves a mark that later calls see, so their order
// matters. Order 7 keeps these marks away from the table's order 1.
test('what is paid once isn’t offered again, nor cancelled as if it weren’t paid, and the fee doesn’t pay for the difference', () => {
  const unpaid = { type: BUY, order_status: 1 }
  const changed = { type: BUY, order_status: 4 }
  expect(seen(unpaid, 7)).toContain('pay')
  notePaid(feeOf(7), PayType.wechat)
  // The paid state is not one of the steps, hence undefined, and it offers no buttons at all.
  expect(seen(unpaid, 7)).toEqual(['帮买-待审核', undefined])
  expect(wordOf({ order_id: 7, ...unpaid })).toBe('待审核')
  expect(seen(changed, 7)).toContain('settle')
  notePaid(differenceOf(7), PayType.wechat)
  // Status 4 with its difference paid is shown as on its way, before the record says so.
  expect(seen(changed, 7)).toEqual(['帮买-待送达', '待送货', 'callCourier'])
})
