/*
 * Lists the coupon boxes of the shops' module, to be taken right here or opened: the whole box
 * then goes to its detail page as the route's parameters.
 */
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { CouponBoxList } from '@/components/coupons/CouponBoxList'
import { useTakeBox } from '@/components/coupons/useTakeBox'
import { NavigationService } from '@/router/NavigationService'
import { ModuleType } from '@/utils/numberings'

export default function LocalECommerceCouponList() {
  const take = useTakeBox(ModuleType.shops, ShopEntryApi.addUserGetCouponBox, { thanks: '购买成功！' })
  return (
    <CouponBoxList
      ask={ShopEntryApi.couponBoxList}
      take={take}
      open={(box) => NavigationService.navigate('LocalECommerceCouponBoxDetail', box)}
    />
  )
}
