/** @jest-environment node */
// Each way that a purchase can go, and what it leaves on both sides.
import { DeliverApi } from '@/api/DeliverApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import '../areas'
import { ask } from '../areas/ask'
import { catchUp, now, setClock } from '../clock'
import { controls } from '../controls'
import { errandOrders, placeErrand } from './errandBook'
import { placeProOrder } from './proOrders'
import { addressBookOf } from '../records/addresses'
import { giveCoupon, walletOf } from '../records/coupons'
import { serviceNamed } from '../records/proServices'
import { allHomeServices } from '../records/services'
import { wareOf } from '../records/suits'
import { byId, dayText, region } from '../region'
import { sampleUser, type Role } from '../region/users'
import { balanceOf } from './wallet'

interface Order {
  order_id: number
}
type Step = (order: Order) => unknown
type Operation = { path: string }

const DAY = 24 * 3_600_000
/**
 * Moves the clock on from wherever it stands, and nothing in these tests turns it back, so the
 * days add up from case to case. Fractions work too: 0.01 of a day is 864 seconds.
 */
const wait = (days: number) => () => setClock(now() + days * DAY)
/**
 * A step taken by a user of the sample town: the request carries the `order_id` along with
 * `fields`, and `fields` win where both name the same key.
 */
const by =
  (role: Role, operation: Operation, fields?: object): Step =>
  (order) =>
    ask(role, operation, { ...order, ...fields })
/**
 * A step taken from outside the town, by posting to the controls. It resolves to their response,
 * which `used` reads for its code.
 */
const control =
  (name: string, fields?: object): Step =>
  (order) =>
    controls.request(`/${name}`, { method: 'POST', body: JSON.stringify({ ...order, ...fields }) })
/**
 * Two requests in one step: the inner one asks the operation for what is to be paid, and its
 * answer becomes the fields of the outer one at the cashier.
 */
const pay =
  (operation: Operation, fields?: object): Step =>
  (order) =>
    ask('buyer', { path: '/cashier/pay' }, ask('buyer', operation, { ...order, pay_type: '1', ...fields }) as object)

const buyer = sampleUser('buyer')

/** What the seller has yet to get and has got, in yuan, what is sold, and the coupons that the buyer still holds. */
const standing = (seller: Role, shelf?: { sold: number; stock?: number }) => {
  // A seller without a shelf counts 0 for sold and for stock, so these two never differ between
  // the readings.
  const { uncredited, current } = balanceOf(sampleUser(seller))
  return [uncredited / 100, current / 100, shelf?.sold ?? 0, shelf?.stock ?? 0, walletOf(buyer).length]
}

/**
 * Runs one case and returns by how much each number of `standing` has changed. The first reading
 * comes before `place`, so what the mere order takes, such as stock or a coupon, counts as well.
 * `shelf` has to be the live record, since it is read again after the last step.
 */
async function left(seller: Role, place: () => unknown, steps: Step[], shelf?: { sold: number; stock?: number }) {
  const before = standing(seller, shelf)
  const { order_id } = place() as Order
  for (const step of steps) {
    await step({ order_id })
    catchUp() // as before any request
  }
  // Differences of yuan carry binary fractions, so they are rounded to whole cents before
  // `toEqual` compares them exactly.
  return standing(seller, shelf).map((value, i) => Math.round((value - before[i]) * 100) / 100)
}

// Whatever the town has sold before is over by then.
beforeAll(() => {
  standing('shopOwner')
  wait(60)()
})

const reason = { cancel_reason: '其他', refund_reason: '其他', refund_type: '1' }

describe('two passes of a shop, with a coupon', () => {
  const paid = pay(GoodsOrderApi.toPay)
  const asked = by('buyer', GoodsOrderApi.userRefundOrder, reason)
  const answered = (answer: string) => control('answerRefund', { answer })
  // The code is handed in ten times for an order of two. The row expects 105 and two sold all the
  // same, so surplus tries must not earn anything more.
  const used: Step = async (order) => {
    const code = await ((await control('code')(order)) as Response).json()
    for (let use = 0; use < 10; use++) ask('shopOwner', GoodsOrderApi.writeOffGoods, { goods_code: String(code) })
  }
  // The five numbers follow `standing`: uncredited, current, sold, stock, coupons. The unpaid row
  // shows what placing alone does: stock falls by 2 and the coupon is gone, while sold waits for
  // the payment. Cancelling before payment brings the coupon back; a refund after it restores
  // stock and sold but leaves the coupon at -1.
  test.each<[string, number[], ...Step[]]>([
    ['never used', [0, 0, 0, 0, -1], paid, wait(32)],
    ['unpaid', [0, 0, 0, -2, -1]],
    [
      'cancelled by the buyer',
      [0, 0, 0, 0, 0],
      by('buyer', GoodsOrderApi.userCancelOrder, { ...reason, cancel_type: '1' }),
    ],
    ['paid', [105, 0, 2, -2, -1], paid],
    ['refunded', [0, 0, 0, 0, -1], paid, asked, answered('agreed')],
    ['refused a refund', [105, 0, 2, -2, -1], paid, asked, answered('refused')],
    ['used', [0, 105, 2, -2, -1], paid, used],
  ])('%s', async (_, expected, ...steps) => {
    // Each case gets a coupon of its own before `left` takes its first reading, so -1 means that
    // it was spent and 0 that it came back. Its end lies 999 days off because the clock has
    // already moved by months.
    const user_coupon_id = giveCoupon(buyer, { ...byId(region.coupons, 2502), end_at: '+999d' })
    const fields = { type: '2', goods_id: '2006', goods_num: '2', user_coupon_id }
    const place = () => ask('buyer', GoodsOrderApi.confirmGoodsOrder, fields)
    expect(await left('shopOwner', place, steps, wareOf(2006))).toEqual(expected)
  })
})

describe('what a shop sends', () => {
  const paid = pay(GoodsOrderApi.toPay)
  // No coupon is used here, so the fifth number stays 0. The exchange ships twice, yet it must
  // count as one sale: 13 credited, one sold, one less in stock.
  test.each<[string, number[], ...Step[]]>([
    [
      'cancelled by the shop',
      [0, 0, 0, 0, 0],
      paid,
      by('shopOwner', GoodsOrderApi.userCancelOrder, { ...reason, cancel_type: '2' }),
    ],
    [
      'exchanged',
      [0, 13, 1, -1, 0],
      paid,
      control('ship'),
      by('buyer', GoodsOrderApi.userRefundOrder, { ...reason, refund_type: '3' }),
      control('answerRefund', { answer: 'agreed' }),
      control('ship'), // once more
      by('buyer', GoodsOrderApi.userReceiveGoods),
    ],
  ])('%s', async (_, expected, ...steps) => {
    const fields = { type: '2', goods_id: '2003', goods_num: '1', address_id: '9801' }
    const place = () => ask('buyer', GoodsOrderApi.confirmGoodsOrder, fields)
    expect(await left('shopOwner', place, steps, wareOf(2003))).toEqual(expected)
  })
})

describe('a home service', () => {
  // Found while the tests are being collected, before `beforeAll` runs. It serves as the shelf, so
  // `sold` is read from this same object before and after the steps.
  const service = allHomeServices().find(({ id }) => id === 7002)!
  const paid = pay(FamilyOrderApi.toPayHome)
  const cancelled = by('buyer', FamilyOrderApi.userCancelOrder, { ...reason, cancel_type: '1' })
  const accepted = by('serviceOwner', FamilyOrderApi.receiveOrder)
  // Where the buyer pays for this, the shop ends with 80 and not with 60 + 80. Until then its 60
  // stays as it was.
  const dearer = by('serviceOwner', FamilyOrderApi.editOrderPrice, { difference_price: '80' })
  const moved = (to: string) => control('moveHomeOrder', { to })
  // In the last row the notice of payment is held back for 60 seconds, so it has to be set before
  // `paid`. The refund is granted first and the clock then moves 864 seconds; a payment heard of
  // that late must leave nothing with the shop.
  test.each<[string, number[], ...Step[]]>([
    ['paid', [60, 0, 10, 0, 0], paid],
    ['cancelled and paid back', [0, 0, 0, 0, 0], paid, cancelled, control('answerHomeRefund', { answer: 'granted' })],
    ['cancelled in vain', [60, 0, 10, 0, 0], paid, cancelled, control('answerHomeRefund', { answer: 'refused' })],
    [
      'refused by its shop',
      [0, 0, 0, 0, 0],
      paid,
      by('serviceOwner', FamilyOrderApi.refuseToTakeOrder, { refuse_reason: '其他' }),
    ],
    ['made dearer, and not yet agreed', [60, 0, 10, 0, 0], paid, accepted, dearer],
    [
      'made dearer',
      [0, 80, 10, 0, 0],
      paid,
      accepted,
      dearer,
      pay(FamilyOrderApi.toPayDifferencePrices),
      moved('begun'),
      moved('done'),
    ],
    [
      'cancelled before its payment is heard of',
      [0, 0, 0, 0, 0],
      control('lateNotice', { seconds: 60 }),
      paid,
      cancelled,
      control('answerHomeRefund', { answer: 'granted' }),
      wait(0.01),
    ],
  ])('%s', async (_, expected, ...steps) => {
    // Worked out inside the test, because the clock has moved since the tests were collected and
    // the appointment should lie two days ahead of the present.
    const when = { service_time_day: dayText(now() + 2 * DAY), service_time_hour: '10:00-11:00' }
    const fields = {
      type: '2',
      service_id: '7002',
      goods_num: '10',
      address_id: addressBookOf(buyer, 'homes')[0].id,
      ...when,
    }
    expect(await left('serviceOwner', () => ask('buyer', FamilyOrderApi.buyService, fields), steps, service)).toEqual(
      expected,
    )
  })
})

describe('an expert’s advice', () => {
  const paid = pay(ProfessionalServicesApi.toPay, { type: '1' })
  const accepted = by('expert', ProfessionalServicesApi.receiveOrder)
  const done = by('expert', ProfessionalServicesApi.completeOrder)
  // Of these 30.00 the expert receives 27, which is 81 - 54. If the buyer refuses to pay them, the
  // order can still be completed for the first 54.
  const dearer = control('expertDifference', { price: '30.00' })
  test.each<[string, number[], ...Step[]]>([
    ['paid', [54, 0], paid],
    ['cancelled', [0, 0], paid, by('expert', ProfessionalServicesApi.cancelOrder, { cancel_order_type: '2' })],
    ['done', [0, 54], paid, accepted, done],
    ['made dearer', [0, 81], paid, accepted, dearer, pay(ProfessionalServicesApi.toPay, { type: '2' }), done],
    [
      'made dearer in vain',
      [0, 54],
      paid,
      accepted,
      dearer,
      by('buyer', ProfessionalServicesApi.refusePayDifferencePrice),
      done,
    ],
  ])('%s', async (_, expected, ...steps) => {
    // Placed straight in the book and not by a request, so the id is wrapped in the shape that
    // `left` expects from an answer.
    const place = () => ({
      order_id: placeProOrder(buyer, { service: serviceNamed(7601, '看一份租房合同'), count: 1 }).id,
    })
    // There is no shelf, and the coupons don't matter here: just the two sums of money are
    // compared.
    expect((await left('expert', place, steps)).slice(0, 2)).toEqual(expected)
  })
})

describe('an errand', () => {
  // What each case starts with, in this order: the buyer pays, the errand passes its review, and
  // then the courier takes it.
  const taken = [pay(DeliverOrderApi.toPublishPay), control('reviewErrand'), by('courier', DeliverApi.orderGrabbing)]
  // When the publisher gives up, the courier's 65.5 disappears and 2.5 is credited instead. When
  // the courier gives up, the same 2.5 is taken from their balance, which may fall below what it
  // was.
  const cancelled = [
    by('buyer', DeliverOrderApi.getLiquidatedDamagesInfo),
    by('buyer', DeliverOrderApi.userCancelOrder),
  ]
  // The price is that of all the goods, not a difference. The courier gets it back with 7.5 on
  // top: 70 makes 77.5 and 40 makes 47.5, so the 65.5 at the start stands for goods of 58.
  const fetched = (goods_price: string) =>
    by('courier', DeliverOrderApi.addConfirmGoodsPic, { goods_pic: 'a', goods_price })
  // The code is looked up in the book when the step runs, since a step is handed nothing but the
  // `order_id`.
  const delivered: Step = (order) => {
    const receiving_goods_code = byId(errandOrders(), order.order_id).code
    return ask('courier', DeliverOrderApi.inputReceivingGoodsCode, { ...order, receiving_goods_code })
  }
  test.each<[string, number[], ...Step[]]>([
    ['taken', [65.5, 0], ...taken],
    ['given up by its publisher', [0, 2.5], ...taken, ...cancelled],
    ['given up by its courier', [0, -2.5], ...taken, by('courier', DeliverOrderApi.cargoManCancelOrder)],
    ['dearer, and not yet agreed', [65.5, 0], ...taken, fetched('70')],
    ['dearer', [0, 77.5], ...taken, fetched('70'), pay(DeliverOrderApi.payPriceDifference), delivered],
    ['cheaper', [0, 47.5], ...taken, fetched('40'), by('buyer', DeliverOrderApi.refundPriceDifference), delivered],
  ])('%s', async (_, expected, ...steps) => {
    // Just the contents of errand 7434 are taken over, so every case runs on a new order with its
    // own id and leaves that one as it is.
    const { goods, remarks, recipient, shop, kind, priceCents } = byId(errandOrders(), 7434)
    const place = () => ({ order_id: placeErrand(buyer, { goods, remarks, recipient, shop, kind, priceCents }).id })
    expect((await left('courier', place, steps)).slice(0, 2)).toEqual(expected)
  })
})
