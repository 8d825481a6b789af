/*
 * Shows the user's own coupons, either for shops or for home services, with a tab for each of two
 * coupon types, and lets them be given away. A tab sets `coupon_type` in the filter, which is part
 * of the paged request. Giving goes to the server first, then to the share sheet, and changes the
 * list last.
 */
import { tellFailure } from '@/api/client/ApiClient'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { TopTabList } from '@/components/bars/tabs'
import { CouponCard } from '@/components/coupons/CouponCard'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { TicketList } from '@/components/coupons/TicketList'
import { openShareSheet } from '@/components/share/ShareSheet'
import { AppConfig } from '@/config/AppConfig'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { CouponType, ShopOrFamily, UserStatus } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

const TABS = [
  { type_id: CouponType.amountOff, type_name: t('fullDiscount') },
  { type_id: CouponType.discount, type_name: t('discountCoupon') },
]

export default function LocalECommerceMyCoupons({ userStatus }: { userStatus: Id }) {
  const act = useAction()
  // A status other than home services counts as shops.
  const shop_or_family = int(userStatus) === UserStatus.homeServices ? ShopOrFamily.homeServices : ShopOrFamily.shops
  const [filter, change] = useFilter({ coupon_type: CouponType.amountOff as Id })
  // Rows are told apart by `user_coupon_id`, the id of the user's own copy: two copies of one
  // coupon would share their `coupon_id`.
  const coupons = usePagedList(
    (page, limit) => ShopEntryApi.getUserCouponList<CouponRecord[]>({ ...filter.fields, page, limit, shop_or_family }),
    [filter, shop_or_family],
    { id: 'user_coupon_id' },
  )

  // The sheet can open only after the server's answer, since the link carries its
  // `give_coupon_id`. The row is removed on `shareSuccess`, without loading the list again; until
  // that is called, the coupon stays in view.
  const give = (coupon: CouponRecord) =>
    act(
      () => ShopEntryApi.giveCoupon<{ give_coupon_id: Id }>({ user_coupon_id: coupon.user_coupon_id }),
      ({ data }) =>
        openShareSheet(
          {
            notShow: 8,
            title: '您的好友赠送了您一张优惠券~',
            des: coupon.coupon_title,
            linkUrl: `${AppConfig.RELEASE_URL}/api/ActiveH5/activeH5#/couponSharing?give_coupon_id=${data.give_coupon_id}`,
          },
          { shareSuccess: () => coupons.removeRow(coupon) },
        ),
      (refusal) => {
        tellFailure(refusal)
        coupons.refresh() // somebody has taken it meanwhile
      },
    )

  return (
    <>
      <TopTabList
        TopTabList={TABS}
        activeIndex={filter.fields.coupon_type}
        handleClick={(coupon_type) => change({ coupon_type })}
      />
      <TicketList
        {...coupons}
        renderList={({ item }) => <CouponCard info={item} type={1} btnShow={1} sendTo={give} />}
      />
    </>
  )
}
