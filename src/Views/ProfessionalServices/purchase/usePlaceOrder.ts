import { isLost } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { askUnpaid } from '@/components/orders/askUnpaid'
import { useMadeOrder } from '@/components/payment/useMadeOrder'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useScreen } from '@/hooks/useScreen'
import { visit } from '@/hooks/visit'
import { NavigationService } from '@/router/NavigationService'
import { isOne, type Id } from '@/utils/values'
import { payPart } from '../orders/payPart'

export interface Placed {
  order_id: Id
  /** 1 when it is to be paid now. */
  is_pay?: Id
}

/**
 * Gives `placeOrder`, for a deed: makes an order and takes its price. However the payment ends, the order exists: the
 * caller leads on by `seeOrders`, or the next press would make another.
 */
export function usePlaceOrder(seeOrders: () => void) {
  const payOrder = useOrderPayment()
  const screen = useScreen()

  const { noteMade } = useMadeOrder(() => {
    noteMade()
    seeOrders()
  })

  return async function placeOrder(asked: Promise<Answer<Placed | null>>, amount?: Id) {
    const answer = await asked
    const { order_id, is_pay } = answer.data ?? {}
    if (isLost(answer) || (answer.code === 200 && order_id === undefined)) {
      if (await askUnpaid()) NavigationService.push('ProfessionalServicesMyOrder')
      return
    }
    if (answer.code === 200 && isOne(is_pay)) {
      noteMade(order_id)
      await payPart(payOrder, order_id!, amount)
      noteMade()
      // A login that has run out covers the caller, who can't lead on before the user is back.
      if (!screen.isOnTop()) await visit(() => {})
    }
    return answer
  }
}
