/*
 * Checks which rows `amountRows` gives for freight, coupons, service fee and help, by joining them
 * into one text.
 */
import { amountRows } from './amounts'

test.each([
  [{ total_freight_fee: '0.00', distribution_type: '2' }, '配送方式 稍货配送'],
  [{ total_freight_fee: '', total_coupon_money: '0.00', service_charge_price: -1, is_assistance: 2 }, '配送方式 '],
  [
    { total_freight_fee: '6.00', total_coupon_money: '0.50', service_charge_price: 2 },
    '运费 6.00, 优惠券 -￥0.50, 服务费 -￥2',
  ],
  [
    { total_freight_fee: 6, is_assistance: '1', assistance_discount_money: '8.00', assistance_num: 3 },
    '运费 6, 助力优惠 -￥8.00, 助力人数 3',
  ],
])('below the goods’ price, %j reads "%s"', (order, text) => {
  // The goods' price always comes first and is dropped here. `join` turns an undefined value into
  // nothing, hence the trailing space after '配送方式 '.
  const [, ...rows] = amountRows(order)
  expect(rows.map((row) => row.join(' ')).join(', ')).toBe(text)
})
