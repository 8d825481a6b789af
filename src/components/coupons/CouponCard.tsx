import { StyleSheet } from 'react-native'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { CouponType } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { OutlinedPill } from '../buttons/small'
import type { CouponRecord } from './CouponRecord'
import { conditionOf, ReceiveButton, Ticket, tintOf, VOUCHER_GROUND } from './Ticket'

interface Props {
  info: CouponRecord
  /** 1 = drawn as a coupon, 2 = as a voucher. */
  type?: Id
  /** 1 shows "去使用" and what stands beside it. */
  btnShow?: Id
  /** 1 shows "点击领取". */
  buttonType?: Id
  /** "去使用" opens the goods of 1 = a voucher, 2 = a coupon. */
  couponsType?: 1 | 2
  /** Shows "转赠". */
  sendTo?(coupon: CouponRecord): void
  getCoupon?(): void
}

export function CouponCard({ info, type, btnShow, buttonType, couponsType = 2, sendTo, getCoupon }: Props) {
  const { coupon_id, coupon_type, shop_or_family } = info
  const isCoupon = isOne(type)
  const openGoods = () => NavigationService.navigate('CouponProducts', { coupon_id, type: couponsType, shop_or_family })
  return (
    <Ticket
      coupon={info}
      ground={isCoupon ? undefined : VOUCHER_GROUND}
      unit={int(coupon_type) === CouponType.discount ? '折' : '元'}
      condition={isCoupon ? conditionOf(info) : undefined}
      validity={validityOf(info)}
    >
      {isOne(btnShow) && isCoupon && (
        <>
          {sendTo && <OutlinedPill title="转赠" tint={color.textGrayColorTwo} onPress={() => sendTo(info)} />}
          <OutlinedPill title="去使用" tint={tintOf(info)} onPress={openGoods} />
        </>
      )}
      {isOne(btnShow) && int(type) === 2 && (
        <>
          <Text style={[look.price, styles.price]}>¥{info.cash_coupon_price}</Text>
          <OutlinedPill title="去使用" tint={color.ticketColor} onPress={openGoods} />
        </>
      )}
      {isOne(buttonType) && <ReceiveButton onPress={() => getCoupon?.()} />}
    </Ticket>
  )
}

const validityOf = ({ use_start_time: start, use_end_time: end }: CouponRecord) =>
  start && end && [start, end].map((time) => String(time).replace(/\D/g, '.')).join(' - ')

const styles = StyleSheet.create({ price: { flex: 1 } })
