/*
 * Checks the pure rules of the cart: how a typed number is capped, what keeps a cart from being
 * settled, and which goods are announced after a change.
 */
import { allowedNumber, changedGoods, settleRefusal, withLine, type CartLine } from './cart'

/**
 * A ticked line of two pieces unless `more` says otherwise.
 */
const line = (cart_id: number, more?: Partial<CartLine>): CartLine => ({
  cart_id,
  goods_id: 7,
  goods_name: '米',
  goods_num: 2,
  is_select: 1,
  ...more,
})
const cartOf = (...goods_info: CartLine[]) => [{ shop_id: 1, shop_name: '粮店', shop_is_select: -1, goods_info }]

// A number equal to the limit or the stock is kept but still gets the notice. With a limit of 5
// and a stock of 3, the stock decides.
test.each([
  [3, '', 9, 3, undefined],
  [5, 5, 9, 5, '商品限购5件'],
  [9, 0, 9, 9, '商品库存不足'],
  [8, 5, 3, 3, '商品库存不足'],
  [2, 0, 0, 0, '商品库存不足'],
])('%p typed, at a limit of %p and a stock of %p, is %p', (wanted, limit_buy_num, goods_stock, number, notice) =>
  expect(allowedNumber(line(1, { limit_buy_num, goods_stock }), wanted)).toEqual({ number, notice }),
)

// In the last case the unticked line of kind 1 is passed over, and kind 3 may be settled.
test.each([
  [[], '您的购物车空空如也, 快去选购商品吧'],
  [cartOf(line(1, { is_select: -1 })), '请选择您将要结算的商品'],
  [
    cartOf(line(1, { is_select: -1 }), line(2, { activity_type: '2' })),
    '抱歉粮店中的秒杀商品米不能加入购物车购买，请移除！',
  ],
  [cartOf(line(1, { is_select: -1, activity_type: 1 }), line(2, { activity_type: 3 })), undefined],
])('settling looks at every ticked line: %#', (shops, refusal) => expect(settleRefusal(shops)).toBe(refusal))

test('goods are announced with the sum of their specifications, and only when that changes', () => {
  const cart = cartOf(line(1), line(2), line(3, { goods_id: 8 }))
  expect(changedGoods(cart, withLine(cart, '2', { goods_num: 5 }))).toEqual([{ goods_id: 7, goods_num: 7 }])
  expect(changedGoods(cart, withLine(cart, 3))).toEqual([{ goods_id: 8, goods_num: 0 }])
  expect(changedGoods(cart, withLine(cart, 1, { is_select: -1 }))).toEqual([])
})
