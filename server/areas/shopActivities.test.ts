/** @jest-environment node */
import { CartApi } from '@/api/CartApi'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { now, setClock } from '../clock'
import { controls } from '../controls'
import { goodsOrders } from '../state/orderBook'
import { timeText } from '../region'
import { ask } from './ask'
import './cart'
import './checkout'
import './goods'
import './orders'
import './serviceOrders'
import './shopActivities'

beforeAll(() => void goodsOrders()) // the sample orders count among what was sold before

const HOUR = 3_600_000
/**
 * Cut after 16 characters, the text ends at the minutes. The home service test takes its first 10
 * as the day.
 */
const inHours = (hours: number) => timeText(now() + hours * HOUR).slice(0, 16)

/**
 * By default the period began an hour ago and ends in two, so an activity runs as soon as it is
 * approved. Fields in `activity` win over these, as they are spread last.
 */
function start(activity: object) {
  const period = { activity_name: '尝鲜', start_time: inHours(-1), end_time: inHours(2) }
  return (ask('shopOwner', ShopManageApi.addActivity, { ...period, ...activity }) as { activity_id: number })
    .activity_id
}
const enter = (activity_id: number, goods: object) =>
  ask('shopOwner', ShopManageApi.addActivityGoods, { activity_id, supply_price: '5', ...goods })
/**
 * Sent without an id, so one call approves the waiting activity together with the goods entered in
 * it.
 */
const approve = () =>
  controls.request('/reviewActivity', { method: 'POST', body: JSON.stringify({ answer: 'approved' }) })

/**
 * Type '1' only asks for the amounts and takes nothing from the stock. `order` sends type '2' with
 * an address, which places the order.
 */
const checkOut = (goods_id: string, goods_num: number, fields: object = {}) =>
  ask('buyer', GoodsOrderApi.confirmGoodsOrder, { type: '1', goods_id, goods_num: String(goods_num), ...fields })
const order = (goods_id: string, goods_num: number) => checkOut(goods_id, goods_num, { type: '2', address_id: '9801' })
const seen = (goods_id: string) => ask('buyer', GoodsApi.generalGoodsDetailInfo, { goods_id })

test('a promotion takes off what it says once its goods are enough together', async () => {
  expect([1, 2].map((count) => checkOut('2182', count))).toMatchObject([
    { activity_coupon_money: '0.00' },
    { activity_coupon_money: '8.00' },
  ])
  const rate = { activity_type: '3', discount_type: '1', discount_strength: '0.8' }
  // No threshold is given, and condition_type '2' counts pieces, so the refusal names the number
  // of goods and not the sum.
  expect(() => start({ ...rate, condition_type: '2' })).toThrow('商品数量条件')
  const activity_id = start({ ...rate, condition_type: '2', activity_threshold: '2' })
  enter(activity_id, { goods_id: '2004', goods_price: '1', goods_stock: '50' })
  await approve()
  // The threshold of 2 has to be exceeded: two pieces at 1.00 get nothing off, three cost 3.00 and
  // get 3.00 × (1 − 0.8) = 0.60 off.
  expect([2, 3].map((count) => checkOut('2004', count))).toMatchObject([
    { activity_coupon_money: '0.00', total_goods_list_price: '2.00' },
    { activity_coupon_money: '0.60', total_goods_list_price: '3.00' },
  ])
})

test('an activity has a stock, a limit and a least number of its own, and leaves no trace when it is over', async () => {
  // Compared twice below: while the entry still waits for its review, and after the activity has
  // ended.
  const before = seen('2002')
  const activity_id = start({ activity_type: '2' })
  const goods = { goods_id: '2002', goods_price: '9.9', goods_stock: '5', start_buy_num: '2', limit_buy_num: '4' }
  expect(() => enter(activity_id, { ...goods, goods_stock: '500' })).toThrow('不能高于库存数量')
  enter(activity_id, goods)
  expect(() => enter(activity_id, goods)).toThrow('已报名活动')
  expect(seen('2002')).toEqual(before)
  await approve()
  expect(seen('2002')).toMatchObject({ goods_price: '9.9', goods_stock: 5, activity_type: 2, limit_buy_num: 4 })
  expect(() => ask('buyer', CartApi.addNormalCart, { goods_id: '2002' })).toThrow('请直接购买')
  // With 5 in stock, at least 2 and at most 4 to buy, 1 is too few and 5 too many. Buying 4 leaves
  // 1, so 2 more fail for want of stock.
  expect(() => order('2002', 1)).toThrow('至少购买2件')
  expect(() => order('2002', 5)).toThrow('已超过限购数量')
  order('2002', 4)
  expect(seen('2002')).toMatchObject({ goods_stock: 1 })
  expect(() => order('2002', 2)).toThrow('库存不足')

  // Three hours on is past the end, which was set two hours ahead. The clock stays there, and the
  // next test counts its times from the new now().
  setClock(now() + 3 * HOUR) // the order has expired too
  expect(seen('2002')).toEqual(before)
  expect(() => enter(activity_id, goods)).toThrow('活动已结束')
})

test('so does an activity of a home service', async () => {
  const told = { activity_type: '2', activity_name: '尝鲜', start_time: inHours(-1), end_time: inHours(2) }
  const { id: activity_id } = ask('serviceOwner', FamilyShopManageApi.addActivity, told) as { id: number }
  const terms = { supply_price: '90', goods_price: '99', goods_stock: '5', start_buy_num: '2', limit_buy_num: '4' }
  ask('serviceOwner', FamilyShopManageApi.addActivityGoods, { activity_id, goods_id: '7004', ...terms })
  await approve()
  const book = (goods_num: string, fields: object = {}) =>
    ask('buyer', FamilyOrderApi.buyService, { type: '1', service_id: '7004', goods_num, ...fields }) as object
  expect(() => book('1')).toThrow('至少预约2份')
  expect(() => book('5')).toThrow('每人限购4份')
  const time = { service_time_day: inHours(24).slice(0, 10), service_time_hour: '10:00-11:00' }
  // The answer to type '1' is sent back with a time added. Type '2' comes last so that it replaces
  // the type and books. That leaves 1 of 5, too few for the last try.
  book('4', { ...book('4'), ...time, type: '2' })
  expect(() => book('2')).toThrow('该服务已约满')
})
