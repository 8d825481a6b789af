/*
 * Shows the customer's bookings and needs in one tabbed list, where `isNeed` picks the card for
 * each order.
 */
import { OrderList } from '@/components/orders/OrderList'
import type { Id } from '@/utils/values'
import { isNeed, Side } from './HomeServiceOrder'
import { NeedOrderCard } from './NeedOrderCard'
import { ListOf, ordersOf, TABS } from './orderLists'
import { ServiceOrderCard } from './ServiceOrderCard'

/**
 * Made once for the module, so `OrderList` gets the same function on every render.
 */
const load = ordersOf(ListOf.customer)

/** What the user has booked or wants done at home. */
export default function ReachHomeServiceOrder({ type }: { type?: Id }) {
  return (
    <OrderList
      tabs={TABS}
      type={type}
      load={load}
      card={(order) =>
        isNeed(order) ? <NeedOrderCard need={order} /> : <ServiceOrderCard order={order} side={Side.customer} />
      }
    />
  )
}
