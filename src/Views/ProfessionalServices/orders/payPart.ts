import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import type { useOrderPayment } from '@/components/payment/useOrderPayment'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import { dueOf, type Part } from './states'

/** As `type` of a payment. */
const PRICE = 1
const DIFFERENCE = 2

type PayOrder = ReturnType<typeof useOrderPayment>

/** Takes an order's price, or its difference, and tells how that ended. */
export async function payPart(payOrder: PayOrder, order_id: Id, amount?: Id, part?: Part) {
  const type = part ? DIFFERENCE : PRICE
  const order = (pay_type: number) => ProfessionalServicesApi.toPay({ order_id, pay_type, type })
  const end = await payOrder({ ...dueOf(order_id, part), amount, order })
  if (end === 'paid') toast('支付成功')
  if (end === 'failed') toast('支付失败')
}
