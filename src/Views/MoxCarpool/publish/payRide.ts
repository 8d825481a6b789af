import { CarApi } from '@/api/CarApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { wasFree } from '@/components/payment/payBy'
import type { useOrderPayment } from '@/components/payment/useOrderPayment'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import { feeOf } from '../codes'

const APP = 1

export interface Terms {
  /** The fee, in yuan. */
  price?: Id
  /** 1 when a new post is reviewed before anybody finds it. */
  is_examine?: Id
}

/** On what terms a post of this `CarpoolKind` goes up. */
export const askTerms = (type: Id) => CarApi.priceInfo<Terms | null>({ type, user_source: APP })

/**
 * Takes the fee of a post that exists: right after its form, or later on its page. Tells whether it is paid, unless the
 * user has read that nothing was due.
 */
export async function payRide(payOrder: ReturnType<typeof useOrderPayment>, publish_id: Id, price?: Id) {
  let isFree = false
  const order = async (pay_type: number) => {
    const answer = await CarpoolApi.buyPublishNum({ publish_id, pay_type, source: APP })
    isFree = wasFree(answer)
    return answer
  }
  const end = await payOrder({ ...feeOf(publish_id), amount: price, order })
  if (end === 'failed') toast('支付失败！')
  if (isFree) toast('支付成功~')
  return end === 'paid' && !isFree
}
