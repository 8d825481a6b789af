import { askPaid, notePaid, paidBy, type Due } from './paidOrders'
import { usePayment, type Payment, type PaymentEnd } from './usePayment'

/** As `usePayment`, for what exists and waits for its payment. What was paid already ends as 'paid' at once. */
export function useOrderPayment() {
  const pay = usePayment()

  return async function payOrder(payment: Due & Payment): Promise<PaymentEnd> {
    if (paidBy(payment, undefined, 0)) return 'paid' // whatever the page still shows
    let startedBy = 0
    const order = (pay_type: number) => {
      startedBy = pay_type
      return payment.order(pay_type)
    }
    const end = await pay({ askPaid: () => askPaid(payment), ...payment, order })
    if (end === 'paid') notePaid(payment, startedBy)
    return end
  }
}
