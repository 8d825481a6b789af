import { StyleSheet, View } from 'react-native'
import type { LoadState } from '@/hooks/useLoad'
import { CommonStyles, look } from '@/styles'
import { CouponCondition } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf } from '@/utils/values'
import { EmptyView } from '../basics/EmptyView'
import { Page } from '../basics/Page'
import { Text } from '../basics/Text'
import { BottomSheet } from '../dialogs/BottomSheet'
import { Receive, type CouponRecord } from './CouponRecord'
import { ReceiveButton, ReceivedMark, Ticket, unitOf } from './Ticket'

interface Props {
  modalVisible: boolean
  coupon_list?: CouponRecord[]
  /** Of the list. */
  state?: LoadState
  retry?(): void
  clickCancel(): void
  /** Its owner closes the sheet, asks the server and changes the list. */
  getCoupon(coupon: CouponRecord): void
}

/** The coupons that a shop, its goods or a live room offer. */
export function ReceiveCouponModal({ modalVisible, coupon_list, state, retry, clickCancel, getCoupon }: Props) {
  if (!modalVisible) return null
  const coupons = listOf(coupon_list)
  return (
    <BottomSheet opacity={0.5} style={styles.sheet} onBack={clickCancel} onOutside={clickCancel}>
      <Text role="heading" style={[look.heading, styles.heading]}>
        可领取的优惠券
      </Text>
      <View style={CommonStyles.greyContainer}>
        <Page isClear state={state} retry={retry} style={styles.tickets}>
          {!coupons.length && <EmptyView style={styles.none} />}
          {coupons.map((coupon, place) => (
            <Ticket
              key={place}
              coupon={coupon}
              unit={unitOf(coupon)}
              condition={conditionOf(coupon)}
              validity={[coupon.use_start_time, coupon.use_end_time].filter(Boolean).join(' - ')}
            >
              {int(coupon.is_receive) === Receive.notTaken && <ReceiveButton onPress={() => getCoupon(coupon)} />}
              {int(coupon.is_receive) === Receive.taken && <ReceivedMark />}
            </Ticket>
          ))}
        </Page>
      </View>
    </BottomSheet>
  )
}

function conditionOf({ condition_type, condition_money, condition_num }: CouponRecord) {
  if (int(condition_type) === CouponCondition.amount) return `满${condition_money || 0}元可用`
  if (int(condition_type) === CouponCondition.count) return `满${condition_num}个可用`
}

const styles = StyleSheet.create({
  sheet: { height: SH(856) },
  heading: { paddingVertical: SH(30), textAlign: 'center' },
  tickets: { gap: SW(30), paddingVertical: SW(30) },
  none: { marginTop: SH(120) },
})
