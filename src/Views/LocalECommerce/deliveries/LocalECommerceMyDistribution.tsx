/*
 * Lists delivery orders under four tabs, a page at a time, with a card for each order. The chosen
 * tab's number goes to the server as `order_status`, while the state and buttons of a card come
 * from the order's own stage. Pressing the goods opens the detail page.
 */
import { ShopManageApi } from '@/api/ShopManageApi'
import { Cut } from '@/components/cards/listing'
import { OrderButtons } from '@/components/orders/OrderButtons'
import { OrderCard } from '@/components/orders/OrderCard'
import { OrderList } from '@/components/orders/OrderList'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { GoodsOrderStatus } from '@/utils/numberings'
import { buttonsFor } from './buttons'
import { stageOf, type Delivery } from './Delivery'
import { DeliveryGoods } from './DeliveryGoods'

/**
 * The position is the number the server gets: 全部 is 0, 待送货 1, 配送中 2 and 已送达 3. Moving or inserting
 * a name therefore changes what the other tabs ask for.
 */
const TABS = ['全部', '待送货', '配送中', '已送达'].map((type_name, type_id) => ({ type_id, type_name }))

/**
 * Keyed by the order's stage, not by the tab numbers above, even where the words are the same.
 */
const STATES: Record<number, string> = {
  [GoodsOrderStatus.toShip]: '待送货',
  [GoodsOrderStatus.toReceive]: '配送中',
  [GoodsOrderStatus.done]: '已送达',
}

/** The orders that the user's shop brings itself. */
export default function LocalECommerceMyDistribution() {
  return (
    <OrderList
      tabs={TABS}
      // The server numbers the tabs here, not the states.
      load={(order_status, page, limit) =>
        ShopManageApi.getDeliveryOrderList<Delivery[]>({ page, limit, order_status })
      }
      card={(order) => <DeliveryCard order={order} />}
    />
  )
}

/**
 * The buttons stand beside the pressable goods, not inside them, so that pressing one doesn't also
 * open the detail page. With 'card' an order under way gets the button that opens the code
 * scanner, where the detail page has one that finishes the delivery directly. `isRunning` compares
 * by size, so it relies on the stages before `done` having smaller numbers.
 */
const DeliveryCard = ({ order }: { order: Delivery }) => (
  <OrderCard
    heading={<Cut>订单编号:{order.order_sn}</Cut>}
    state={STATES[stageOf(order)]}
    isRunning={stageOf(order) < GoodsOrderStatus.done}
  >
    <Pressable
      role="link"
      onPress={() => NavigationService.navigate('LocalECommerceDeliveryDetail', { order_id: order.id })}
    >
      <DeliveryGoods order={order} />
    </Pressable>
    <OrderButtons {...buttonsFor('card', order)} />
  </OrderCard>
)
