import { useState } from 'react'
import { tellFailure } from '@/api/client/ApiClient'
import { GoodsApi } from '@/api/GoodsApi'
import { useAction } from '@/hooks/useAction'
import type { LoadState } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import type { CouponRecord } from './CouponRecord'

/**
 * Lets the user take one of these coupons: `show` opens the `modal`, which is spread into a `ReceiveCouponModal`. What
 * `onTaken` returns, the user reads in place of the server's words.
 */
export function useCouponOffer(
  coupons: { data: CouponRecord[]; state: LoadState; reload(): void },
  onTaken: (coupon: CouponRecord, user_coupon_id?: Id) => string | void,
) {
  const [modalVisible, setVisible] = useState(false)
  const act = useAction()

  function show() {
    if (coupons.state === 'failed') coupons.reload()
    setVisible(true)
  }

  function getCoupon(coupon: CouponRecord) {
    setVisible(false)
    act(
      () => GoodsApi.addUserGetCoupon<{ user_coupon_id?: Id } | null>({ coupon_id: coupon.id ?? coupon.coupon_id }),
      ({ msg, data }) => toast(onTaken(coupon, data?.user_coupon_id) ?? msg),
      (answer) => {
        tellFailure(answer)
        coupons.reload() // it may have been taken elsewhere, or only the answer was lost
      },
    )
  }

  const { data: coupon_list, state, reload: retry } = coupons
  return { show, modal: { modalVisible, coupon_list, state, retry, clickCancel: () => setVisible(false), getCoupon } }
}
