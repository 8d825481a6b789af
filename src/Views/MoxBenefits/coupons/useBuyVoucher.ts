import { BenefitsApi } from '@/api/BenefitsApi'
import { tellFailure } from '@/api/client/ApiClient'
import type { OfferedVoucher } from '@/components/coupons/CouponRecord'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { ModuleType } from '@/utils/numberings'
import { isOne, type Id } from '@/utils/values'

const WHERE = '请前往我的代金券查看。'

/** Gives `buy`, by which a free voucher is taken as well. */
export function useBuyVoucher(reload: () => void) {
  const act = useAction()
  const payOrder = useOrderPayment()

  return ({ cash_id, cash_coupon_price: amount }: OfferedVoucher) =>
    act(
      async () => {
        const answer = await BenefitsApi.checkIsPayByCash<{ is_pay?: Id } | null>({ cash_id })
        if (answer.code !== 200 || !isOne(answer.data?.is_pay)) return answer
        const order = (pay_type: number) => BenefitsApi.buyCashCoupon({ cash_coupon_id: cash_id, pay_type })
        const due = { line: ModuleType.benefits, order_id: cash_id, part: 'voucher', canRepeat: true }
        const end = await payOrder({ ...due, amount, order })
        if (end === 'paid') toast(`购买成功！${WHERE}`)
        if (end === 'failed') toast('支付失败！')
        reload()
      },
      // The check itself has given a free one.
      () => {
        toast(`领取成功！${WHERE}`)
        reload()
      },
      (refusal) => {
        tellFailure(refusal)
        reload() // it may be sold out, or taken after all
      },
    )
}
