/*
 * Lists the user's vouchers, a page at a time, as cards without a way to give them away.
 */
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { CouponCard } from '@/components/coupons/CouponCard'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { TicketList } from '@/components/coupons/TicketList'
import { usePagedList } from '@/hooks/usePagedList'
import { ShopOrFamily, UserStatus } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

export default function LocalECommerceMyVoucher({ userStatus }: { userStatus: Id }) {
  // Unlike the page of coupons, this one doesn't fall back to shops: with another status
  // `shop_or_family` is undefined, and the request names no area.
  const shop_or_family = int(userStatus) === UserStatus.homeServices ? ShopOrFamily.homeServices : undefined
  const vouchers = usePagedList(
    (page, limit) => ShopEntryApi.getUserCashCouponList<CouponRecord[]>({ page, limit, shop_or_family }),
    [shop_or_family],
    { id: 'user_coupon_id' },
  )
  return (
    <TicketList
      {...vouchers}
      renderList={({ item }) => <CouponCard info={item} type={1} btnShow={1} couponsType={1} />}
    />
  )
}
