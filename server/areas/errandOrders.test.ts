/** @jest-environment node */
import { DeliverApi } from '@/api/DeliverApi'
import { DeliverOrderApi as Api } from '@/api/DeliverOrderApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { MessageModule } from '@/utils/numberings'
import { now, setClock } from '../clock'
import { controls } from '../controls'
import { errandOrders, placeErrand, type ErrandContent } from '../state/errandBook'
import { noticesOf } from '../state/notices'
import { byId, dayText } from '../region'
import { sampleUser, type Role } from '../region/users'
import '.'
import { ask } from './ask'

const info = (role: Role, order_id: number) => ask(role, Api.orderInfo, { order_id })
/**
 * Goes through the controls' own HTTP routes, so the tests turn the same switches as somebody at
 * the control panel. It has to be awaited.
 */
const control = (name: string, fields: object) =>
  controls.request(`/${name}`, { method: 'POST', body: JSON.stringify(fields) })
/**
 * Paying takes two steps: the operation starts the payment, and its answer is handed to the
 * cashier as the request.
 */
const pay = (operation: { path: string }, order_id: number) =>
  ask('buyer', { path: '/cashier/pay' }, ask('buyer', operation, { order_id, pay_type: '1' }) as object)

const home = { linkman: '周晓敏', phone: '19900005630', text: '稻香路66号', lat: 30.24158, lng: 112.85472 }

/** Some 3.4 km from the recipient. */
const shop = { shop_name: '永福五金水暖', address_info: '禾兴大道120号', lat: 30.24573, lng: 112.89 }
const bulbs = { kind: 'buy', goods: '灯泡', remarks: '', recipient: home, shop, count: '2', priceCents: 3000 } as const
/**
 * Places the sample purchase for the buyer, with single fields replaced where a test needs it, and
 * gives only the id.
 */
const place = (wish?: Partial<ErrandContent>) => placeErrand(sampleUser('buyer'), { ...bulbs, ...wish }).id

test('something is bought dearer than expected, and brought', async () => {
  const order_id = place()
  // The 39.30 holds 30.00 for the goods, 0.30 service fee and 9.00 for the rest.
  expect(info('buyer', order_id)).toMatchObject({ order_status: 1, order_expire_time: 30, order_amount: '39.30' })
  pay(Api.toPublishPay, order_id)
  // Paid, but still to be reviewed, which is why it has to be approved before couriers can see it.
  expect(info('buyer', order_id)).toMatchObject({ order_status: 2, examine_status: 1, is_cargo_man: 2 })
  await control('reviewErrand', { order_id, answer: 'approved' })

  // While the errand is open each courier may look at it, but a user who is neither courier nor
  // publisher may not.
  expect(() => info('shopOwner', order_id)).toThrow('别人的订单')
  for (const courier of ['courier', 'carOwner'] as const)
    expect(info(courier, order_id)).toMatchObject({ examine_status: 2, is_cargo_man: 1 })
  const grab = (role: Role) => ask(role, DeliverApi.orderGrabbing, { order_id })
  expect(() => grab('buyer')).toThrow('不是捎货员')
  expect(grab('courier')).toMatchObject({ msg: '抢单成功' })
  // Once it is taken, the other courier can neither grab it nor read it any more.
  for (const late of [() => grab('carOwner'), () => info('carOwner', order_id)]) expect(late).toThrow('手慢了')

  // The goods cost 2.50 more, and the service fee rises from 0.30 to 0.33, which makes 2.53.
  // Asking for the difference changes nothing yet.
  expect(ask('courier', Api.priceDifferenceInfo, { order_id, goods_price: '32.5' })).toBe('2.53')
  const pickUp = (goods_price: string) =>
    ask('courier', Api.addConfirmGoodsPic, { order_id, goods_pic: 'a.png,b.png', goods_price })
  expect(() => pickUp('32,5')).toThrow('有效价格')
  pickUp('32.5')
  // The courier has reported the higher price, and the errand now waits for the buyer. The total
  // is 39.30 + 2.53 = 41.83, and the code for the handover is held back until the difference is
  // paid.
  expect(info('buyer', order_id)).toMatchObject({
    order_status: 4,
    old_goods_price: '30.00',
    price: '32.50',
    price_difference: '2.53',
    price_difference_type: 1,
    service_fee: '0.33',
    order_amount: '41.83',
    goods_pic: ['a.png', 'b.png'],
    receiving_goods_code: '',
  })
  // A refund is refused here because it is the buyer who owes money.
  expect(() => ask('buyer', Api.refundPriceDifference, { order_id })).toThrow('请先支付差价')
  pay(Api.payPriceDifference, order_id)

  const { receiving_goods_code } = info('buyer', order_id) as { receiving_goods_code: string }
  // The courier gets an empty code, since it has to come from the recipient. The empty text is
  // then tried as a code to make sure that it isn't accepted.
  expect(info('courier', order_id)).toMatchObject({ order_status: 5, receiving_goods_code: '' })
  const handOver = (code: string) =>
    ask('courier', Api.inputReceivingGoodsCode, { order_id, receiving_goods_code: code })
  expect(() => handOver('')).toThrow('收货码不正确')
  handOver(receiving_goods_code)
  // Deleting hides the errand from its publisher alone: the courier still reads it as delivered.
  ask('buyer', Api.delOrder, { order_id })
  expect(() => info('buyer', order_id)).toThrow('已删除')
  expect(info('courier', order_id)).toMatchObject({ order_status: 6 })
})

// The mirror of the case above: the goods were cheaper, so paying is refused and 15.15 goes back.
// Settling it moves the errand on to status 5, just as paying a difference does.
test('what was cheaper is paid back', () => {
  expect(() => ask('buyer', Api.payPriceDifference, { order_id: 7436, pay_type: '1' })).toThrow('无需补差价')
  expect(ask('buyer', Api.refundPriceDifference, { order_id: 7436 })).toMatchObject({ msg: '15.15元将原路退回' })
  expect(info('buyer', 7436)).toMatchObject({ order_status: 5, price_difference_type: 2, order_amount: '83.75' })
})

test('nobody cancels without knowing what it costs', () => {
  const cancel = (order_id: number) => ask('buyer', Api.userCancelOrder, { order_id })
  expect(cancel(7432)).toMatchObject({ msg: '订单已取消，44.36元将原路退回' })
  // The first try is refused and names the damages. Only after they have been looked up does the
  // same call go through. The 63.91 paid back and the 2.67 kept make 66.58.
  expect(() => cancel(7434)).toThrow('需扣除违约金')
  expect(ask('buyer', Api.getLiquidatedDamagesInfo, { order_id: 7434 })).toEqual({ price: '2.67' })
  expect(cancel(7434)).toMatchObject({ msg: '订单已取消，63.91元将原路退回' })
})

// Steps that don't fit the errand's state or the person asking. pay_type is sent with each call,
// though only paying has a use for it.
test.each([
  ['paid twice', 'buyer', Api.toPublishPay, 7432],
  ['deleted while it is on its way', 'buyer', Api.delOrder, 7446],
  ['cancelled on its way', 'buyer', Api.userCancelOrder, 7446],
  ['cancelled by its courier on its way', 'courier', Api.cargoManCancelOrder, 7446],
  ['cancelled by a courier who has not taken it', 'courier', Api.cargoManCancelOrder, 7445],
  ['cancelled by who has not published it', 'shopOwner', Api.userCancelOrder, 7441],
  ["taken though it is the courier's own", 'courier', DeliverApi.orderGrabbing, 7451],
  ['handed over before it is picked up', 'courier', Api.inputReceivingGoodsCode, 7445],
] as const)('no errand is %s', (_, role, operation, order_id) => {
  // The state is read before the call and compared after it, because a refusal must not leave a
  // half-done change behind.
  const { state } = byId(errandOrders(), order_id)
  expect(() => ask(role, operation, { order_id, pay_type: '1' })).toThrow()
  expect(byId(errandOrders(), order_id).state).toBe(state)
})

test('an unpaid errand ends after half an hour, unless its money is there', async () => {
  const [expired, paid] = [place(), place()]
  // This payment is begun in time but not finished, so the cashier gets it only after the errand
  // has run out.
  const started = ask('buyer', Api.toPublishPay, { order_id: expired, pay_type: '1' }) as object
  // From here on the cashier's notice takes an hour. The second errand is therefore paid, but
  // after 31 minutes the server hasn't heard of it yet.
  await control('lateNotice', { seconds: 3600 })
  pay(Api.toPublishPay, paid)
  setClock(now() + 31 * 60_000)
  expect(() => ask('buyer', { path: '/cashier/pay' }, started)).toThrow('已取消')
  // With the money under way the errand neither runs out nor lets itself be cancelled. It stays
  // unpaid until the notice arrives.
  expect(() => ask('buyer', Api.userCancelOrder, { order_id: paid })).toThrow('支付结果确认中')
  expect([expired, paid].map((id) => byId(errandOrders(), id).state)).toEqual(['cancelled', 'unpaid'])
})

test("a shop's order goes with its errand, and waits again when that is cancelled", async () => {
  const owner = sampleUser('shopOwner')
  // Shadows the outer place: this one publishes as the shop owner and ties the errand to goods
  // order 8024.
  const place = () =>
    placeErrand(owner, {
      kind: 'send',
      goods: '卤蛋',
      remarks: '',
      recipient: home,
      sender: home,
      goods_order_id: 8024,
    })
  const expectOrder = (fields: object) =>
    expect(ask('shopOwner', GoodsOrderApi.getOrderInfo, { order_id: 8024 })).toMatchObject(fields)
  const cancelled = place()
  // Merely placing the errand moves the goods order on to 3, which is why a second errand for it
  // is refused. is_send stays 2 until the goods are picked up.
  expectOrder({ order_status: 3, is_send: 2, deliver_order_status: 1 })
  expect(place).toThrow('已发货')
  ask('shopOwner', Api.userCancelOrder, { order_id: cancelled.id })
  expectOrder({ order_status: 2, is_send: 2 })
  // The same way back without anybody cancelling: the unpaid errand runs out after 30 minutes, and
  // the goods order waits again.
  place()
  setClock(now() + 31 * 60_000)
  expectOrder({ order_status: 2, is_send: 2 })
  // The notice leads to the goods order, not to the errand that has ended, because that is what
  // the shop has to deal with next.
  expect(noticesOf(owner, `${MessageModule.errands}`)[0].to).toEqual({ order_id: 8024, side: 2 })

  const { id: order_id, code } = place()
  // Payment type 3 needs no visit to the cashier: the errand is paid as soon as this call returns.
  ask('shopOwner', Api.toPublishPay, { order_id, pay_type: '3' })
  expectOrder({ order_status: 3, is_send: 2, deliver_order_status: 2 })
  await control('reviewErrand', { order_id, answer: 'approved' })
  ask('courier', DeliverApi.orderGrabbing, { order_id })
  expectOrder({ order_status: 3, is_send: 2, deliver_order_status: 3 })
  // The shop's customer is told of the dispatch when the courier has picked the goods up, not when
  // the errand is taken.
  const lastNotice = () => noticesOf(sampleUser('buyer'), `${MessageModule.shops}`)[0]
  expect(lastNotice()).not.toMatchObject({ title: '您的订单已发货' })
  await control('confirmGoods', { order_id })
  expect(lastNotice()).toMatchObject({ title: '您的订单已发货', to: { order_id: 8024 } })
  expectOrder({ order_status: 3, is_send: 1, deliver_order_status: 5 })
  // Handing over the errand completes the goods order too, which then names the courier who
  // brought it.
  ask('courier', Api.inputReceivingGoodsCode, { order_id, receiving_goods_code: code })
  expectOrder({ order_status: 5, deliver_order_status: 6, delivery_user_id: sampleUser('courier').id })
})

test('what nobody has taken in time is paid back, even if its money is heard of later', async () => {
  const DAY = 24 * 3600_000
  const deliver = { day: dayText(now() + DAY), time_id: 1 }
  // Three errands for the same time tomorrow: one paid that nobody takes, one paid and taken, and
  // one whose payment isn't heard of in time.
  const [open, taken, paid] = [place({ deliver }), place({ deliver }), place({ deliver })]
  for (const order_id of [open, taken]) {
    pay(Api.toPublishPay, order_id)
    await control('reviewErrand', { order_id })
  }
  ask('courier', DeliverApi.orderGrabbing, { order_id: taken })
  // Switched on only after the first two are paid, so that just the third one's notice is late, by
  // 3 * 86400 = 259200 seconds.
  await control('lateNotice', { seconds: (3 * DAY) / 1000 })
  pay(Api.toPublishPay, paid)

  // The end of the chosen delivery time, written with its offset so that the test doesn't depend
  // on the time zone of the machine.
  const end = Date.parse(`${deliver.day}T08:00+08:00`)
  const states = () => [open, taken, paid].map((id) => byId(errandOrders(), id).state)
  // Checked a minute before and exactly at the end: the limit itself already counts as too late.
  // Only the taken errand outlives it.
  setClock(end - 60_000)
  expect(states()).toEqual(['open', 'taken', 'unpaid'])
  setClock(end)
  expect(states()).toEqual(['cancelled', 'taken', 'cancelled'])
  const told = noticesOf(sampleUser('buyer'), `${MessageModule.errands}`).filter(({ title }) =>
    title?.includes('费用已全部退回'),
  )
  // The order of the notices doesn't matter. Both cancelled errands must be among them, including
  // the one that still counted as unpaid.
  expect(told.map(({ to }) => to)).toEqual(expect.arrayContaining([{ errand_id: open }, { errand_id: paid }]))
  // By now the late notice has come in. It must not bring the cancelled errand back to life.
  setClock(end + 3 * DAY)
  expect(states()).toEqual(['cancelled', 'taken', 'cancelled'])
})
