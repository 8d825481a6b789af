/** @jest-environment node */
import { CartApi } from '@/api/CartApi'
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { sampleUser, type Role } from '../region/users'
import { ask } from './ask'
import './assistance'
import './cart'
import { claimGift } from './coupons'
import './goods'
import './goodsLists'
import './shops'
import './snapshots'

const all = { page: '1', limit: '50' }

test.each([
  ['2001', '200103', { goods_price: '23', goods_stock: 60, spec_info: [{ spec_value_name: '大碗加肉' }] }],
  ['2021', '', { activity_type: 2, is_start: 2, activity_goods_price: '99', activity_target_price: '148' }],
  ['2120', '', { wares_type: 4, goods_price: '199', assistance_goods_price: '129' }],
  ['2167', '', { activity_type: 4, progress: 36, goods_desc_type: 1 }],
  ['2119', '', { is_bank_activity_goods: 1 }],
  ['2152', '', { status: 2, is_end: 1 }],
])('the detail of %s %s', (goods_id, goods_spec_id, expected) => {
  expect(ask('buyer', GoodsApi.generalGoodsDetailInfo, { goods_id, goods_spec_id })).toMatchObject(expected)
})

test('viewed and collected goods stand once and first in their lists', () => {
  for (const goods_id of ['2003', '2002', '2003']) {
    ask('expert', GoodsApi.generalGoodsDetailInfo, { goods_id })
    ask('expert', GoodsApi.addCollectGoods, { goods_id })
  }
  expect(ask('expert', ShopEntryApi.getMyReadGoodsList, { ...all, time_range: '1' })).toMatchObject({
    list: [{ goods_id: 2003 }, { goods_id: 2002 }],
  })
  expect(ask('expert', ShopEntryApi.myCollectGoodsList, all)).toMatchObject({ list: [{ goods_id: 2002 }] })
  expect(ask('buyer', ShopEntryApi.myCollectGoodsList, all)).toMatchObject({ count: 25 })
})

test("another user's help completes an assistance, and counts once", () => {
  const help = (role: Role) => () => ask(role, GoodsApi.addHelpAssistance, { assistance_id: '9701' })
  expect(help('buyer')).toThrow('自己')
  help('expert')()
  expect(help('expert')).toThrow('已经助力')
  expect(ask('buyer', GoodsApi.getAssistanceInfo, { goods_id: '2120' })).toMatchObject({ is_complete: 1 })
})

test('a coupon that is given twice stays one gift, and is claimed once', () => {
  const give = () => ask('buyer', ShopEntryApi.giveCoupon, { user_coupon_id: '9501' })
  expect(give()).toEqual(give())
  claimGift(sampleUser('expert'), 9601)
  expect(() => claimGift(sampleUser('courier'), 9601)).toThrow('已被领取')
  expect(give).toThrow('已转赠')
  // Nor does giving it away earn a second one.
  expect(() => ask('buyer', GoodsApi.addUserGetCoupon, { coupon_id: '2502' })).toThrow('已经领过')
})

test('a suit lies in the cart as one line at its own price', () => {
  ask('buyer', CartApi.addNormalCart, { goods_id: '2282', cart_type: '2' })
  expect(ask('buyer', CartApi.carList)).toMatchObject({ count: '85.00', list: [{ goods_info: [{ cart_type: 2 }] }] })
})

test("snapshots are for an order's buyer and seller", () => {
  const suit = { order_id: '8001', goods_id: '2282', goods_spec_id: '0' }
  expect(ask('shopStaff', GoodsOrderApi.getSnapshotInfo, suit)).toMatchObject({ goods_desc_type: 1 })
  expect(ask('buyer', GoodsOrderApi.getSnapshotList, suit)).toMatchObject({
    list: [{ goods_spec_name: '大碗' }, { suit_goods_num: 3 }, { write_off_surplus_num: 3 }],
  })
  expect(() => ask('expert', GoodsOrderApi.getSnapshotList, suit)).toThrow('无权')
})
