/*
 * Shows one coupon box and lets the user take it, by giving the shared page the requests of the
 * home services.
 */
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { CouponBoxPage, type BoxLink } from '@/components/coupons/CouponBoxPage'
import { useTakeBox } from '@/components/coupons/useTakeBox'
import { ModuleType } from '@/utils/numberings'

export default function ReachHomeCouponBoxDetail(link: BoxLink) {
  const take = useTakeBox(ModuleType.homeServices, FamilyEntryApi.addUserGetCouponBox, {
    thanks: '支付成功',
    alipay: true,
  })
  // `ask` and `take` follow the spread, so nothing in the link can replace them.
  return <CouponBoxPage {...link} ask={FamilyEntryApi.getCouponBoxDetailInfo} take={take} />
}
