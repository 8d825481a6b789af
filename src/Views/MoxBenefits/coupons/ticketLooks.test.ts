import { couponLook, voucherLook } from './ticketLooks'

const NONE = undefined

// A record's `coupon_status` and more, the tab, then its ground, its stamp and its buttons, those without a deed in brackets.
test.each([
  [{ coupon_status: 1 }, 1, 'fullReduction_icons', NONE, '转赠 去使用'],
  [{ coupon_status: '2' }, 1, 'fullReduction_used', 'used', '转赠 去使用'],
  [{ coupon_status: 1 }, 2, 'fullReduction_used', 'used', '(已使用)'],
  [{ coupon_status: 2 }, 2, 'fullReduction_used', 'used', ''],
  [{ coupon_status: 1, coupon_type: 2 }, 3, 'discount_used', 'overdue', '(已过期)'],
  [{ coupon_status: 1, coupon_type: '2' }, NONE, 'discount_icon', NONE, '转赠 去使用'],
  [{ coupon_status: 3 }, NONE, 'fullReduction_used', 'overdue', '去使用'],
  [{ coupon_status: 0 }, NONE, 'fullReduction_icons', NONE, '领取'],
  [{ is_receive_coupon: '1', receive_type: 2 }, NONE, 'fullReduction_icons', NONE, '(已领取)'],
  [{ is_receive_coupon: 2, receive_type: '2', exchange_integral: 20 }, NONE, 'fullReduction_icons', NONE, '20积分'],
])('a coupon %j under tab %s', (record, tab, ...shown) =>
  expect(told(couponLook({ coupon_type: 1, ...record }, tab))).toEqual(shown),
)

test.each([
  [1, 1, 'vouchers_icon', NONE, '去使用'],
  [3, 1, 'voucher_used', 'overdue', '去使用'],
  ['1', 3, 'voucher_used', 'overdue', '(已过期)'],
  [NONE, NONE, 'vouchers_icon', NONE, '购买'],
  [1, NONE, 'vouchers_icon', NONE, '去使用'],
  [2, NONE, 'voucher_used', 'used', '(已使用)'],
  [3, NONE, 'voucher_used', 'overdue', ''],
])('a voucher of status %s under tab %s', (coupon_status, tab, ...shown) =>
  expect(told(voucherLook({ coupon_status }, tab))).toEqual(shown),
)

const told = ({ ground, stamp, buttons }: ReturnType<typeof couponLook>) => [
  ...[ground, stamp].map((picture) => picture?.replace(/\/moxBenefits\/|\.png/g, '')),
  buttons.map(({ title, deed }) => (deed ? title : `(${title})`)).join(' '),
]
