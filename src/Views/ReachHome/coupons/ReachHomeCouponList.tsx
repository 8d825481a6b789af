/*
 * Lists the coupon boxes of the home services, each of which can be taken or opened.
 */
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { CouponBoxList } from '@/components/coupons/CouponBoxList'
import { useTakeBox } from '@/components/coupons/useTakeBox'
import { NavigationService } from '@/router/NavigationService'
import { ModuleType } from '@/utils/numberings'

export default function ReachHomeCouponList() {
  const take = useTakeBox(ModuleType.homeServices, FamilyEntryApi.addUserGetCouponBox, { alipay: true })
  // The box itself becomes the params of the detail page, which receives them as its `BoxLink`.
  return (
    <CouponBoxList
      ask={FamilyEntryApi.getCouponBoxList}
      take={take}
      open={(box) => NavigationService.navigate('ReachHomeCouponBoxDetail', box)}
    />
  )
}
