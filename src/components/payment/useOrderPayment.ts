import { notePaid, paidBy, type Due } from './paidOrders'
import { usePayment, type Payment, type PaymentEnd } from './usePayment'

/** 'refused' is a payment that didn't start, which the user has been told; of 'failed' they know nothing yet. */
export type OrderPaymentEnd = PaymentEnd | 'refused'

/** As `usePayment`, for what exists and waits for its payment. What was paid already ends as 'paid' at once. */
export function useOrderPayment() {
  const pay = usePayment()

  return async function payOrder(payment: Due & Payment): Promise<OrderPaymentEnd> {
    if (paidBy(payment, undefined, 0)) return 'paid' // whatever the page still shows
    let startedBy: number | undefined
    const order = async (pay_type: number) => {
      const answer = await payment.order(pay_type)
      if (answer.code === 200) startedBy = pay_type
      return answer
    }
    const end = await pay({ ...payment, order })
    if (!startedBy) return end === 'failed' ? 'refused' : end
    if (end === 'paid') notePaid(payment, startedBy)
    return end
  }
}
