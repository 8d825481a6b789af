import { FamilyOrderApi } from '../../api/FamilyOrderApi'
import { GoodsOrderApi } from '../../api/GoodsOrderApi'
import { PayType, UserStatus } from '../../utils/numberings'
import { notePaid, paidBy, type Due } from './paidOrders'
import { usePayment, type Payment, type PaymentEnd } from './usePayment'

interface OrderPayment extends Due, Pick<Payment, 'amount' | 'showFriendPay' | 'asksToLeave'> {
  /** The user pays somebody else's goods. */
  asFriend?: boolean
}

/** 'refused' is a payment that didn't start, which the user has been told; of 'failed' they know nothing yet. */
export type OrderPaymentEnd = PaymentEnd | 'refused'

function start({ order_id, line, asFriend }: OrderPayment, pay_type: number) {
  if (line === UserStatus.homeServices) return FamilyOrderApi.toPayHome({ order_id, pay_type })
  if (asFriend) return GoodsOrderApi.toPay({ order_id, pay_type: PayType.friend, last_pay_type: pay_type })
  return GoodsOrderApi.toPay({ order_id, pay_type })
}

/** As `usePayment`, for an order that exists. One that was paid in this run ends as 'paid' at once. */
export function useOrderPayment() {
  const pay = usePayment()

  return async function payOrder(payment: OrderPayment): Promise<OrderPaymentEnd> {
    if (paidBy(payment)) return 'paid'
    let startedBy: number | undefined
    const order = async (pay_type: number) => {
      const answer = await start(payment, pay_type)
      if (answer.code === 200) startedBy = payment.asFriend ? PayType.friend : pay_type
      return answer
    }
    const end = await pay({ ...payment, order, alipay: payment.asFriend })
    if (!startedBy) return end === 'failed' ? 'refused' : end
    if (end === 'paid') notePaid(payment, startedBy)
    return end
  }
}
