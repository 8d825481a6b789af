import { SecondHandApi } from '../../../api/SecondHandApi'
import type { useOrderPayment } from '../../../components/payment/useOrderPayment'
import { toast } from '../../../platform/overlays'
import type { Id } from '../../../utils/values'
import { feeOf } from '../codes'

/** The app, as where a fee is paid. */
export const SOURCE = 1

/** Takes the fee of a post that exists: right after its form, or later on its page. */
export async function payPost(payOrder: ReturnType<typeof useOrderPayment>, goods_id: Id, amount?: Id) {
  const order = (pay_type: number) => SecondHandApi.buyPublishNum({ goods_id, pay_type, source: SOURCE })
  const end = await payOrder({ ...feeOf(goods_id), amount, order })
  if (end === 'paid' || end === 'failed') toast(end === 'paid' ? '支付成功' : '支付失败！')
}
