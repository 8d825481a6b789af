/*
 * Lists a shop's door services under tabs, with each card seen from the provider's side.
 */
import { OrderList } from '@/components/orders/OrderList'
import { HomeOrderStatus } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { Side } from './HomeServiceOrder'
import { ListOf, ordersOf, TABS } from './orderLists'
import { ServiceOrderCard } from './ServiceOrderCard'

/**
 * Tabs of these two statuses are dropped; any other tab in `TABS` stays, in its order.
 */
const BEFORE: number[] = [HomeOrderStatus.unpaid, HomeOrderStatus.open]
const FROM_ACCEPTANCE = TABS.filter(({ type_id }) => !BEFORE.includes(type_id))

/**
 * Made once outside the component, so the list gets the same function on each render.
 */
const load = ordersOf(ListOf.doorService)

/** Where somebody of the shop is to go, or has been. */
export default function ReachHomeDoorService({ type }: { type?: Id }) {
  return (
    <OrderList
      tabs={FROM_ACCEPTANCE}
      type={type}
      load={load}
      card={(order) => <ServiceOrderCard order={order} side={Side.provider} />}
    />
  )
}
