import { BenefitsApi } from '../../../api/BenefitsApi'
import type { OfferedVoucher } from '../../../components/coupons/CouponRecord'
import { usePayment } from '../../../components/payment/usePayment'
import { useAction } from '../../../hooks/useAction'
import { toast } from '../../../platform/overlays'
import { isOne, type Id } from '../../../utils/values'

/** Gives `buy`, by which a free voucher is taken as well. */
export function useBuyVoucher(reload: () => void) {
  const act = useAction()
  const pay = usePayment()

  return ({ cash_id, cash_coupon_price: amount }: OfferedVoucher) =>
    act(async () => {
      // With this question a free one is given already.
      const answer = await BenefitsApi.checkIsPayByCash<{ is_pay?: Id } | null>({ cash_id })
      if (answer.code !== 200) return answer
      const costs = isOne(answer.data?.is_pay)
      const order = (pay_type: number) => BenefitsApi.buyCashCoupon({ cash_coupon_id: cash_id, pay_type })
      if (costs && (await pay({ amount, order })) !== 'paid') return
      toast(`${costs ? '购买' : '领取'}成功！请前往我的代金券查看。`)
      reload()
    })
}
