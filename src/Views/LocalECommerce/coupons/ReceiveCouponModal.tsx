/*
 * Draws a sheet of coupons, each a `Ticket` with its unit, condition and dates. It keeps no state:
 * the owner shows and hides it by `modalVisible`, and a press only reports the coupon through
 * `getCoupon`. Whether a ticket has a button or the mark of a taken one follows from `is_receive`,
 * so the mark appears once the owner passes a changed list. A value that is neither gets nothing.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { CouponCondition, Receive, type CouponRecord } from '../../../components/coupons/CouponRecord'
import { ReceiveButton, ReceivedMark, Ticket, unitOf } from '../../../components/coupons/Ticket'
import { BottomSheet } from '../../../components/dialogs/BottomSheet'
import { color, look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import { int, listOf } from '../../../utils/values'

interface Props {
  modalVisible: boolean
  coupon_list?: CouponRecord[]
  clickCancel(): void
  /** Its owner closes the sheet, asks the server and changes the list. */
  getCoupon(coupon: CouponRecord): void
}

/** The coupons that a shop, its goods or a live room offer. */
export function ReceiveCouponModal({ modalVisible, coupon_list, clickCancel, getCoupon }: Props) {
  // Hidden means unmounted, so the sheet starts anew at each opening, scrolled to the top.
  if (!modalVisible) return null
  return (
    <BottomSheet opacity={0.5} style={styles.sheet} onBack={clickCancel} onOutside={clickCancel}>
      <Text role="heading" style={[look.heading, styles.heading]}>
        可领取的优惠券
      </Text>
      <ScrollView style={styles.ground} contentContainerStyle={styles.tickets}>
        {listOf(coupon_list).map((coupon, place) => (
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
      </ScrollView>
    </BottomSheet>
  )
}

/**
 * An amount of 100 gives 满100元可用, and a missing amount counts as 0; a count of 3 gives 满3个可用. For
 * other conditions the result is undefined, and the ticket gets no text for it.
 */
function conditionOf({ condition_type, condition_money, condition_num }: CouponRecord) {
  if (int(condition_type) === CouponCondition.amount) return `满${condition_money || 0}元可用`
  if (int(condition_type) === CouponCondition.count) return `满${condition_num}个可用`
}

const styles = StyleSheet.create({
  sheet: { height: SH(856) },
  heading: { paddingVertical: SH(30), textAlign: 'center' },
  ground: { backgroundColor: color.inputBackground },
  tickets: { gap: SW(30), paddingVertical: SW(30) },
})
