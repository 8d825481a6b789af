import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { conditionOf, tintOf } from '@/components/coupons/Ticket'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { CouponType } from '@/utils/numberings'
import { int } from '@/utils/values'
import { couponLook } from './ticketLooks'
import { WelfareTicket } from './WelfareTicket'

interface Props {
  coupon: CouponRecord
  /** The `CouponStatus` under whose tab it stands. Without one it is among those on offer. */
  tab?: number
  onGive?(coupon: CouponRecord): void
  /** Takes one that is free or costs points. */
  onTake?(coupon: CouponRecord): void
}

export function WelfareCouponCard({ coupon, tab, onGive, onTake }: Props) {
  const { coupon_id, coupon_type, shop_or_family } = coupon
  return (
    <WelfareTicket
      ticket={coupon}
      tab={tab}
      looks={couponLook(coupon, tab)}
      unit={t(int(coupon_type) === CouponType.amountOff ? 'yuan' : 'fracture')}
      condition={conditionOf(coupon)}
      tint={tintOf(coupon)}
      deeds={{
        use: () => NavigationService.navigate('CouponProducts', { coupon_id, shop_or_family }),
        give: onGive && (() => onGive(coupon)),
        take: onTake && (() => onTake(coupon)),
      }}
    />
  )
}
