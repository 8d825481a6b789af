import { useState } from 'react'
import { GoodsApi } from '../../../../api/GoodsApi'
import { useAction } from '../../../../hooks/useAction'
import { useRows } from '../../../../hooks/useLoad'
import { toast } from '../../../../platform/overlays'
import type { Id } from '../../../../utils/values'
import { Receive } from '../../codes'
import type { CouponRecord } from '../../coupons/CouponRecord'

/** The coupons that a shop offers: `show` opens the `modal`, which is spread into a `ReceiveCouponModal`. */
export function useShopCoupons(shop_id: Id) {
  const coupons = useRows(() => GoodsApi.getShopAllCouponList<CouponRecord[]>({ shop_id }), [shop_id])
  const [modalVisible, setVisible] = useState(false)
  const act = useAction()

  function show() {
    if (coupons.state === 'failed') coupons.reload()
    setVisible(true)
  }

  function getCoupon(coupon: CouponRecord) {
    setVisible(false)
    act(
      () => GoodsApi.addUserGetCoupon({ coupon_id: coupon.id }),
      ({ msg }) => {
        coupons.patchRow(coupon, { is_receive: Receive.taken })
        toast(msg)
      },
    )
  }

  return {
    reload: coupons.reload,
    show,
    modal: { modalVisible, coupon_list: coupons.data, clickCancel: () => setVisible(false), getCoupon },
  }
}
