import { FamilyEntryApi } from '../../../api/FamilyEntryApi'
import { CouponBoxPage, type BoxLink } from '../../../components/coupons/CouponBoxPage'
import { useTakeBox } from '../../../components/coupons/useTakeBox'

export default function ReachHomeCouponBoxDetail(link: BoxLink) {
  const take = useTakeBox(FamilyEntryApi.addUserGetCouponBox, { thanks: '支付成功', alipay: true })
  return <CouponBoxPage {...link} ask={FamilyEntryApi.getCouponBoxDetailInfo} take={take} />
}
