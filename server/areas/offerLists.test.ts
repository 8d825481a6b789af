/** @jest-environment node */
import { CartApi } from '@/api/CartApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { controls } from '../controls'
import { goodsOnSale } from '../records/goods'
import { ask } from './ask'
import './cart'
import './checkout'
import './offerLists'
import './writeOff'

/**
 * Asks as the shop's owner and gives the first match, so the keywords have to fit the wanted goods
 * best.
 */
const goodsCalled = (keywords: string) => {
  const answer = ask('shopOwner', ShopManageApi.getShopGoodsList, { page: '1', limit: '10', order: '1', keywords })
  return (answer as { list: Record<string, number>[] }).list[0]
}

// The cart is filled once, before the goods go off the shelf. The same cart line is therefore
// refused at first and accepted later.
test('what is off the shelf is gone for buyers until it is back, and is not ordered from their carts', () => {
  const goods_id = '2004'
  const isOnSale = () => goodsOnSale().some(({ id }) => id === 2004)
  // A function rather than a result, so that expect can catch what it throws and the same check
  // can run twice.
  const checkOut = () => ask('buyer', GoodsOrderApi.addCartConfirmGoodsOrder, {})
  ask('buyer', CartApi.addNormalCart, { goods_id })
  ask('shopOwner', ShopManageApi.setShopGoods, { goods_id, status: '2' })
  expect(isOnSale()).toBe(false)
  expect(checkOut).toThrow('已下架')
  ask('shopOwner', ShopManageApi.setShopGoods, { goods_id, status: '1' })
  expect(isOnSale()).toBe(true)
  expect(checkOut).not.toThrow()

  // The administrator's call takes another branch of setShelf than the owner's, and what it takes
  // down the owner cannot put back.
  ask('administrator', ShopManageApi.setShopGoods, { goods_id, status: '2' })
  expect(isOnSale()).toBe(false)
  expect(() => ask('shopOwner', ShopManageApi.setShopGoods, { goods_id, status: '1' })).toThrow('已被平台下架')
})

test('a code that is written off counts among the figures of its goods', async () => {
  // The figures are read first and compared by their difference, so the test doesn't depend on how
  // many codes the sample orders hold.
  const { not_confirm_num, confirm_num } = goodsCalled('牛肉面五次券')
  await controls.request('/writeOff', { method: 'POST', body: JSON.stringify({ order_id: 8007 }) })
  expect(goodsCalled('牛肉面五次券')).toMatchObject({
    not_confirm_num: not_confirm_num - 1,
    confirm_num: confirm_num + 1,
  })
})
