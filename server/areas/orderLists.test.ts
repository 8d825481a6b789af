/** @jest-environment node */
import { GoodsOrderApi as Api } from '@/api/GoodsOrderApi'
import { controls } from '../controls'
import { goodsOrders } from '../state/orderBook'
import { byId } from '../region'
import '.'
import { ask } from './ask'

const buyer = (operation: { path: string }, fields: object) => ask('buyer', operation, fields)
const detail = (order_id: number) => buyer(Api.getOrderInfo, { order_id }) as { refund_id: number }
/**
 * Posts to a control, which acts on an order without a signed-in user.
 */
const shop = (name: string, fields: object) =>
  controls.request(`/${name}`, { method: 'POST', body: JSON.stringify(fields) })
/**
 * Without a line the order_goods_id is empty and the application is for the whole order; with one,
 * the position in the order's lines is turned into that line's id.
 */
const claim = (order_id: number, line?: number) =>
  buyer(Api.userRefundOrder, {
    order_id,
    order_goods_id: line === undefined ? '' : byId(goodsOrders(), order_id).lines[line].order_goods_id,
    refund_type: 1,
    refund_reason: '不想要了',
  })

// Status 7 lasts only while an application is open. Withdrawn, the order returns to 3 with
// refund_status 0; refused, it returns to 3 too, but keeps refund_status 3 until the goods are
// received.
test('an order goes on after a withdrawn and a refused application', async () => {
  const order_id = 8005
  claim(order_id)
  expect(detail(order_id)).toMatchObject({ order_status: 7, refund_status: 1 })
  buyer(Api.cancelRefund, { id: detail(order_id).refund_id })
  expect(detail(order_id)).toMatchObject({ order_status: 3, refund_status: 0 })
  claim(order_id)
  await shop('answerRefund', { order_id, answer: 'refused' })
  expect(detail(order_id)).toMatchObject({ order_status: 3, refund_status: 3 })
  // The refused order is under way again, so it can't be deleted before it is received.
  expect(() => buyer(Api.delUserOrder, { order_id })).toThrow('不能删除')
  buyer(Api.userReceiveGoods, { order_id })
  expect(detail(order_id)).toMatchObject({ order_status: 5, refund_status: 0 })

  const evaluate = (goods_score: number) =>
    buyer(Api.addEvaluateGoods, { order_id, evaluate_info: [{ goods_id: 2047, goods_score }] })
  // A score of 0 is refused and leaves no review behind, which is why the next call with 3 still
  // goes through.
  expect(() => evaluate(0)).toThrow('打分')
  evaluate(3)
  expect(buyer(Api.getEvaluateDetailInfo, { order_id })).toMatchObject({ goods_evaluate_list: [{ evaluate_type: 2 }] })
})

// The two refunds, 26.00 and 13.00, make up the 39.00 paid. After the first the order is back at
// status 2, as a line is left; after the second it ends at 7, while the sum paid still reads
// 39.00.
test('refunds line by line add up to what was paid, with the freight last', async () => {
  for (const [line, refund_money, order_status] of [
    [0, '26.00', 2],
    [1, '13.00', 7],
  ] as const) {
    claim(8003, line)
    expect(buyer(Api.getRefundOrderInfo, { id: detail(8003).refund_id })).toMatchObject({ refund_money })
    await shop('answerRefund', { order_id: 8003, answer: 'agreed' })
    expect(detail(8003)).toMatchObject({ order_status, pay_order_money: '39.00' })
  }
})

test('a refund of the whole order leaves out what has been used', () => {
  // No line is named, so the sum has to be worked out over the whole order, less the used part.
  claim(8031)
  expect(buyer(Api.getRefundOrderInfo, { id: detail(8031).refund_id })).toMatchObject({ refund_money: '89.00' })
})

test('while the other goods are asked back, a code can be used on', async () => {
  claim(8001)
  // The code is used between the application and its answer. The order stays at 7 until the shop
  // agrees and then stands at 8, in use, because the line with the code is kept.
  expect(await shop('writeOff', { order_id: 8001 })).toMatchObject({ ok: true })
  expect(detail(8001)).toMatchObject({ order_status: 7 })
  await shop('answerRefund', { order_id: 8001, answer: 'agreed' })
  const suit = { goods_list: [{ refund_status: 2 }, { refund_status: 2 }, { refund_status: 2 }] }
  // An empty object matches whatever is in its place, so only the second entry is checked for its
  // refunds, but the list must have exactly three entries.
  expect(detail(8001)).toMatchObject({ order_status: 8, shop_list: [{ goods_list: [{}, suit, {}] }] })
  expect(() => buyer(Api.getRefundInfo, { order_id: 8001 })).toThrow('已核销')
})

test('an order with two codes is in use after one, and done after both', async () => {
  // The expected statuses are in the order of the calls: the first code gives 8, the second 5.
  for (const order_status of [8, 5]) {
    await shop('writeOff', { order_id: 8008 })
    expect(detail(8008)).toMatchObject({ order_status })
  }
  expect(() => claim(8008, 0)).toThrow('已核销')
})

// Each row has the order, the details that its kind of delivery needs, a word from the refusal
// when they are missing, and what the order shows once shipped.
test.each([
  [8023, { courier_number: 'LH123' }, '快递单号', { express_company: '临禾速运' }],
  [8029, { staff_id: 1001 }, '配送人员', { delivery_user_name: '罗大福' }],
])('only its shop ships %i, once, and says how', (order_id, how, missing, shown) => {
  // Gives back a function, so that expect can call it and catch the refusal; `send(how)()` is the
  // one call that ships.
  const send = (fields: object) => () => ask('shopOwner', Api.deliverGoods, { order_id, ...fields })
  // The details are complete here, so the refusal can only come from who is asking.
  expect(() => buyer(Api.deliverGoods, { order_id, ...how })).toThrow()
  expect(send({})).toThrow(missing)
  send(how)()
  expect(send(how)).toThrow('重复发货')
  expect(detail(order_id)).toMatchObject({ order_status: 3, ...shown })
})

test('only the shop answers an application, and a refused order waits to be shipped again', () => {
  // The refund's id is read once at the start. The first two calls are refused and settle nothing,
  // so it still fits the third.
  const refusal = { id: detail(8015).refund_id, is_agree: 2 }
  expect(() => buyer(Api.examineRefund, refusal)).toThrow('本店')
  expect(() => ask('shopStaff', Api.examineRefund, refusal)).toThrow('原因')
  ask('shopStaff', Api.examineRefund, { ...refusal, shop_deny_reason: '已经发货' })
  // This order had not been shipped, so it goes back to 2, unlike the shipped order above that
  // returned to 3.
  expect(detail(8015)).toMatchObject({ order_status: 2, refund_status: 3 })
})
