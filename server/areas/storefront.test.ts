/** @jest-environment node */
import { CartApi } from '@/api/CartApi'
import { GoodsApi } from '@/api/GoodsApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { pictures } from '../pictures'
import type { Role } from '../region/users'
import { ask } from './ask'
import './cart'
import './market'
import './sellerEvaluations'
import './shops'

// Puts requests to the cart, shop, evaluation and home page handlers through ask, each in the name
// of a role. The bare imports load the areas that answer them. Nothing is reset between steps, so
// what one request changes is what the next one sees.
test("the cart sums what is ticked, and a shop's page leaves only its own lines ticked", () => {
  const cart = () => ask('buyer', CartApi.carList, { shop_id: '' })
  ask('buyer', CartApi.addNormalCart, { goods_id: '2092', goods_num: '3', goods_spec_id: '209201' })
  ask('buyer', CartApi.addNormalCart, { goods_id: '2001', goods_num: '1', goods_spec_id: '200102' })
  expect(cart()).toMatchObject({ count: '45.70' })
  // Naming shop 314 unticks the other shop's lines without removing them: the sum falls by 16.00,
  // from 45.70 to 29.70, and both shops stay listed.
  ask('buyer', CartApi.editCartGoodsSelectNumState, { shop_id: '314' })
  expect(cart()).toMatchObject({ count: '29.70', list: [{ shop_is_select: 1 }, { shop_is_select: -1 }] })
})

test('a coupon is taken once, and not when it has run out', () => {
  // Returns a function because toThrow has to make the call itself to catch the refusal.
  const take = (coupon_id: string) => () => ask('buyer', GoodsApi.addUserGetCoupon, { coupon_id })
  take('2518')()
  expect(take('2518')).toThrow('已经领过')
  expect(take('2526')).toThrow('领完')
  expect(ask('buyer', GoodsApi.getShopAllCouponList, { shop_id: '314' })).toMatchObject({
    list: [{ is_receive: 1 }, { is_receive: 2 }, { is_receive: 2 }],
  })
})

test("only a shop's own people answer its evaluations, each once", () => {
  const reply = (role: Role) => () =>
    ask(role, ShopManageApi.addShopEvaluateReply, { evaluate_id: '2301', reply_content: '谢谢' })
  expect(reply('buyer')).toThrow('本店')
  // The first reply comes from the staff and the second try from the owner, which shows that the
  // limit is one per evaluation, not one per person.
  reply('shopStaff')()
  expect(reply('shopOwner')).toThrow('已经回复')
})

test("every picture of the line's home is drawn", async () => {
  const home = JSON.stringify(ask('buyer', GoodsApi.getIndexComponentList))
  for (const [, path] of home.matchAll(/"(\/ovani\/.*?)"/g)) {
    const { status } = await pictures.request(path, { headers: { Accept: 'image/svg+xml' } })
    // The path stands on both sides so that a failure names the picture and not just a status.
    expect([path, status]).toEqual([path, 200])
  }
})
