import { answerOf, isLost, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { longToast, toast } from '@/platform/overlays'
import { asker, keepAsker } from '@/router/screens'
import { PayType } from '@/utils/numberings'
import { int, isRecord } from '@/utils/values'
import { dealAlipayResult, dealWxpayResult, failureOf, isOpen, isPaid } from './PayResult'

export interface Purchase {
  /** In yuan, as the page shows it. */
  amount?: number | string
  /** Starts the payment at the line's own operation. */
  order(pay_type: number): Promise<Answer>
  /** Asks the server whether it is paid, for when an answer is lost. Nothing when that can't be told. */
  askPaid?(): Promise<boolean | undefined>
  /** The line takes Alipay; the others only say that they don't yet. */
  alipay?: boolean
  /** The payment app is about to open. */
  begin?(): Promise<unknown>
}

/**
 * 'refused' is a payment that didn't start, or whose end nobody knows: the user has been told. Of 'failed' they know
 * nothing yet.
 */
export type PaymentResult = 'paid' | 'refused' | 'failed'

const NOTHING_DUE = 2

/** Whether what was ordered turned out to cost nothing, as it does where nothing was asked and there is nothing to pay by. */
export function wasFree({ data }: Answer, amount?: Purchase['amount']) {
  const { is_charge, is_pay, ...rest } = isRecord(data) ? data : {}
  if (is_charge || is_pay) return [is_charge, is_pay].map(int).includes(NOTHING_DUE)
  return Number(amount) === 0 && !Object.keys(rest).length
}

/** Pays by a method that is already chosen. */
export async function payBy(type: number, { amount, order, askPaid, alipay, begin }: Purchase): Promise<PaymentResult> {
  const answer = await answerOf(order(type))
  if (answer?.code !== 200) {
    // From the balance the request itself pays.
    const hasPaid = isLost(answer) ? await askPaid?.() : undefined
    if (hasPaid) return 'paid'
    tellFailure(hasPaid === undefined ? answer : undefined)
    return 'refused'
  }
  const data = isRecord(answer.data) ? answer.data : {}
  if (type === PayType.balance || wasFree(answer, amount)) return 'paid'
  if (type === PayType.alipay && !alipay) {
    toast('抱歉！支付宝支付请等待后续开发！')
    return 'refused'
  }
  if (!Object.keys(data).length) {
    tellFailure()
    return 'refused'
  }
  if (!asker().isOpen()) return 'refused' // the user has left meanwhile, and would wonder what they pay for
  if (begin) await keepAsker(begin())
  const paying = type === PayType.alipay ? dealAlipayResult(String(data.body)) : dealWxpayResult(data)
  const result = await keepAsker(paying.catch(failureOf))
  if (isPaid(result)) return 'paid'
  if (!isOpen(result)) return 'failed'
  if (await askPaid?.()) return 'paid'
  longToast('未收到支付结果，请先查看是否已支付，以免重复支付')
  return 'refused'
}
