/*
 * Loads one errand and shows it according to its status. The record goes through viewOf, which
 * answers with the title, the blocks to show, the steps and the names of the buttons. Those names
 * are looked up in BUTTONS and given to the action bar. The bar appears only once loading is done,
 * so nobody can press a button for a record that hasn't arrived.
 */
import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Text } from '@/components/basics/Text'
import { DeliveryOrderSection } from '@/components/lists/DeliveryOrderSection'
import { AutoCancelCountdown } from '@/components/orders/AutoCancelCountdown'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage, OrderHead } from '@/components/orders/OrderPage'
import { OrderSteps } from '@/components/orders/OrderSteps'
import { ReviewPictures } from '@/components/orders/ReviewItem'
import { useLoad } from '@/hooks/useLoad'
import { CommonStyles, look } from '@/styles'
import { ErrandStatus } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { BUTTONS } from './buttons'
import { CarrierInfoCard } from './CarrierInfoCard'
import { ErrandGoodsBlock } from './ErrandGoodsBlock'
import type { ErrandOrderRecord } from './ErrandOrderRecord'
import { viewOf } from './states'

/** An errand, as who has it done and who does it see it. */
export default function TakeDeliveryOrderInfo({ order_id }: { order_id: Id }) {
  // What remains besides the data, such as the state, the refusal and `reload`, stays together in
  // `loading` and is spread into BlocksPage.
  const { data, ...loading } = useLoad(() => DeliverOrderApi.orderInfo<ErrandOrderRecord>({ order_id }), [order_id], {
    onReturn: true,
  })
  // Connects the page with the announcements of changed orders, such as the one
  // TakeDeliverySureCode makes after a failed save.
  useOrderChanges(loading.reload)
  // The server may refuse it later, as when another courier was first. Nobody acts on what it was.
  const whyGone = loading.state === 'ready' && loading.refusal
  // The order of the spreads matters. The id from the route stands after the data, so it is there
  // before anything has loaded, and the cleared status comes last to override the loaded one.
  // Without a refusal the last spread adds nothing.
  const order = { ...data, order_id, ...(whyGone && { order_status: undefined }) }
  // Has to work on the merged order and not on `data`, or a refused errand would keep the title
  // and buttons of its former status.
  const { title, has, steps, buttons, isUnpaid } = viewOf(order)

  // In the countdown's content the fields from countdownOf follow the order's own and replace
  // them: an order_expire_time of 15 goes in as 900 seconds, and an errand that isn't unpaid goes
  // in without a status. The text of a refusal takes the place of the title there.
  return (
    <View style={CommonStyles.container}>
      <OrderHead title="订单详情">
        <AutoCancelCountdown
          content={{ ...order, ...countdownOf(order, isUnpaid), id: order_id, userTip: whyGone || title }}
        />
        {has('code') && !!order.receiving_goods_code && (
          <Text style={[look.heading, styles.code]}>收货码：{order.receiving_goods_code}</Text>
        )}
      </OrderHead>
      <BlocksPage {...loading}>
        {has('courier') && <CarrierInfoCard order={order} />}
        <View style={styles.places}>
          <DeliveryOrderSection content={order} disablePhone={int(order.order_status) === ErrandStatus.delivered} />
        </View>
        <ErrandGoodsBlock order={order} />
        {has('steps') && <OrderSteps {...steps} />}
        {has('photos') && (
          <OrderBlock title="物品照片">
            <ReviewPictures pictures={listOf(order.goods_pic)} />
          </OrderBlock>
        )}
        <OrderInfoBlock content={order} />
      </BlocksPage>
      {loading.state === 'ready' && (
        <OrderActionBar order={order} order_id={order_id} buttons={buttons.map((name) => BUTTONS[name])} />
      )}
    </View>
  )
}

/** The server counts in minutes here. What is paid waits for nothing, even if the server doesn't know yet. */
const countdownOf = ({ order_status, order_expire_time }: ErrandOrderRecord, isUnpaid: boolean) => ({
  order_status: isUnpaid ? order_status : undefined,
  order_expire_time: int(order_expire_time) * 60,
})

const styles = StyleSheet.create({
  code: { marginTop: SH(10), textAlign: 'center', color: '#EEFDFF' },
  places: { marginHorizontal: SW(30) },
})
