/** @jest-environment node */
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { codesOf } from '../state/codes'
import { goodsOrders } from '../state/orderBook'
import { byId } from '../region'
import { sampleUser, type Role } from '../region/users'
import '.'
import { ask } from './ask'

const USED = { status: 2, message: '该核销码已使用或已失效' }
const ELSEWHERE = { status: 2, message: '该核销码不能在本店使用' }

const take = (order_id: number, role: Role = 'shopStaff') =>
  ask(role, GoodsOrderApi.writeOffGoods, { goods_code: codesOf(byId(goodsOrders(), order_id))[0].code })
const statusOf = (order_id: number) =>
  (ask('buyer', GoodsOrderApi.getOrderInfo, { order_id }) as { order_status: number }).order_status

test('a code counts for each of its uses, where it may be used, and then no more', () => {
  expect(take(8032, 'courier')).toEqual(ELSEWHERE)
  expect(take(8032)).toMatchObject({ status: 1, goods_name: '冰粉', goods_num: 1 })
  expect(take(8032)).toEqual(USED)
  expect(take(8034)).toEqual(USED)
  expect(take(8008)).toEqual(ELSEWHERE)

  for (const state of [8, 8, 5]) {
    expect(take(8033)).toMatchObject({ status: 1, goods_num: 1 })
    expect(statusOf(8033)).toBe(state)
  }
  expect(take(8033)).toEqual(USED)
  const staff_id = sampleUser('shopStaff').id
  expect(byId(goodsOrders(), 8033).lines[0].redeemedAt).toMatchObject(Array(3).fill({ shop_id: 301, staff_id }))

  expect(take(8009)).toMatchObject({ status: 1 }) // another shop's card, which holds here too
})

test('what the shop itself brings is delivered by its receipt, once', () => {
  expect(take(8004, 'courier')).toEqual(ELSEWHERE)
  expect(take(8004)).toMatchObject({ status: 1, goods_name: '酱牛腱' })
  expect(statusOf(8004)).toBe(5)
  expect(take(8004)).toEqual(USED)
  expect(codesOf(byId(goodsOrders(), 8005))).toEqual([]) // by express

  ask('shopStaff', ShopManageApi.startDistribution, { order_id: 8042, type: 1 })
  expect(take(8042)).toMatchObject({ status: 1, goods_name: '酱牛腱', goods_num: 2 }) // without what was refunded
})
