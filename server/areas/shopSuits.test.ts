/** @jest-environment node */
import { CartApi } from '@/api/CartApi'
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { SuitApi } from '@/api/SuitApi'
import { ask } from './ask'
import './cart'
import './checkout'
import './goods'
import './offerLists'
import './shopSuits'

// Follows one suit in a buyer's cart while one of its goods is taken off sale and later left out
// of the suit. The steps build on each other: the suit goes into the cart while it can still be
// bought, and the same cart is checked out before and after the repair.
test('a suit is on sale as long as all its goods are', () => {
  const [suit_id, goods_id] = ['2282', '2003']
  const all = { page: '1', limit: '10' }
  const suitsOf = (goods: string) => ask('buyer', GoodsApi.goodsSuitList, { ...all, goods_id: goods })
  const checkOut = () => ask('buyer', GoodsOrderApi.addCartConfirmGoodsOrder, {})
  ask('buyer', CartApi.addNormalCart, { goods_id: suit_id, cart_type: '2' })
  ask('shopOwner', ShopManageApi.setShopGoods, { goods_id, status: '-1' })

  expect(suitsOf(goods_id)).toMatchObject({ count: 0 })
  // The refusal names the suit, which is what lies in the cart, and not the goods that caused it.
  expect(checkOut).toThrow('“两个人的午饭”已下架')
  expect(ask('shopOwner', SuitApi.getShopGoodsSuitList, { ...all, status: '4' })).toMatchObject({
    list: expect.arrayContaining([expect.objectContaining({ suit_id: 2282, off_suit_type: 3 })]),
  })
  const form = ask('shopOwner', SuitApi.getEditSuitInfo, { suit_id }) as { goods_list: { goods_id: number }[] }
  // Sends the form as it was read, with another list of goods and a stock of 5 suits.
  const save = (suit_goods_list: object[]) =>
    ask('shopOwner', SuitApi.editGoodsSuit, { ...form, goods_stock: '5', suit_id, suit_goods_list })
  expect(() => save(form.goods_list)).toThrow('“酸辣粉”已下架')
  // Five suits of 180 pieces would take 900, more than there are.
  expect(() => save([{ goods_id: 2004, goods_num: 180 }])).toThrow('“卤蛋”每套180件，库存不够5套')
  // Keeps just 2001, so the goods that are off sale are no longer part of the suit.
  save(form.goods_list.filter((one) => one.goods_id === 2001))
  expect(checkOut).not.toThrow()
})
