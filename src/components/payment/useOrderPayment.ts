import { wasFree } from './payBy'
import { askPaid, notePaid, paidBy, type Due } from './paidOrders'
import { usePayment, type Payment, type PaymentEnd } from './usePayment'

/** As `usePayment`, for what exists and waits for its payment. What was paid already ends as 'paid' at once. */
export function useOrderPayment() {
  const pay = usePayment()

  return async function payOrder(payment: Due & Payment): Promise<PaymentEnd> {
    if (paidBy(payment, undefined, 0)) return 'paid' // whatever the page still shows
    /** The method, once it costs something. */
    let startedBy = 0
    async function order(pay_type: number) {
      const answer = await payment.order(pay_type)
      startedBy = wasFree(answer, payment.amount) ? 0 : pay_type
      return answer
    }
    const end = await pay({ askPaid: () => askPaid(payment), ...payment, due: payment, order })
    if (end === 'paid' && startedBy) notePaid(payment, startedBy)
    return end
  }
}
