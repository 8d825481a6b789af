/*
 * Checks, row by row, which message `quantityRefusal` gives for an intent, the goods, a quantity
 * and a stock.
 */
import { Intent, quantityRefusal } from './purchase'

// Numbers come as text in some rows on purpose of comparison: as strings '10' sorts before '9',
// and the stock refusal would be lost. The last row shows that the stock of the choice counts, not
// that of the goods.
test.each([
  ['cart', { limit_buy_num: '2' }, '10', 99, '商品限购2件'],
  ['cart', { limit_buy_num: 2 }, 2, 99, undefined],
  ['cart', { limit_buy_num: '0' }, 50, 1, undefined],
  ['buy', { limit_buy_num: 2 }, 3, 3, undefined],
  ['buy', { limit_buy_num: 2, activity_type: '4' }, 3, 3, '商品限购2件'],
  ['buy', { goods_stock: 99 }, '10', '9', '商品库存不足'],
  ['buy', { goods_stock: 0 }, 10, undefined, undefined],
] as const)('%s, %j: %s of a stock of %s', (intent, goods, goods_num, goods_stock, refusal) => {
  expect(quantityRefusal(goods, { goods_num, goods_spec_id: 7, goods_stock }, Intent[intent])).toBe(refusal)
})
