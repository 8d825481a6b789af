import { isOne, type Id } from '@/utils/values'
import type { GoodsCheckoutState } from '../useGoodsCheckout'

export const text = (value?: Id) => String(value ?? '')

export const orderKeys = (order_id: Id, price?: Id, paid?: Id) => ({
  KX_Key_OrderID: text(order_id),
  KX_Key_OrderPrice: text(price),
  KX_Key_PayPrice: text(paid),
})

interface Savings {
  is_use_coupon?: Id
  is_use_cash_coupon?: Id
  coupon_money?: Id
  cash_coupon_money?: Id
}

export const savingKeys = ({ coupon, voucher, preview }: GoodsCheckoutState, savings: Savings) => ({
  KX_Key_UseCoupon: isOne(savings.is_use_coupon) ? '是' : '否',
  KX_Key_CouponAmount: text(savings.coupon_money),
  KX_Key_CouponDiscount: coupon.isDiscount ? text(preview?.total_coupon_money) : '',
  KX_Key_CouponName: coupon.title,
  KX_Key_UsedVoucher: isOne(savings.is_use_cash_coupon) ? '是' : '否',
  KX_Key_VoucherAmount: text(savings.cash_coupon_money),
  KX_KeyVoucherName: voucher.title,
})
