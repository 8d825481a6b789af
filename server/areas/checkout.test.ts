/** @jest-environment node */
import { CartApi } from '@/api/CartApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { now, setClock } from '../clock'
import { controls } from '../controls'
import { takeCode } from '../state/codes'
import { noticesOf } from '../state/notices'
import { goodsOrders } from '../state/orderBook'
import { giveCoupon, walletOf } from '../records/coupons'
import { wareOf } from '../records/suits'
import { byId, dayText, region } from '../region'
import { sampleUser } from '../region/users'
import { ask } from './ask'
import './afterSale'
import './cart'
import './checkout'
import './orderLists'
import './orders'
import './specifications'

const flowers = { goods_id: '2035', goods_num: '1' }
const home = { address_id: '9801' }

const preview = (fields: object) => ask('buyer', GoodsOrderApi.confirmGoodsOrder, { type: '1', ...fields })
const order = (fields: object) => preview({ type: '2', ...home, ...fields }) as { order_id: number }
const startPaying = (placed: object) => ask('buyer', GoodsOrderApi.toPay, { ...placed, pay_type: '1' }) as object
const pay = (started: unknown) => ask('buyer', { path: '/cashier/pay' }, started as object)
const resultOf = (placed: object) => ask('buyer', GoodsOrderApi.checkIsBuy, placed)
const wait = (minutes: number) => setClock(now() + minutes * 60_000)

test.each([
  ['the first preview proposes a coupon', flowers, { order_amount: '121.00', user_coupon_id: 9501, address_id: 9801 }],
  ['a later one takes none', { ...flowers, ...home }, { order_amount: '136.00', user_coupon_id: 0 }],
  ['a voucher', { goods_id: '2022', goods_num: '2' }, { order_amount: '12.00', is_can_make_order: 1 }],
  ['the corner shop delivers home', { goods_id: '2054', goods_num: '1' }, { is_can_make_order: 1 }],
  ['a promotion', { goods_id: '2009', goods_num: '3' }, { activity_coupon_money: '12.00' }],
  ['picked up', { goods_id: '2032', goods_num: '1', son_goods_type: '2' }, { goods_type: '1,2', freight_fee: '0.00' }],
  ['delivered', { goods_id: '2032', goods_num: '1', son_goods_type: '1' }, { freight_fee: '8.00' }],
])('%s', (_, fields, priced) => {
  const first = { goods_spec_id: `${fields.goods_id}01` }
  expect(preview({ ...first, ...fields })).toMatchObject(priced)
})

test.each([
  ['请选择收货地址', { ...flowers, address_id: '1' }],
  ['优惠券已不可用', { ...flowers, user_coupon_id: '9502' }],
  ['库存不足', { goods_id: '2076', goods_num: '1' }],
  ['还没开始', { goods_id: '2021', goods_num: '1' }],
  ['助力人数还不够', { goods_id: '2120', goods_num: '1', is_assistance_buy: '1' }],
])('no order: %s', (text, fields) => expect(() => order(fields)).toThrow(text))

test('an order costs what was shown, also where only a promotion has ended', () => {
  const three = { goods_id: '2009', goods_num: '3', goods_spec_id: '200901', ...home }
  const { activity } = byId(region.goods, 2009)
  const end_at = activity!.end_at
  preview(three)
  activity!.end_at = '-1d 00:00'
  expect(() => order(three)).toThrow('价格已变更')
  activity!.end_at = end_at
})

test('without an address a coupon is proposed too, and stays off once it is taken off', () => {
  const user_coupon_id = giveCoupon(sampleUser('jobSeeker'), byId(region.coupons, 2502))
  const priced = (choices: object) =>
    ask('jobSeeker', GoodsOrderApi.confirmGoodsOrder, { type: '1', ...flowers, ...choices }) as Record<string, unknown>
  const first = priced({ address_id: '', user_coupon_id: '', cash_coupon_id: '' })
  expect(first).toMatchObject({ address_id: '', user_coupon_id })
  const cash_coupon_id = String(first.cash_coupon_id)
  expect(priced({ address_id: '', user_coupon_id: '', cash_coupon_id })).toMatchObject({ user_coupon_id: 0 })
})

test('what is used at the store is sold and used on the days that its shop has set', () => {
  const books = { goods_id: '2036', goods_num: '1' }
  const [yesterday, tomorrow] = [-1, 1].map((days) => dayText(now() + days * 24 * 3_600_000))
  const setDays = (days: object) =>
    Object.assign(wareOf(2036), { sales_start_time: '', sales_end_time: '', use_end_time: '' }, days)
  for (const days of [{ sales_start_time: tomorrow }, { sales_end_time: yesterday }, { use_end_time: yesterday }]) {
    setDays(days)
    expect(() => preview(books)).toThrow('已下架')
  }
  setDays({ use_start_time: tomorrow, use_end_time: tomorrow })
  const placed = order(books)
  pay(startPaying(placed))
  const use = () => {
    const bought = byId(goodsOrders(), placed.order_id)
    takeCode(bought, bought.lines[0])
  }
  expect(use).toThrow('不在该商品的使用期限内')
  wait(24 * 60)
  use()
})

test('an expired order gives stock and coupon back, and takes no money', () => {
  const held = () => [wareOf(2035).stock, walletOf(sampleUser('buyer')).length]
  const [stock, coupons] = held()
  const placed = order({ ...flowers, user_coupon_id: '9501' })
  const started = startPaying(placed)
  expect(held()).toEqual([stock - 1, coupons - 1])
  wait(31)
  expect(() => pay(started)).toThrow('订单已取消')
  expect(held()).toEqual([stock, coupons])
})

test('while the notice is late, an order is neither paid again nor cancelled', async () => {
  const placed = order(flowers)
  await controls.request('/lateNotice', { method: 'POST', body: JSON.stringify({ seconds: 3600 }) })
  pay(startPaying(placed))
  wait(31)
  expect(resultOf(placed)).toMatchObject({ pay_status: 1 })
  expect(() => startPaying(placed)).toThrow('已支付')
  wait(30)
  expect(resultOf(placed)).toMatchObject({ pay_status: 2, pay_type: 1 })
})

test('a cart of two shops becomes one order, which a friend sees and pays once asked, and then one for each shop', () => {
  for (const goods_id of ['2002', '2007']) ask('buyer', CartApi.addNormalCart, { goods_id })
  const placeCart = () => ask('buyer', GoodsOrderApi.addCartConfirmGoodsOrder, { order_type: '2', ...home }) as object
  const placed = placeCart()
  expect(placeCart).toThrow('请选择')
  const seen = () => ask('jobSeeker', GoodsOrderApi.getOrderInfo, placed)
  expect(seen).toThrow('不存在')
  ask('buyer', GoodsOrderApi.addFriendPayDesc, { ...placed, friend_pay_desc: '' })
  expect(seen()).not.toHaveProperty('phone')
  pay(ask('jobSeeker', GoodsOrderApi.toPay, { ...placed, pay_type: '4', last_pay_type: '1' }))
  expect(resultOf(placed)).toEqual({ pay_status: 2, pay_type: 4, pay_momey: '24.00' })
  expect(noticesOf(sampleUser('shopOwner'))[0]).toMatchObject({ title: '您有新的订单', to: { side: 2 } })
  const { list } = ask('buyer', GoodsOrderApi.getOrderList, { type: '1', page: '1', limit: '2' }) as { list: object[] }
  expect(list).toMatchObject([
    { shop_id: 301, is_multi_store: 2, total_money: '15.00' },
    { shop_id: 302, is_multi_store: 2, total_money: '9.00' },
  ])
})

test('nobody orders a deleted specification or another price unseen; a scheme says what sending costs', () => {
  const cart = (order_type: string) => ask('buyer', GoodsOrderApi.addCartConfirmGoodsOrder, { order_type, ...home })
  const put = (goods_spec_id: string) =>
    ask('buyer', CartApi.addNormalCart, { goods_id: '2181', goods_spec_id }) as { data: { cart_id: number } }
  put('218101')
  put('218102')
  const { cart_id } = put('218104').data
  expect(cart('1')).toMatchObject({ total_goods_list_price: '177.00', freight_fee: '8.00' })
  const white = wareOf(2181).specifications![3].values![0]
  ask('shopOwner', ShopManageApi.delGoodsSpecValue, { id: String(white) })
  expect(() => cart('2')).toThrow('规格已下架')
  ask('buyer', CartApi.delUserCart, { cart_ids: String(cart_id) })
  expect(() => cart('2')).toThrow('已变更')
  expect(cart('1')).toMatchObject({ total_goods_list_price: '118.00', freight_fee: '7.00' })
  const placed = cart('2') as { order_id: number }
  const [{ order_goods_id }] = byId(goodsOrders(), placed.order_id).lines
  // The other one is still sent, for 6 yuan.
  expect(
    ask('buyer', GoodsOrderApi.getRefundInfo, { ...placed, order_goods_ids: String(order_goods_id) }),
  ).toMatchObject({
    refund_money: '60.00',
  })
})

test('what isn’t funded in time is paid back, and sold no more', () => {
  const lantern = { goods_id: '2167', goods_num: '1', goods_spec_id: '216701' }
  const placed = order(lantern)
  pay(startPaying(placed))
  wait(24 * 24 * 60)
  expect(ask('buyer', GoodsOrderApi.getOrderInfo, placed)).toMatchObject({ order_status: 6, cancel_order_type: 3 })
  expect(noticesOf(sampleUser('buyer'))).toContainEqual(expect.objectContaining({ title: '众筹未成功' }))
  expect(() => order(lantern)).toThrow('已下架')
})
