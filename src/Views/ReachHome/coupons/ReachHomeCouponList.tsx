import { FamilyEntryApi } from '../../../api/FamilyEntryApi'
import { CouponBoxList } from '../../../components/coupons/CouponBoxList'
import { useTakeBox } from '../../../components/coupons/useTakeBox'
import { NavigationService } from '../../../router/NavigationService'

export default function ReachHomeCouponList() {
  const take = useTakeBox(FamilyEntryApi.addUserGetCouponBox, { alipay: true })
  return (
    <CouponBoxList
      ask={FamilyEntryApi.getCouponBoxList}
      take={take}
      open={(box) => NavigationService.navigate('ReachHomeCouponBoxDetail', box)}
    />
  )
}
