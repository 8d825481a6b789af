import { ShopEntryApi } from '../../../api/ShopEntryApi'
import { CouponBoxPage, type BoxLink } from '../../../components/coupons/CouponBoxPage'
import { useTakeBox } from '../../../components/coupons/useTakeBox'

export default function LocalECommerceCouponBoxDetail(link: BoxLink) {
  const take = useTakeBox(ShopEntryApi.addUserGetCouponBox, { thanks: '购买成功！' })
  return <CouponBoxPage {...link} ask={ShopEntryApi.couponBoxDetailInfo} take={take} />
}
