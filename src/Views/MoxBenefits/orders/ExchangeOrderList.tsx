/*
 * Lists the user's exchange orders page by page, each as a card with its way of delivery, state,
 * goods and buttons. `usePagedList` fetches the pages and its result is spread into `PagedList`,
 * while `refresh` goes to `useOrderChanges`. Pressing the goods opens the order's page.
 */
import { View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { Cut } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { OrderButtons } from '@/components/orders/OrderButtons'
import { OrderCard } from '@/components/orders/OrderCard'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { ExchangeOrderStatus } from '@/utils/numberings'
import { int } from '@/utils/values'
import { buttonsFor, DELIVERY_NAMES, ExchangeGoodsRow, STATES, type ExchangeOrderRecord } from './ExchangeOrder'

export default function ExchangeOrderList() {
  // `order_id` is named as the key of an entry, so it has to be unique among the orders.
  const orders = usePagedList((page, limit) => BenefitsApi.getOrderList<ExchangeOrderRecord[]>({ page, limit }), [], {
    id: 'order_id',
  })
  useOrderChanges(orders.refresh)
  return (
    <View style={CommonStyles.greyContainer}>
      <PagedList
        {...orders}
        skeleton={<OrderPlaceholder />}
        renderList={({ item }) => <ExchangeOrderCard order={item} />}
      />
    </View>
  )
}

/**
 * Buttons open the certificate with `navigate`, so the list stays underneath and back returns to
 * it.
 */
const ExchangeOrderCard = ({ order }: { order: ExchangeOrderRecord }) => {
  // `isRunning` relies on the order of the status numbers: whatever lies below `done` counts as
  // running. Keep that in mind when a status is added or renumbered.
  const status = int(order.order_status)
  return (
    <OrderCard
      heading={<Cut>{DELIVERY_NAMES[int(order.goods_type)]}</Cut>}
      state={status === ExchangeOrderStatus.done ? '已完成(已使用)' : STATES[status]}
      isRunning={status < ExchangeOrderStatus.done}
    >
      <ExchangeGoodsRow
        order={order}
        open={() => NavigationService.navigate('ExchangeOrderInfo', { order_id: order.order_id })}
      />
      <OrderButtons {...buttonsFor(order, NavigationService.navigate)} />
    </OrderCard>
  )
}
