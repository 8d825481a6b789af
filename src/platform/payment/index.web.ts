import { settings } from '@/config/settings'
import { alert } from '../overlays'
import { system } from '../system'
import type { Alipay, Wechat } from './types'

const MOST_MS = 15_000

/** Whether the local server has taken note. */
async function report(deed: 'pay' | 'cancel', prepayId: unknown) {
  const response = await fetch(`${settings.apiUrl}/cashier/${deed}`, {
    method: 'POST',
    body: new URLSearchParams({ prepayId: String(prepayId) }),
    signal: AbortSignal.timeout(MOST_MS),
  })
  const { data, msg } = await response.json()
  if (!data) alert('支付失败', msg) // the caller's toast would cover another
  return !!data
}

/**
 * A page can't call the payment apps, so it plays their part for the local server, which alone marks an order paid. As
 * an alert it lies above every waiting mark, like another app.
 */
async function standIn(app: string, { prepayId, title, amount }: Record<string, unknown>) {
  const agrees = await new Promise<boolean>((answer) =>
    alert(`${app}（模拟）`, `${title}\n¥${amount}\n不会产生真实扣款`, [
      { text: '取消', onPress: () => answer(false) },
      { text: '支付', onPress: () => answer(true) },
    ]),
  )
  if (!agrees) {
    report('cancel', prepayId).catch(() => {})
    return 'cancelled'
  }
  return report('pay', prepayId).then(
    (isTaken) => (isTaken ? 'paid' : 'refused'),
    () => 'unanswered' as const,
  )
}

export const WechatModule: Wechat = {
  registerApp() {},
  async pay(order) {
    const errCode = { paid: 0, cancelled: -2, refused: -3, unanswered: -1 }[await standIn('微信支付', order)]
    if (errCode && system === 'ios') throw Object.assign(new Error('Not paid'), { code: errCode })
    return { errCode }
  },
}

export const AlipayModule: Alipay = {
  async pay(orderText) {
    const end = await standIn('支付宝', Object.fromEntries(new URLSearchParams(orderText)))
    return { resultStatus: { paid: '9000', cancelled: '6001', refused: '4000', unanswered: '6002' }[end] }
  },
}
