/*
 * Builds the buyer's page of one goods order from what `useOrder` loads. The order feeds every
 * block, while the rest of the hook's result goes to `BlocksPage`. The blocks for receiver and
 * delivery person depend on how the goods travel, and `buttonsFor` picks the actions at the foot.
 */
import { View } from 'react-native'
import { AutoCancelCountdown } from '@/components/orders/AutoCancelCountdown'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage, OrderHead } from '@/components/orders/OrderPage'
import { ReceiverCard } from '@/components/orders/ReceiverCard'
import { CommonStyles } from '@/styles'
import { Distribution, GoodsOrderStatus, Way } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { SnapshotOf } from '../snapshots/SnapshotOf'
import { DeliveryPersonBlock, OrderTracking } from './blocks/delivery'
import { OrderGoodsBlocks } from './blocks/OrderGoodsBlocks'
import { Validity } from './blocks/Validity'
import { buttonsFor } from './buttons'
import { linesOf, paidLate } from './GoodsOrderRecord'
import { useOrder } from './useOrder'

/** A goods order as its buyer sees it. */
export default function LocalECommerceOrderDetail({ order_id }: { order_id: Id }) {
  const { data: order, ...loading } = useOrder(order_id)
  // One delivered line is enough to show the receiver, even if the other lines are used at the
  // shop.
  const isDelivered = linesOf(order).some(({ goods_type }) => int(goods_type) === Way.delivered)
  // Both conditions must hold: an order on its way by another kind of distribution gets no
  // delivery person here.
  const isShopOnItsWay =
    int(order.order_status) === GoodsOrderStatus.toReceive && int(order.distribution_type) === Distribution.byShop
  // A tip found here replaces the whole order as the content of `AutoCancelCountdown`, which then
  // receives `userTip` and none of the order's own fields.
  const userTip = paidLate(order)

  return (
    <View style={CommonStyles.container}>
      <OrderHead title="订单详情">
        <AutoCancelCountdown content={userTip ? { userTip } : order} />
      </OrderHead>
      <BlocksPage {...loading}>
        {isDelivered && <ReceiverCard shopInfo={order} />}
        {isShopOnItsWay && <DeliveryPersonBlock content={order} />}
        <OrderGoodsBlocks
          content={order}
          noteOf={() => order.user_note}
          below={(line) => <Validity line={line} order_id={order_id} />}
        />
        <OrderInfoBlock content={order} snapshots={{ order_id, type: SnapshotOf.goods }} />
        <OrderTracking content={order} />
      </BlocksPage>
      <OrderActionBar {...buttonsFor('detail', order)} />
    </View>
  )
}
