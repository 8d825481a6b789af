/** @jest-environment node */
import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ExchangeOrderStatus } from '@/utils/numberings'
import { exchangesOf, placeExchange } from '../state/exchanges'
import { goodsOrders } from '../state/orderBook'
import { byId, region } from '../region'
import { sampleUser, type Role } from '../region/users'
import '.'
import { ask } from './ask'

const buyer = sampleUser('buyer')
/**
 * Places the order directly in the state and without an address, which is enough for goods picked
 * up at a shop but not for delivered ones.
 */
const place = (item_id: number) => placeExchange(buyer, { item: byId(region.rewards, item_id), points: 120, note: '' })

test('a code is taken once, and only where its gift is handed out', () => {
  const { id, code } = place(7701)
  // The code of the new order is the default, so only the attempt with a wrong code has to name
  // one.
  const writeOff = (role: Role, goods_code = code) =>
    ask(role, BenefitsApi.writeWelfareOffGoods, { goods_code }) as { message: string }
  // The refused attempts come first, because the code has to be still unused when the staff of the
  // right shop show it.
  expect(writeOff('courier').message).toContain('不能在本店使用')
  expect(writeOff('shopStaff', '123').message).toContain('不存在')
  expect(writeOff('shopStaff')).toMatchObject({ status: 1, goods_name: '牛肉面加一份肉' })
  // A second use is answered with status 2 and a message, not thrown, even though another person
  // of the shop asks.
  expect(writeOff('shopOwner')).toMatchObject({ status: 2, message: '该核销码已使用或已失效' })
  // Both APIs show the same order but number its states differently: once written off, it is 4 in
  // one and 5 in the other.
  expect(ask('buyer', BenefitsApi.getOrderInfo, { order_id: id })).toMatchObject({ order_status: 4, code_is_use: 1 })
  expect(ask('buyer', GoodsOrderApi.getOrderInfo, { order_id: id })).toMatchObject({ order_status: 5 })
  // In the shop's list `buy_user_id` is who wrote the code off, and `user_id` is whose order it
  // was.
  expect(ask('shopOwner', RecruitmentApi.getWriteOffList, { page: 1, limit: 1 })).toMatchObject({
    list: [{ code, buy_user_id: sampleUser('shopStaff').id, user_id: buyer.id }],
  })
  expect(ask('shopStaff', CommonApi.getUserWriteOffInfo, {})).toEqual({ is_write_off: 1 })
  expect(ask('buyer', CommonApi.getUserWriteOffInfo, {})).toEqual({ is_write_off: 2 })
})

test('delivered goods need an address, and are received on either side, once', () => {
  expect(() => place(7719)).toThrow('请选择收货地址')
  // Two orders still to be received are needed here, one for each API.
  const [{ id: order_id }, other] = exchangesOf(buyer).filter(({ status }) => status === ExchangeOrderStatus.toReceive)
  ask('buyer', GoodsOrderApi.userReceiveGoods, { order_id })
  // The first order was received through the other API. The refusal shows that both work on one
  // state.
  expect(() => ask('buyer', BenefitsApi.userReceiveGoods, { order_id })).toThrow('不能确认收货')
  ask('buyer', BenefitsApi.userReceiveGoods, { order_id: other.id })
  expect(() => ask('courier', BenefitsApi.getOrderInfo, { order_id })).toThrow('不存在')
  // Exchanges and goods orders are asked for through the same operations by id alone, so their ids
  // must not overlap.
  expect(goodsOrders().some(({ id }) => exchangesOf(buyer).some((one) => one.id === id))).toBe(false)
})
