import { SecondHandApi } from '@/api/SecondHandApi'
import type { useOrderPayment } from '@/components/payment/useOrderPayment'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import { feeOf } from '../codes'

const APP = 1

/** Also of a free post, which has no `pay_type`. */
export const buyPost = (goods_id: Id, pay_type: number | '') =>
  SecondHandApi.buyPublishNum({ goods_id, pay_type, source: APP })

/** Takes the fee of a post that exists: right after its form, or later on its page. */
export async function payPost(payOrder: ReturnType<typeof useOrderPayment>, goods_id: Id, amount?: Id) {
  const end = await payOrder({ ...feeOf(goods_id), amount, order: (pay_type) => buyPost(goods_id, pay_type) })
  if (end === 'paid') toast('支付成功')
  if (end === 'failed') toast('支付失败！')
}
