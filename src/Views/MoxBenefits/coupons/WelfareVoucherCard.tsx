import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { CouponCondition } from '@/utils/numberings'
import { int, yuan } from '@/utils/values'
import { isFree, voucherLook } from './ticketLooks'
import { WelfareTicket } from './WelfareTicket'

interface Props {
  voucher: CouponRecord
  /** The `CouponStatus` under whose tab it stands. Without one it is among those on offer, and tells its price. */
  tab?: number
  onBuy?(voucher: CouponRecord): void
}

export function WelfareVoucherCard({ voucher, tab, onBuy }: Props) {
  const { coupon_id, shop_or_family, cash_coupon_price } = voucher
  return (
    <WelfareTicket
      ticket={voucher}
      tab={tab}
      looks={voucherLook(voucher, tab)}
      unit={t('yuan')}
      condition={tab ? conditionOf(voucher) : isFree(voucher) ? '免费' : `购买${yuan(cash_coupon_price, '￥')}`}
      tint={color.orange}
      deeds={{
        use: () => NavigationService.navigate('CouponProducts', { coupon_id, type: 1, shop_or_family }),
        take: onBuy && (() => onBuy(voucher)),
      }}
    />
  )
}

function conditionOf({ condition_type, condition_money, condition_num }: CouponRecord) {
  if (int(condition_type) !== CouponCondition.amount) return `满${condition_num || 0}件可用`
  return Number(condition_money) ? `满￥${condition_money}可用` : '无门槛'
}
