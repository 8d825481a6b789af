import { answerOf, tellFailure } from '../../api/client/ApiClient'
import type { Answer } from '../../api/client/operation'
import { toast } from '../../platform/overlays'
import { keepAsker } from '../../router/screens'
import { PayType } from '../../utils/numberings'
import { int, isRecord } from '../../utils/values'
import { dealAlipayResult, dealWxpayResult, isPaid } from './PayResult'

export interface Purchase {
  /** Starts the payment at the line's own operation. */
  order(pay_type: number): Promise<Answer>
  /** The line takes Alipay; the others only say that they don't yet. */
  alipay?: boolean
}

const NOTHING_DUE = 2

/** Pays by a method that is already chosen, and gives whether it is paid. It tells of a start that fails. */
export async function payBy(type: number, { order, alipay }: Purchase) {
  const answer = await answerOf(order(type))
  if (answer?.code !== 200) {
    tellFailure(answer)
    return false
  }
  const data = isRecord(answer.data) ? answer.data : {}
  if (type === PayType.balance || [data.is_charge, data.is_pay].map(int).includes(NOTHING_DUE)) return true
  if (type === PayType.alipay && !alipay) {
    toast('抱歉！支付宝支付请等待后续开发！')
    return false
  }
  if (!Object.keys(data).length) {
    tellFailure()
    return false
  }
  const paying = type === PayType.alipay ? dealAlipayResult(String(data.body)) : dealWxpayResult(data)
  return keepAsker(paying.then(isPaid, () => false))
}
