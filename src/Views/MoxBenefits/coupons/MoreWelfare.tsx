import { BenefitsApi } from '@/api/BenefitsApi'
import type { OfferedCoupon, OfferedVoucher } from '@/components/coupons/CouponRecord'
import { TicketList } from '@/components/coupons/TicketList'
import { usePagedList } from '@/hooks/usePagedList'
import { useShellTitle } from '@/hooks/useShellTitle'
import { t } from '@/i18n'
import { int, type Id } from '@/utils/values'
import { ALL_COUPONS, OfferKind } from '../codes'
import { useBuyVoucher } from './useBuyVoucher'
import { useTakeCoupon } from './useTakeCoupon'
import { WelfareCouponCard } from './WelfareCouponCard'
import { WelfareVoucherCard } from './WelfareVoucherCard'

/** All that the platform offers of one kind. */
export default function MoreWelfare({ type }: { type: Id }) {
  const isVouchers = int(type) === OfferKind.vouchers
  useShellTitle(`${t(isVouchers ? 'voucher' : 'coupon')} - ${t('more')}`)
  return isVouchers ? <Vouchers /> : <Coupons />
}

function Vouchers() {
  const vouchers = usePagedList((page, limit) => BenefitsApi.voucherList<OfferedVoucher[]>({ page, limit }), [], {
    id: 'cash_id',
  })
  const buy = useBuyVoucher(vouchers.refresh)
  return (
    <TicketList
      {...vouchers}
      renderList={({ item }) => <WelfareVoucherCard voucher={item} onBuy={() => buy(item)} />}
    />
  )
}

function Coupons() {
  const coupons = usePagedList(
    (page, limit) => BenefitsApi.couponList<OfferedCoupon[]>({ page, limit, receive_type: ALL_COUPONS }),
    [],
    { id: 'coupon_id' },
  )
  const take = useTakeCoupon({ ...coupons, rows: coupons.groupList, reload: coupons.refresh })
  return (
    <TicketList {...coupons} renderList={({ item }) => <WelfareCouponCard coupon={item} onTake={() => take(item)} />} />
  )
}
