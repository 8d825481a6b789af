import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { useLoad } from '@/hooks/useLoad'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import type { Id } from '@/utils/values'
import type { GoodsOrderRecord } from './GoodsOrderRecord'

/** The order of a detail, with the texts of its state. It loads again when a change is announced. */
export function useOrder(order_id: Id) {
  const order = useLoad(() => GoodsOrderApi.getOrderInfo<GoodsOrderRecord>({ order_id }), [order_id], {
    onReturn: true,
  })
  useOrderChanges(order.reload)
  return { ...order, data: OrderStatusTexts.oStatus(order.data) }
}
