// What is done at home is mostly paid for twice: when it is ordered, and once the price of the work is settled.
import { quietly } from '@/api/client/ApiClient'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { isDue, type Due } from '@/components/payment/paidOrders'
import type { useOrderPayment } from '@/components/payment/useOrderPayment'
import { HomeOrderStatus, ModuleType, PayType } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** Each with the states in which it is due. */
const PARTS = {
  /** Of a service, when it is booked. */
  price: { due: [HomeOrderStatus.unpaid], ask: FamilyOrderApi.getOrderInfo },
  /** Of a need, when it is posted. */
  bounty: { due: [HomeOrderStatus.unpaid], ask: FamilyClassifyApi.getOrderInfo },
  /** Of a need: what the chosen shop asks for on top. */
  offer: { due: [HomeOrderStatus.offered, HomeOrderStatus.open], ask: FamilyClassifyApi.getOrderInfo },
  /** Of a service: what its shop asks for on top. */
  difference: { due: [HomeOrderStatus.offered], ask: FamilyOrderApi.getOrderInfo },
}
type Part = keyof typeof PARTS

/** For `payOrder`: what is due, and how to tell that it has been paid. */
export const partOf = (order_id: Id, part: Part): Due & { askPaid(): Promise<boolean | undefined> } => ({
  line: ModuleType.homeServices,
  order_id,
  part: part === 'price' ? undefined : part, // the checkout knows of no other
  async askPaid() {
    const { due, ask } = PARTS[part]
    const answer = await quietly(() => ask<{ order_status: Id }>({ order_id }))
    if (answer?.code !== 200) return undefined
    const status = int(answer.data.order_status)
    return status === HomeOrderStatus.cancelled ? undefined : !due.includes(status)
  },
})

type PayOrder = ReturnType<typeof useOrderPayment>

/** What costs nothing, as a shop's offer may, needs no payment sheet. */
export const payPart = (payOrder: PayOrder, payment: Parameters<PayOrder>[0]) =>
  payOrder({ ...payment, method: parseFloat(String(payment.amount)) === 0 ? PayType.wechat : undefined })

/** Whether it is to be paid in an order that stands like this. */
export function owes(part: Part, order_id: Id | undefined, order_status?: Id) {
  const { due } = PARTS[part]
  const unpaid = due.find((status) => status === int(order_status)) ?? due[0]
  return order_id !== undefined && isDue(partOf(order_id, part), order_status, unpaid)
}
