/*
 * Loads one delivery order by its id and lays it out as blocks: receiver, courier, goods, buyer
 * and order details. The head turns the order's stage into a caption, while `BlocksPage` takes the
 * loading state for what lies below it. The bar at the foot gets its buttons from `buttonsFor`,
 * and the changes those report are tied to the page's reload, so caption, blocks and buttons rest
 * on one loaded record.
 */
import { StyleSheet, View } from 'react-native'
import { ShopManageApi } from '@/api/ShopManageApi'
import { RatingStars } from '@/components/basics/RatingStars'
import { Cut } from '@/components/cards/listing'
import { AutoCancelCountdown } from '@/components/orders/AutoCancelCountdown'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { BlockRow, OrderBlock } from '@/components/orders/OrderBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage, OrderHead } from '@/components/orders/OrderPage'
import { BuyerBlock, PersonBlock, PhoneButton } from '@/components/orders/PersonBlock'
import { ReceiverCard } from '@/components/orders/ReceiverCard'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { CommonStyles, look } from '@/styles'
import { GoodsOrderStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { SnapshotOf } from '../snapshots/SnapshotOf'
import { buttonsFor } from './buttons'
import { stageOf, type Delivery } from './Delivery'
import { DeliveryGoods } from './DeliveryGoods'

/**
 * Captions of the head, by the stage that `stageOf` finds. A stage that isn't listed gives
 * undefined, so the head then gets no tip.
 */
const STATES: Record<number, string> = {
  [GoodsOrderStatus.toShip]: '待配送',
  [GoodsOrderStatus.toReceive]: '配送中',
  [GoodsOrderStatus.done]: '已完成',
}

export default function LocalECommerceDeliveryDetail({ order_id }: { order_id: Id }) {
  // `order` is read in the head on every render, also before an answer has come, so whatever uses
  // it there must cope with missing fields. The rest of the result goes to `BlocksPage` as it is.
  const { data: order, ...loading } = useLoad(
    () => ShopManageApi.getDeliveryOrderInfo<Delivery>({ order_id }),
    [order_id],
    { onReturn: true, showsRefusal: true },
  )
  // The step buttons and the note report 'changed' once they have run. With the reload registered
  // here, a step such as 开始配送 can bring the new stage and with it the next button.
  useOrderChanges(loading.reload)
  // The courier's block needs a `delivery_id`, so an order that nobody has taken yet goes without
  // it. The action bar waits for 'ready', as its buttons depend on the stage. `id: order_id` comes
  // last in the spread because `buttonsFor` takes the id for its requests from `order.id`: the id
  // the page was opened with wins over whatever the record holds.
  return (
    <View style={CommonStyles.container}>
      <OrderHead title={t('deliveryDetail')}>
        <AutoCancelCountdown content={{ userTip: STATES[stageOf(order)] }} />
      </OrderHead>
      <BlocksPage {...loading}>
        <ReceiverCard shopInfo={order} />
        {!!order.delivery_id && (
          <PersonBlock
            title="配送人员信息："
            picture={order.delivery_pic}
            name={order.delivery_name}
            hint={`ID:${order.delivery_id}`}
          >
            <PhoneButton phone={order.delivery_phone} />
          </PersonBlock>
        )}
        <OrderBlock>
          <Cut style={styles.number}>订单编号:{order.order_sn}</Cut>
          <DeliveryGoods order={order} />
          <BlockRow label="留言：" value={order.user_note} />
        </OrderBlock>
        <BuyerBlock content={order}>
          <RatingStars num={order.user_score} grade={order.user_score} />
        </BuyerBlock>
        <OrderInfoBlock content={order} snapshots={{ order_id, type: SnapshotOf.goods }} />
      </BlocksPage>
      {loading.state === 'ready' && <OrderActionBar {...buttonsFor('page', { ...order, id: order_id })} />}
    </View>
  )
}

const styles = StyleSheet.create({ number: { ...look.secondary, marginBottom: SW(10) } })
