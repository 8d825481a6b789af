/*
 * Shows one coupon box of the shops' module, giving `CouponBoxPage` the link's parameters, the
 * request for the details and the action that takes the box.
 */
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { CouponBoxPage, type BoxLink } from '@/components/coupons/CouponBoxPage'
import { useTakeBox } from '@/components/coupons/useTakeBox'
import { ModuleType } from '@/utils/numberings'

export default function LocalECommerceCouponBoxDetail(link: BoxLink) {
  const take = useTakeBox(ModuleType.shops, ShopEntryApi.addUserGetCouponBox, { thanks: '购买成功！' })
  return <CouponBoxPage {...link} ask={ShopEntryApi.couponBoxDetailInfo} take={take} />
}
