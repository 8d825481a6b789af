/*
 * Lists a buyer's goods orders by configuring the shared `OrderList`. The counts and the pages are
 * both requested for `Side.buyer`, so they describe the same set of orders, and each row is drawn
 * by `BuyerOrderCard`. The first argument of `load` goes out as `order_status`.
 */
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { OrderList } from '@/components/orders/OrderList'
import { t } from '@/i18n'
import { GoodsOrderStatus } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { BuyerOrderCard } from './components/BuyerOrderCard'
import { Side, type GoodsOrderRecord } from './GoodsOrderRecord'
import { useButtonTexts } from './useButtonTexts'

/**
 * The labels are translated once, when the module is evaluated, so they keep the language set by
 * then. Apart from 0, which goes with the tab for all, the ids are goods order statuses.
 */
const TABS = [
  { type_id: 0, type_name: t('all') },
  { type_id: GoodsOrderStatus.unpaid, type_name: t('toBePaid') },
  { type_id: GoodsOrderStatus.toShip, type_name: t('toBeDelivered') },
  { type_id: GoodsOrderStatus.toReceive, type_name: t('goodsToBeReceived') },
  { type_id: GoodsOrderStatus.toUse, type_name: t('toBeUsed') },
  { type_id: GoodsOrderStatus.inUse, type_name: t('inUse') },
  { type_id: GoodsOrderStatus.done, type_name: t('completed') },
  { type_id: GoodsOrderStatus.cancelled, type_name: t('cancelled') },
  { type_id: GoodsOrderStatus.expired, type_name: t('expired') },
]

export default function LocalECommerceMyOrder({ type }: { type?: Id }) {
  useButtonTexts()
  return (
    <OrderList
      tabs={TABS}
      type={type}
      count={() => GoodsApi.getOrderNumInfo({ type: Side.buyer })}
      load={(order_status, page, limit) =>
        GoodsOrderApi.getOrderList<GoodsOrderRecord[]>({ page, limit, type: Side.buyer, order_status })
      }
      card={(order) => <BuyerOrderCard order={order} />}
    />
  )
}
