/*
 * Loads the coupons for goods and lets the user take them. The caller spreads `modal` into its
 * dialog and passes `user_coupon_id` on.
 */
import { useState } from 'react'
import { GoodsApi } from '../../../../api/GoodsApi'
import { useAction } from '../../../../hooks/useAction'
import { useRows } from '../../../../hooks/useLoad'
import { toast } from '../../../../platform/overlays'
import { isSame, type Id } from '../../../../utils/values'
import type { CouponRecord } from '../../coupons/CouponRecord'

/** The coupons to be had for goods: `show` opens the `modal`, and the one taken last goes along to the checkout. */
export function useGoodsCoupons(goods_id: Id) {
  const coupons = useRows(() => GoodsApi.getGoodsCouponList<CouponRecord[]>({ goods_id }), [goods_id])
  const [modalVisible, setVisible] = useState(false)
  // Empty until a coupon is taken; each further one replaces it.
  const [user_coupon_id, setTaken] = useState<Id>('')
  const act = useAction()

  // A list that failed to load gets another try whenever the modal is opened.
  function show() {
    if (coupons.state === 'failed') coupons.reload()
    setVisible(true)
  }

  // The modal closes before the request. Only success removes the coupon from the list, so after a
  // failure it can be taken again.
  function getCoupon({ id }: CouponRecord) {
    setVisible(false)
    act(
      () => GoodsApi.addUserGetCoupon<{ user_coupon_id?: Id } | null>({ coupon_id: id }),
      ({ msg, data }) => {
        coupons.removeRow((coupon) => isSame(coupon.id, id))
        setTaken(data?.user_coupon_id ?? '')
        toast(msg)
      },
    )
  }

  return {
    user_coupon_id,
    show,
    modal: { modalVisible, coupon_list: coupons.data, clickCancel: () => setVisible(false), getCoupon },
  }
}
