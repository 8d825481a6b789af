import { toast } from '@/platform/overlays'
import { AlipayModule, WechatModule } from '@/platform/payment'
import type { WechatOrder } from '@/platform/payment/types'
import { system } from '@/platform/system'
import { int, isRecord } from '@/utils/values'

export interface PayResult {
  code: number | string
  msg: string
}

const PAID = { code: 9000, msg: '订单支付成功' }
const FAILED = '订单支付失败'

const ALIPAY_TEXTS = new Map([
  [PAID.code, PAID.msg],
  [8000, '您的订单正在处理中...'],
  [4000, FAILED],
  [6001, '取消支付'],
  [6002, '网络连接异常'],
])

export const isPaid = ({ code }: PayResult) => int(code) === PAID.code

/** WeChat's for any trouble, also for none of its answer; Alipay's for what is under way, broken off or unknown. */
const OPEN = [-1, 8000, 6002, 6004]

/** It may have been paid all the same. */
export const isOpen = ({ code }: PayResult) => OPEN.includes(int(code))

/** What a payment ends with whose module has failed. */
export const failureOf = (error: unknown): PayResult => ({
  code: (isRecord(error) && int(error.code)) || -1,
  msg: FAILED,
})

/** Pays through WeChat. It shows nothing and never rejects. */
export async function dealWxpayResult(order: WechatOrder): Promise<PayResult> {
  try {
    if (system === 'ios') return await WechatModule.pay(order).then(() => ({ ...PAID }))
    const { errCode } = await WechatModule.pay({ ...order, timeStamp: String(order.timeStamp) })
    return int(errCode) === 0 ? { ...PAID } : { code: errCode, msg: FAILED }
  } catch (error) {
    return failureOf(error)
  }
}

/** Pays through Alipay and tells the user how it ended. Rejects when Alipay's module fails. */
export async function dealAlipayResult(orderText: string): Promise<PayResult> {
  const { resultStatus: code } = await AlipayModule.pay(orderText)
  const msg = ALIPAY_TEXTS.get(int(code)) ?? ''
  toast(msg)
  return { code, msg }
}
