import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Page } from '../../../../components/basics/Page'
import { ImageContentLeft, ImgContent, PlaceholderLine } from '../../../../components/basics/Placeholders'
import { Price } from '../../../../components/cards/Price'
import { SubmitOrderBar } from '../../../../components/checkout/SubmitOrderBar'
import { color, CommonStyles } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'
import { CouponPickerModal, VoucherPickerModal } from '../../coupons/orderPickers'
import type { CheckoutState } from '../useCheckout'

interface Props {
  checkout: CheckoutState
  /** The bar is there before the first price. */
  hasEarlyBar?: boolean
  children: ReactNode
}

export function CheckoutPage({ checkout, hasEarlyBar, children }: Props) {
  const { state, refusal, retry, preview, coupon, voucher, submit } = checkout
  return (
    <View style={CommonStyles.container}>
      <Page {...{ state, refusal, retry }} skeleton={<Skeleton />} style={[styles.page, preview && styles.ground]}>
        {children}
      </Page>
      {(preview || hasEarlyBar) && (
        <SubmitOrderBar amount={<Price amount={preview?.order_amount ?? 0} />} uploadTo={submit} />
      )}
      <CouponPickerModal title="可使用的优惠券" {...coupon.picker} getCoupon={coupon.confirm} />
      <VoucherPickerModal title="可使用的代金券" {...voucher.picker} getCashCoupon={voucher.confirm} />
    </View>
  )
}

const Skeleton = () => (
  <>
    <ImgContent width={690} height={200} radius={16} />
    <PlaceholderLine width={40} />
    <ImageContentLeft />
    <ImageContentLeft />
  </>
)

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SW(20), paddingHorizontal: SW(30), paddingVertical: SW(20) },
  ground: { backgroundColor: color.inputBackground },
})
