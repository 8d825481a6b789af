/** @jest-environment node */
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { ask } from './ask'
import './couponBoxes'
import './coupons'

const all = { page: '1', limit: '50' }

test('a box is filled in once it is paid, a free one only once', () => {
  const take = (coupon_box_id: string, pay_type?: string) =>
    ask('courier', ShopEntryApi.addUserGetCouponBox, { coupon_box_id, pay_type })
  const vouchers = () => ask('courier', ShopEntryApi.getUserCashCouponList, all)
  take('2552', '1')
  expect(vouchers()).toMatchObject({ count: 0 })
  take('2552', '3')
  expect(vouchers()).toMatchObject({ count: 1 })
  expect(take('2553')).toMatchObject({ data: { is_charge: 2 } })
  expect(() => take('2553')).toThrow('已经领过')
})

test('each line offers its own boxes alone', () => {
  expect(ask('courier', ShopEntryApi.couponBoxList, all)).toMatchObject({ count: 5 })
  expect(ask('courier', FamilyEntryApi.getCouponBoxList, all)).toMatchObject({ count: 4 })
  expect(() => ask('courier', FamilyEntryApi.addUserGetCouponBox, { coupon_box_id: '2553' })).toThrow('不存在')
})
