import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { Line } from '../../../components/cards/listing'
import { OutlineActionButton } from '../../../components/buttons/OutlineActionButton'
import { AutoCancelCountdown } from '../../../components/orders/AutoCancelCountdown'
import { OrderActionBar } from '../../../components/orders/OrderActionBar'
import { OrderInfoBlock } from '../../../components/orders/OrderInfoBlock'
import { BlocksPage, OrderHead } from '../../../components/orders/OrderPage'
import { ReceiverCard } from '../../../components/orders/ReceiverCard'
import { NavigationService } from '../../../router/NavigationService'
import { CommonStyles, look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { int, type Id } from '../../../utils/values'
import { Way } from '../codes'
import { SnapshotOf } from '../snapshots/SnapshotOf'
import { DeliveryPersonBlock, OrderTracking } from './blocks/delivery'
import { OrderGoodsBlocks } from './blocks/OrderGoodsBlocks'
import { buttonsFor } from './buttons'
import { Distribution, linesOf, OrderStatus, RefundStatus, type GoodsOrderLine } from './GoodsOrderRecord'
import { useOrder } from './useOrder'

/** A goods order as its buyer sees it. */
export default function LocalECommerceOrderDetail({ order_id }: { order_id: Id }) {
  const { data: order, ...loading } = useOrder(order_id)
  const isDelivered = linesOf(order).some(({ goods_type }) => int(goods_type) === Way.delivered)
  const isShopOnItsWay =
    int(order.order_status) === OrderStatus.toReceive && int(order.distribution_type) === Distribution.byShop

  return (
    <View style={CommonStyles.container}>
      <OrderHead title="订单详情">
        <AutoCancelCountdown content={order} />
      </OrderHead>
      <BlocksPage {...loading}>
        {isDelivered && <ReceiverCard shopInfo={order} />}
        {isShopOnItsWay && <DeliveryPersonBlock content={order} />}
        <OrderGoodsBlocks
          content={order}
          noteOf={() => order.user_note}
          below={(line) => int(line.goods_type) === Way.atStore && <Validity line={line} order_id={order_id} />}
        />
        <OrderInfoBlock content={order} snapshots={{ order_id, type: SnapshotOf.goods }} />
        <OrderTracking content={order} />
      </BlocksPage>
      <OrderActionBar {...buttonsFor('detail', order)} />
    </View>
  )
}

const WITHOUT_CODE: number[] = [OrderStatus.unpaid, OrderStatus.completed, OrderStatus.cancelled, OrderStatus.expired]

/** When a line can be used at the shop, and the way to its code. */
function Validity({ line, order_id }: { line: GoodsOrderLine; order_id: Id }) {
  const { order_goods_id } = line
  const hasCode =
    !WITHOUT_CODE.includes(int(line.order_status)) &&
    !int(line.success_write_off_num) &&
    int(line.refund_status) !== RefundStatus.refunded
  const openCode = () =>
    int(order_goods_id) &&
    NavigationService.navigate('LocalECommerceVerificationCertificate', {
      order_goods_id,
      goods_id: line.goods_id,
      order_id,
    })
  return (
    <Line style={styles.validity}>
      <Text style={[look.hint, styles.dates]}>
        核销期限：{line.use_start_time}至{line.use_end_time}
      </Text>
      {hasCode && <OutlineActionButton active title="核销凭证" handleClick={openCode} />}
    </Line>
  )
}

const styles = StyleSheet.create({ validity: { paddingBottom: SW(16) }, dates: { flex: 1 } })
