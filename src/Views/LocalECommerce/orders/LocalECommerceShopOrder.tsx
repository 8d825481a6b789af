/*
 * Lists the orders placed with the user's shop by configuring the shared `OrderList`. Counts and
 * pages are both requested for `Side.seller`; sending another side in one of them would make the
 * numbers on the tabs disagree with the rows. Each row is drawn by `ShopOrderCard`.
 */
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { OrderList } from '@/components/orders/OrderList'
import { t } from '@/i18n'
import type { Id } from '@/utils/values'
import { ShopOrderCard } from './components/ShopOrderCard'
import { OrderStatus, Side, type GoodsOrderRecord } from './GoodsOrderRecord'
import { useButtonTexts } from './useButtonTexts'

/**
 * These ids come from `OrderStatus`, and the chosen one is sent as `order_status`; 0 goes with the
 * tab for all.
 */
const TABS = [
  { type_id: 0, type_name: t('all') },
  { type_id: OrderStatus.unpaid, type_name: t('toBePaid') },
  { type_id: OrderStatus.toShip, type_name: t('toBeDelivered') },
  { type_id: OrderStatus.toReceive, type_name: t('goodsToBeReceived') },
  { type_id: OrderStatus.toUse, type_name: t('toBeUsed') },
  { type_id: OrderStatus.completed, type_name: t('completed') },
  { type_id: OrderStatus.cancelled, type_name: t('cancelled') },
]

/** The orders of the user's shop. */
export default function LocalECommerceShopOrder({ type }: { type?: Id }) {
  useButtonTexts()
  return (
    <OrderList
      tabs={TABS}
      type={type}
      count={() => GoodsApi.getOrderNumInfo({ type: Side.seller })}
      load={(order_status, page, limit) =>
        GoodsOrderApi.getOrderList<GoodsOrderRecord[]>({ page, limit, type: Side.seller, order_status })
      }
      card={(order) => <ShopOrderCard order={order} />}
    />
  )
}
