import type { Operation } from '@/api/client/operation'
import { useRows } from '@/hooks/useLoad'
import type { Id } from '@/utils/values'
import { Receive, type CouponRecord } from '../coupons/CouponRecord'
import { useCouponOffer } from '../coupons/useCouponOffer'

/** The coupons that a shop offers. One that is taken stays among them. */
export function useShopCoupons(shop_id: Id, load: Operation<'shop_id'>) {
  const coupons = useRows(() => load<CouponRecord[]>({ shop_id }), [load, shop_id], { onReturn: true })
  const offer = useCouponOffer(coupons, (coupon) => coupons.patchRow(coupon, { is_receive: Receive.taken }))
  return { ...offer, reload: coupons.reload }
}
