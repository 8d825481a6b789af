import { OrderButtons } from '../../../components/orders/OrderButtons'
import { OrderCard, ShopHeading } from '../../../components/orders/OrderCard'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { ServiceOrderGoodsRow } from '../components/ServiceOrderGoodsRow'
import { buttonsFor } from './buttons'
import type { HomeServiceOrder } from './HomeServiceOrder'
import { isRunning, oStatus, paidLate } from './states'

const { navigate } = NavigationService

/** An order in its customer's or its provider's list. */
export const ServiceOrderCard = ({ order, side }: { order: HomeServiceOrder; side: number }) => (
  <OrderCard
    heading={
      <ShopHeading
        name={order.shop_name}
        open={() => navigate('ReachHomeUserShopDetail', { shop_id: order.shop_id! })}
      />
    }
    state={paidLate(order) ?? oStatus(order).smallTip}
    isRunning={isRunning(order)}
  >
    <Pressable
      role="link"
      onPress={() => navigate('ReachHomeOrderDetail', { order_id: order.order_id, userType: side })}
    >
      <ServiceOrderGoodsRow serviceInfo={order} />
    </Pressable>
    <OrderButtons {...buttonsFor(side, order)} />
  </OrderCard>
)
