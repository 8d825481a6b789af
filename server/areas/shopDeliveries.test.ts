/** @jest-environment node */
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopManageApi as Api } from '@/api/ShopManageApi'
import { PayType } from '@/utils/numberings'
import { wareOf } from '../records/suits'
import { sampleUser, type Role } from '../region/users'
import { completePayment, placeOrder } from '../state/orderBook'
import { orderLine } from '../state/orders'
import '.'
import { ask } from './ask'

/**
 * Checks which of a shop's orders appear under each tab of the delivery list, and how many pieces
 * are counted for them. The tests work on the sample orders and go through the same calls as the
 * app, with `under` cutting the answers down to what is compared. They also change orders: one
 * asks for a refund, another places and pays a new one.
 */
interface Told {
  id: number
  order_status: number
  total_num: number
}

/**
 * Gives rows of id, stage and pieces, so [8003, 2, 3] reads as order 8003, still to ship, with
 * three pieces to bring.
 */
const under = (tab: number, role: Role = 'shopStaff') =>
  (ask(role, Api.getDeliveryOrderList, { page: 1, limit: 50, order_status: tab }) as { list: Told[] }).list.map(
    ({ id, order_status, total_num }) => [id, order_status, total_num],
  )

test('what a shop brings itself stands where it is, and counts only what is brought', () => {
  expect(() => under(0, 'buyer')).toThrow('您还没有店铺')
  expect(under(1)).toEqual([
    [8003, 2, 3],
    [8029, 2, 1], // another shop sends the rest
    [8042, 2, 2], // without what was refunded
  ])
  expect(under(2)).toEqual([[8004, 3, 1]])
  expect(under(3)).toEqual([
    [8011, 5, 2],
    [8001, 5, 5], // the other goods are still being used
    [8012, 5, 1],
  ])
})

test('nobody sets out with what is asked back', () => {
  ask('buyer', GoodsOrderApi.userRefundOrder, {
    order_id: 8003,
    order_goods_id: '',
    refund_type: 1,
    refund_reason: '不想要了',
  })
  // The request alone takes 8003 off the tab. Starting it by its id fails too, because
  // `startDistribution` looks for a delivery in the order again.
  expect(under(1).map(([id]) => id)).toEqual([8029, 8042])
  expect(() => ask('shopStaff', Api.startDistribution, { order_id: 8003, type: 1 })).toThrow('已申请退款')
})

test('a shop brings all of an order together, also what it else sends as a parcel', () => {
  const lines = [2002, 2181].map((id) => orderLine(wareOf(id), 1))
  const order = placeOrder(sampleUser('buyer'), { lines, notes: new Map() })
  completePayment(order, PayType.wechat)
  // Two lines of one piece make the 2 at the end. The sample orders stand under this tab as well,
  // so the test looks for one row and not for the whole list.
  expect(under(1)).toContainEqual([order.id, 2, 2])
})
