/** @jest-environment node */
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { now } from '../clock'
import { followers } from '../records/followers'
import { dayText, region } from '../region'
import { sampleUser } from '../region/users'
import { ask } from './ask'
import './checkout'
import './shopCoupons'
import './shops'

/**
 * One day serves for all four dates. That passes, because using may end together with taking, just
 * not before it.
 */
const today = dayText(now())
const span = { get_start_time: today, get_end_time: today, use_start_time: today, use_end_time: today }
/**
 * By default 1 元 off from 1 元 on, for all goods and without following the shop. `change` is spread
 * last, so each test alters only the fields it is about.
 */
const form = (change = {}) => ({
  coupon_title: '减一元',
  coupon_num: '9',
  coupon_type: '1',
  coupon_money: '1',
  condition_type: '1',
  condition_money: '1',
  coupon_range_type: '1',
  is_focus_shop: '2',
  ...span,
  is_overlay_shop_coupon: '1',
  ...change,
})

const take = (coupon_id: number) => ask('carOwner', GoodsApi.addUserGetCoupon, { coupon_id })

/** How many of the carOwner's coupons can be used on it. */
function usableOn(goods_id: number, goods_spec_id?: number) {
  const fields = { goods_id: `${goods_id}`, goods_num: '2', goods_spec_id: `${goods_spec_id}`, is_cart: '2' }
  const { list } = ask('carOwner', GoodsOrderApi.userCouponList, fields) as { list: { is_use: number }[] }
  // The list also holds coupons that do not fit these goods, so is_use has to be checked and its
  // length alone says nothing.
  return list.filter(({ is_use }) => is_use === 1).length
}

test('a coupon for followers and some specifications is for nobody and nothing else', () => {
  const isOffered = () => {
    const { list } = ask('carOwner', GoodsApi.getShopAllCouponList, { shop_id: 301 }) as { list: { id: number }[] }
    return list.some(({ id }) => id === 2541)
  }
  expect(isOffered()).toBe(false)
  // Sets the state directly instead of asking the API. Following is all that changes between the
  // two looks at the list.
  followers.set(sampleUser('carOwner'), 301, true)
  expect(isOffered()).toBe(true)
  take(2541)
  // Both belong to goods 2001, but the coupon counts only for the second specification.
  expect([usableOn(2001, 200101), usableOn(2001, 200102)]).toEqual([0, 1])
})

test.each([
  ['2', [0, 1]],
  ['1', [1, 2]],
])("a new one is taken once it is approved, and goes with the shop's offers if that was said: %s", (overlay, more) => {
  // The second case builds on the first, whose coupon the carOwner still has. That one stands
  // alone and fits only 2002, giving [0, 1]. The next goes with the promotion and fits both,
  // giving [1, 2].
  const usable = () => [usableOn(2182), usableOn(2002)] // in a promotion, and not
  const before = usable()
  ask('shopOwner', ShopManageApi.addShopCoupon, form({ is_overlay_shop_coupon: overlay }))
  const coupon = region.coupons.at(-1)!
  expect(() => take(coupon.id)).toThrow('下架')
  // Clearing the state is what makes a coupon approved. Until then taking it is refused.
  coupon.state = undefined
  take(coupon.id)
  expect(usable()).toEqual(more)
  // Each count was one lower before, except that 0 stays 0: [0, 1] comes from [0, 0], and [1, 2]
  // from [0, 1].
  expect(before).toEqual(more.map((count) => count && count - 1))
})

test("one of the platform's is its buyers' once a shop has joined it, and that joins it once", () => {
  const join = () => ask('shopOwner', ShopManageApi.addShopPlatformCoupon, { coupon_id: 2563 })
  expect(() => take(2563)).toThrow('下架')
  join()
  expect(join).toThrow()
  // Joining added a copy with an id of its own at the end of the list, and that is what buyers
  // take. The second, refused join added nothing, so the copy is still last.
  take(region.coupons.at(-1)!.id)
  expect(ask('carOwner', GoodsApi.getShopAllCouponList, { shop_id: 301 })).toMatchObject({
    list: expect.arrayContaining([expect.objectContaining({ coupon_title: '全城老店节', is_receive: 1 })]),
  })
})

test.each([
  [{ use_end_time: '' }, '请选择使用时间'],
  [{ coupon_type: '2', coupon_money: '88' }, '优惠折扣应小于10'],
  [{ coupon_range_type: '2', second_classify_id: '' }, '请选择参与分类'],
  [{ coupon_range_type: '3', coupon_goods_info: '' }, '请选择参与商品'],
])('a refusal names what is wrong: %j', (change, words) => {
  // Every case spoils an otherwise valid form. For a discount 88 is refused where 8.8 would pass,
  // as it has to be below 10.
  expect(() => ask('shopOwner', ShopManageApi.addShopCoupon, form(change))).toThrow(words)
})
