/*
 * Draws an order in the seller's list, headed by its number, with goods, total and the shop's
 * buttons. Presses on goods or total go through openOrder, which prefers the after-sale page when
 * the order has an application.
 */
import { Cut } from '@/components/cards/listing'
import { OrderButtons } from '@/components/orders/OrderButtons'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { GoodsOrderStatus } from '@/utils/numberings'
import { int } from '@/utils/values'
import { buttonsFor } from '../buttons'
import {
  applicationOf,
  DISTRIBUTION_NAMES,
  Side,
  type GoodsOrderLine,
  type GoodsOrderRecord,
} from '../GoodsOrderRecord'
import { GoodsOrderCard, OrderTotal } from '../GoodsOrderCard'
import { OrderCardGoods } from '../OrderGoodsSummary'

export const ShopOrderCard = ({ order }: { order: GoodsOrderRecord }) => (
  <GoodsOrderCard order={order} heading={<Cut style={look.secondary}>订单编号：{order.order_sn}</Cut>}>
    <OrderCardGoods order={order} open={(line) => openOrder(order, line)} />
    <OrderTotal amount={order.total_money} onPress={() => openOrder(order)}>
      <Cut style={look.hint}>{DISTRIBUTION_NAMES[int(order.distribution_type)]}</Cut>
    </OrderTotal>
    <OrderButtons {...buttonsFor('shopCard', order)} />
  </GoodsOrderCard>
)

/**
 * The line is passed for a press on a good and absent for one on the total; applicationOf copes
 * with both.
 */
function openOrder(order: GoodsOrderRecord, line?: GoodsOrderLine) {
  const { navigate } = NavigationService
  // False outside after-sale. Within it, an order without an application gives a falsy value as
  // well, so both cases end at the shop's order page.
  const application = int(order.order_status) === GoodsOrderStatus.afterSale && applicationOf(order, line)
  if (application) navigate('LocalECommerceSaleOrderDetail', { order_id: application, userStatus: Side.seller })
  else navigate('LocalECommerceShopOrderDetail', { order_id: order.id })
}
