/*
 * Lays out a checkout from the state its caller holds: the body with the page's own rows, the
 * submit bar, and the pickers for coupons and vouchers. It keeps no state itself; presses and
 * choices go back through the functions in `checkout`.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { CommonStyles } from '@/styles'
import { Price } from '../cards/Price'
import { CouponPickerModal, VoucherPickerModal } from '../coupons/orderPickers'
import { CheckoutBody } from './rows'
import { SubmitOrderBar } from './SubmitOrderBar'
import type { CheckoutState } from './useCheckout'

interface Props {
  checkout: CheckoutState
  /** The bar is there before the first price. */
  hasEarlyBar?: boolean
  children: ReactNode
}

export function CheckoutPage({ checkout, hasEarlyBar, children }: Props) {
  // The bar appears with the first `preview`, or at once with `hasEarlyBar`, and then shows 0
  // until an amount is known.
  const { state, refusal, retry, preview, coupon, voucher, submit } = checkout
  return (
    <View style={CommonStyles.container}>
      <CheckoutBody {...{ state, refusal, retry }}>{children}</CheckoutBody>
      {(preview || hasEarlyBar) && (
        <SubmitOrderBar
          amount={<Price amount={preview?.order_amount ?? 0} />}
          uploadTo={submit}
          disabled={state === 'loading'} // a press would be lost, and the next one taken for a double
        />
      )}
      <CouponPickerModal title="可使用的优惠券" {...coupon.picker} getCoupon={coupon.confirm} />
      <VoucherPickerModal title="可使用的代金券" {...voucher.picker} getCashCoupon={voucher.confirm} />
    </View>
  )
}
