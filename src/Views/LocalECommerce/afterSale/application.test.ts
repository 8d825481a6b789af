/*
 * Checks title and offered kinds for different facts. Each row holds the facts, the title and the
 * `refund_type` values in order; numbers given as strings must count as well.
 */
import { applicationFor } from './application'

test.each([
  [{}, '服务', [1, 2, 3]],
  [{ is_shipping: '2' }, '服务', [1]],
  [{ is_shipping: 1, distribution_type: 4 }, '服务', [1]],
  [{ order_refund: 2, is_shipping: 1 }, '申请退款', [1]],
  [{ order_refund: '2', afterSalesState: '1', distribution_type: 3 }, '申请售后', [1, 2, 3]],
  [{ order_refund: 2, afterSalesState: 1, is_shipping: 2 }, '申请售后', [1]],
])('with %j the form is %s and offers %j', (facts, title, offered) => {
  const application = applicationFor(facts)
  expect([application.title, application.kinds.map((kind) => kind.refund_type)]).toEqual([title, offered])
})
