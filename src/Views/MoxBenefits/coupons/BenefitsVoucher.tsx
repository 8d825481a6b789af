import { BenefitsApi } from '../../../api/BenefitsApi'
import { TopTabList } from '../../../components/bars/tabs'
import { CouponStatus, type CouponRecord } from '../../../components/coupons/CouponRecord'
import { TicketList } from '../../../components/coupons/TicketList'
import { useFilter } from '../../../hooks/useFilter'
import { usePagedList } from '../../../hooks/usePagedList'
import { t } from '../../../i18n'
import { WelfareVoucherCard } from './WelfareVoucherCard'

const TABS = [
  { type_id: CouponStatus.usable, type_name: t('notUsed') },
  { type_id: CouponStatus.used, type_name: t('used') },
  { type_id: CouponStatus.expired, type_name: t('outOfDate') },
]

export default function BenefitsVoucher() {
  const [filter, change] = useFilter<{ coupon_status: number }>({ coupon_status: CouponStatus.usable })
  const { coupon_status: tab } = filter.fields
  const vouchers = usePagedList(
    (page, limit) => BenefitsApi.myVoucherList<CouponRecord[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'user_coupon_id' },
  )
  return (
    <TicketList
      {...vouchers}
      bar={
        <TopTabList
          TopTabList={TABS}
          activeIndex={tab}
          handleClick={(coupon_status) => vouchers.state !== 'loading' && change({ coupon_status })}
        />
      }
      renderList={({ item }) => <WelfareVoucherCard voucher={item} tab={tab} />}
    />
  )
}
