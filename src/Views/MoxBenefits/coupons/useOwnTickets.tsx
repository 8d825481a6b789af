/*
 * Keeps the chosen status and the paged list that depends on it together: a press on a tab changes
 * the filter, and the filter is what the list is asked with. The caller gets the tab's code, and
 * the list's props with the bar added to them.
 */
import type { Operation } from '@/api/client/operation'
import { TopTabList } from '@/components/bars/tabs'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { CouponStatus } from '@/utils/numberings'

export const STATUS_TABS = [
  { type_id: CouponStatus.usable, type_name: t('notUsed') },
  { type_id: CouponStatus.used, type_name: t('used') },
  { type_id: CouponStatus.expired, type_name: t('outOfDate') },
]

/** The user's own coupons or vouchers, under a tab for each status. */
export function useOwnTickets(operation: Operation<'page' | 'limit' | 'coupon_status'>) {
  const [filter, change] = useFilter<{ coupon_status: number }>({ coupon_status: CouponStatus.usable })
  const { coupon_status: tab } = filter.fields
  // Another `operation` or filter makes another list, so a caller should pass the same function on
  // each render.
  const tickets = usePagedList(
    (page, limit) => operation<CouponRecord[]>({ page, limit, ...filter.fields }),
    [operation, filter],
    { id: 'user_coupon_id' },
  )
  const bar = (
    <TopTabList TopTabList={STATUS_TABS} activeIndex={tab} handleClick={(coupon_status) => change({ coupon_status })} />
  )
  return { tab, tickets: { ...tickets, bar } }
}
