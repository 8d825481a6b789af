import type { Answer } from '@/api/client/operation'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { askFor } from '@/router/screens'
import { confirm } from '../dialogs/confirm'
import { wasFree } from './payBy'
import { askPaid, forgetOpen, isHeld, mayBePaid, noteOpen, notePaid, type Due } from './paidOrders'
import { usePayment, type Payment, type PaymentEnd } from './usePayment'

/** Whoever may have paid and says so pays nothing more. */
async function askToPayAgain() {
  const question = '上次支付的结果还没有确认。如果您已经支付，请勿重复支付。'
  const pays = await confirm(question, { cancleText: '已支付', sureText: '继续支付' })
  if (!pays) toast(UNCONFIRMED)
  return pays
}

/** For a sheet that was still open when its user paid from a page above it. */
const NOTHING_DUE = { code: 200, data: { is_pay: 2 } } as Answer

export const UNCONFIRMED = '支付结果确认中，请稍后查看'

/**
 * As `usePayment`, for what exists and waits for its payment. What was paid already ends as 'paid' at once. Phones may end
 * the app while the payment app is open: whoever then presses again is asked first.
 */
export function useOrderPayment() {
  const pay = usePayment()
  const screen = useScreen()

  return async function payOrder(due: Due & Payment): Promise<PaymentEnd> {
    if (isHeld(due)) return 'paid' // whatever the page still shows
    const payment = { askPaid: () => askPaid(due), ...due }
    const wasOpen = mayBePaid(due)
    if (wasOpen && Number(due.amount) !== 0) {
      if (await payment.askPaid()) return 'paid'
      if (!(await askFor(screen, askToPayAgain))) return 'refused'
    }
    /** The method, once it costs something. */
    let startedBy = 0
    async function order(pay_type: number) {
      if (isHeld(due)) return NOTHING_DUE
      const answer = await due.order(pay_type)
      startedBy = wasFree(answer, due.amount) ? 0 : pay_type
      return answer
    }
    const end = await pay({ ...payment, order, begin: () => noteOpen(due, startedBy) })
    if (end === 'paid' && startedBy && !due.canRepeat) notePaid(due, startedBy)
    else if (end === 'paid' || (end === 'failed' && !wasOpen)) forgetOpen(due)
    return end
  }
}
