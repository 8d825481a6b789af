/*
 * Checks the texts and numbers of `oStatus`, the buttons that `buttonsOf` gives to each side, and
 * what a payment known only to this phone does to both. Names are compared as one string joined by
 * spaces, so their order from left to right counts too. The last test leaves its notes behind in
 * `paidOrders`; it uses the ids 2 to 4, while the tables' orders all have id 1 and stay untouched
 * by them.
 */
import { notePaid } from '@/components/payment/paidOrders'
import { ModuleType } from '@/utils/numberings'
import { buttonsOf } from './buttonsOf'
import { Side, type HomeServiceOrder } from './HomeServiceOrder'
import { oStatus, paidLate } from './states'

type Fields = Partial<HomeServiceOrder>

// The columns are the order, `userTip`, `smallTip` and the state. Where the last two are left out
// or undefined, the card's text is the page's and the state is the `order_status` as a number: '5'
// must come out as 5. Only a refused refund has two different texts, and the unknown status 8 must
// give state 0 without any.
test.each<[Fields, string | undefined, string?, number?]>([
  [{ order_status: '5' }, '服务中'],
  [{ order_status: 6, evaluate_status: 1 }, '已完成-待评价'],
  [{ order_status: 6, evaluate_status: '2' }, '已完成-已评价', undefined, 8],
  [{ order_status: 6, evaluate_status: 0 }, '已完成-待评价'],
  [{ order_status: 3, refund_status: 1 }, '退款中', undefined, 10],
  [{ order_status: 7, refund_status: '2' }, '退款成功', undefined, 11],
  [{ order_status: 3, refund_status: 3 }, '申请失败', '申请被拒绝', 11],
  [{ order_status: 3, refund_status: 4 }, '退款失败', undefined, 11],
  [{ order_status: 8 }, undefined, undefined, 0],
])('%j is %s', (order, userTip, smallTip = userTip, state = Number(order.order_status)) => {
  expect(oStatus(order)).toEqual({ oStatus: state, userTip, smallTip })
})

/**
 * `fields` comes last so that a row can override the defaults: `shop_id: 0` takes away the shop
 * that makes `contactShop` appear.
 */
const service = (fields: Fields): HomeServiceOrder => ({ order_id: 1, order_type: 1, shop_id: 332, ...fields })
/**
 * Here the type comes last, so it wins over the 1 that `service` sets.
 */
const need = (fields: Fields): HomeServiceOrder => ({ ...service(fields), order_type: 2 })

// The customer's names come first, then the provider's. A refund under way or ended leaves none to
// either, whereas a refused one at status 5 leaves the same as status 5 alone.
test.each<[Fields, string, string]>([
  [{ order_status: 1, is_can_edit_service_time: 1 }, 'changeTime contactShop cancel pay', 'contactCustomer'],
  [{ order_status: 2 }, 'contactShop cancel', 'contactCustomer refuse accept'],
  [{ order_status: 3 }, 'contactShop cancel', 'contactCustomer cancelAsShop changePrice begin'],
  [{ order_status: 3, difference_price: '0.50' }, 'contactShop cancel', 'contactCustomer cancelAsShop begin'],
  [{ order_status: 4 }, 'contactShop cancel refusePrice payDifference', 'contactCustomer cancelAsShop'],
  [{ order_status: 5 }, 'contactShop', 'contactCustomer cancelAsShop finish'],
  [{ order_status: 6, evaluate_status: 0 }, 'contactShop complain evaluate', 'contactCustomer deleteAsShop'],
  [{ order_status: 6, evaluate_status: 2 }, 'contactShop complain review', 'contactCustomer deleteAsShop'],
  [{ order_status: 7 }, 'contactShop complain delete', 'contactCustomer deleteAsShop'],
  [{ order_status: 3, refund_status: 1 }, '', ''],
  [{ order_status: 7, refund_status: 2 }, '', ''],
  [{ order_status: 5, refund_status: 3 }, 'contactShop', 'contactCustomer cancelAsShop finish'],
])('what can be done with the service %j', (fields, customer, provider) => {
  expect(buttonsOf(Side.customer, service(fields)).join(' ')).toBe(customer)
  expect(buttonsOf(Side.provider, service(fields)).join(' ')).toBe(provider)
})

// The row with `shop_phone` shows that a phone number is enough for `contactShop`, even with shop
// id 0.
test.each<[Fields, string]>([
  [{ order_status: 1, shop_id: 0 }, 'cancel pay'],
  [{ order_status: 2, shop_id: 0 }, 'cancel'],
  [{ order_status: 2, shop_id: 0, is_difference_price: 1 }, 'cancel payOffer'],
  [{ order_status: 4, shop_id: 0, shop_phone: '1' }, 'contactShop cancel choose'],
  [{ order_status: 5 }, 'contactShop cancel'],
  [{ order_status: 6, evaluate_status: 2 }, 'contactShop complain'],
])('what its customer can do with the need %j', (fields, names) =>
  expect(buttonsOf(Side.customer, need(fields)).join(' ')).toBe(names),
)

// No `difference_price` is set, so it is the order's type alone that takes `changePrice` away.
test('the price of a need was settled by its shop’s offer', () =>
  expect(buttonsOf(Side.provider, need({ order_status: 3 })).join(' ')).toBe('contactCustomer cancelAsShop begin'))

test('what was paid here can be neither paid again nor refused, until the server knows', () => {
  const { homeServices: line } = ModuleType
  // Names no part, and must still count as a service's 'price'.
  notePaid({ line, order_id: 2 }, 1)
  notePaid({ line, order_id: 3, part: 'difference' }, 1)
  notePaid({ line, order_id: 4, part: 'offer' }, 1)
  const orders = [
    service({ order_id: 2, order_status: 1 }),
    service({ order_id: 3, order_status: 4 }),
    need({ order_id: 4, order_status: 2, is_difference_price: 1 }),
  ]
  expect(orders.map((order) => [paidLate(order), ...buttonsOf(Side.customer, order)])).toEqual([
    ['待接单', 'contactShop'],
    ['待服务', 'contactShop'],
    ['待服务', 'contactShop'],
  ])
  // The note is still there, but at status 3 the server has caught up and its own text is to be
  // shown again.
  expect(paidLate(service({ order_id: 3, order_status: 3 }))).toBe(undefined)
})
