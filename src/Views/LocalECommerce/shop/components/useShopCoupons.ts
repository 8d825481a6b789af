import { GoodsApi } from '../../../../api/GoodsApi'
import { Receive, type CouponRecord } from '../../../../components/coupons/CouponRecord'
import { useRows } from '../../../../hooks/useLoad'
import type { Id } from '../../../../utils/values'
import { useCouponOffer } from '../../coupons/useCouponOffer'

/** The coupons that a shop offers. One that is taken stays among them. */
export function useShopCoupons(shop_id: Id) {
  const coupons = useRows(() => GoodsApi.getShopAllCouponList<CouponRecord[]>({ shop_id }), [shop_id])
  const offer = useCouponOffer(coupons, (coupon) => coupons.patchRow(coupon, { is_receive: Receive.taken }))
  return { ...offer, reload: coupons.reload }
}
