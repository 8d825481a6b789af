/*
 * Builds the shop's page of one goods order from two separate loads, the order and the shop's
 * remark on it. Status and way of distribution decide which delivery blocks appear, and the
 * remark's block is left out while there is no text. Reloading the page has to renew both loads,
 * so they are joined in one `reload`.
 */
import { View } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { RatingStars } from '@/components/basics/RatingStars'
import { Text } from '@/components/basics/Text'
import { AutoCancelCountdown } from '@/components/orders/AutoCancelCountdown'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage, OrderHead } from '@/components/orders/OrderPage'
import { BuyerBlock } from '@/components/orders/PersonBlock'
import { ReceiverCard } from '@/components/orders/ReceiverCard'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { CommonStyles, look } from '@/styles'
import { Distribution, GoodsOrderStatus } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { SnapshotOf } from '../snapshots/SnapshotOf'
import { DeliveryPersonBlock, OrderTracking } from './blocks/delivery'
import { OrderGoodsBlocks } from './blocks/OrderGoodsBlocks'
import { buttonsFor } from './buttons'
import { useOrder } from './useOrder'

/** A goods order as its shop sees it. */
export default function LocalECommerceShopOrderDetail({ order_id }: { order_id: Id }) {
  const { data: order, ...loading } = useOrder(order_id)
  // The remark is keyed by `order_id`, so another order loads its own.
  const remark = useLoad(() => GoodsOrderApi.getRemarksInfo<{ shop_note?: string }>({ order_id }), [order_id], {
    onReturn: true,
  })
  // A reported order change renews the remark as well, through its own request, since it isn't
  // part of the record from `useOrder`.
  useOrderChanges(remark.reload)
  const status = int(order.order_status)
  // This page reads the way of distribution from the order as a whole, not from its lines.
  const way = int(order.distribution_type)
  // Whatever isn't written off at the shop counts as delivered, so a way without a case of its own
  // still shows the receiver.
  const isDelivered = way !== Distribution.writeOff
  // An express order still to be shipped shows no tracking block; as soon as the status moves on,
  // the block appears.
  const awaitsParcel = way === Distribution.express && status === GoodsOrderStatus.toShip
  // It is passed to `BlocksPage` after `{...loading}` and so overrides the order's own `reload`.
  // With the two swapped, a reload would leave the old remark standing.
  const reload = () => {
    loading.reload()
    remark.reload()
  }

  return (
    <View style={CommonStyles.container}>
      <OrderHead title={t('detailToBePaid')}>
        <AutoCancelCountdown content={order} />
      </OrderHead>
      <BlocksPage {...loading} reload={reload}>
        {isDelivered && <ReceiverCard shopInfo={order} />}
        {isDelivered && status === GoodsOrderStatus.done && <DeliveryPersonBlock content={order} />}
        <OrderGoodsBlocks content={order} noteOf={(shop) => shop.user_note} withoutLinks />
        {!!remark.data.shop_note && (
          <OrderBlock title="备注：">
            <Text selectable style={look.body}>
              {remark.data.shop_note}
            </Text>
          </OrderBlock>
        )}
        <BuyerBlock content={order}>
          <RatingStars num={order.user_score} />
        </BuyerBlock>
        <OrderInfoBlock content={order} snapshots={{ order_id, type: SnapshotOf.goods }} />
        {!awaitsParcel && <OrderTracking content={order} />}
      </BlocksPage>
      <OrderActionBar {...buttonsFor('shopDetail', order)} />
    </View>
  )
}
