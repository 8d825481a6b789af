import { OrderList } from '@/components/orders/OrderList'
import type { Id } from '@/utils/values'
import { Side } from './HomeServiceOrder'
import { ListOf, ordersOf, TABS } from './orderLists'
import { ServiceOrderCard } from './ServiceOrderCard'

const load = ordersOf(ListOf.shop)

/** All that the user's shop is to do, or has done. */
export default function ReachHomeShopOrder({ type }: { type?: Id }) {
  return (
    <OrderList
      tabs={TABS}
      type={type}
      load={load}
      card={(order) => <ServiceOrderCard order={order} side={Side.provider} />}
    />
  )
}
