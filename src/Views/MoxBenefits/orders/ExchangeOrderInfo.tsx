/*
 * Shows one exchange order: its state in the head, then receiver, goods, delivery trace and order
 * details, with the action bar below. A single load feeds all of it, and status and way are turned
 * into numbers once to decide which blocks appear. Receiver and trace belong to delivered goods
 * only. The head and the action bar stand outside `BlocksPage`, so they are drawn whatever state
 * the load is in.
 */
import { View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { AutoCancelCountdown } from '@/components/orders/AutoCancelCountdown'
import { DeliveryInfoBlock } from '@/components/orders/DeliveryInfoBlock'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { BlockRow, OrderBlock } from '@/components/orders/OrderBlock'
import { useOrderChanges } from '@/components/orders/orderChanges'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { BlocksPage, OrderHead } from '@/components/orders/OrderPage'
import { ReceiverCard } from '@/components/orders/ReceiverCard'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { CommonStyles } from '@/styles'
import { ExchangeOrderStatus, Way } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import {
  amountOf,
  buttonsFor,
  DELIVERY_NAMES,
  ExchangeGoodsRow,
  STATES,
  type ExchangeOrderRecord,
} from './ExchangeOrder'

export default function ExchangeOrderInfo({ order_id }: { order_id: Id }) {
  const loaded = useLoad(() => BenefitsApi.getOrderInfo<ExchangeOrderRecord>({ order_id }), [order_id], {
    onReturn: true,
  })
  // Passes the reload on, so that a changed order can be fetched again without leaving the page.
  useOrderChanges(loaded.reload)
  const { replace } = useScreen()
  const order = loaded.data
  const status = int(order.order_status)
  const kind = int(order.goods_type)
  const isDelivered = kind === Way.delivered
  // Only a cancelled order gets a reason, which is joined to the state without a separator: 已取消
  // and 缺货 read 已取消缺货. Both parts fall back to an empty string, or the head would show "undefined"
  // before the order is there.
  const reason = status === ExchangeOrderStatus.cancelled ? (order.shop_cancel_reason ?? '') : ''

  // The action bar gets `order_id` from the props, set after the spread, so the id is there even
  // before the order has loaded. It is given `replace`, whereas the list passes `navigate`.
  return (
    <View style={CommonStyles.container}>
      <OrderHead title="订单详情">
        <AutoCancelCountdown content={{ userTip: (STATES[status] ?? '') + reason }} />
      </OrderHead>
      <BlocksPage {...loaded}>
        {isDelivered && <ReceiverCard shopInfo={order} />}
        <OrderBlock>
          <ExchangeGoodsRow order={order} />
          <BlockRow label="配送方式" value={DELIVERY_NAMES[kind]} />
          <BlockRow label="合计：" value={amountOf(order)} />
          <BlockRow label="留言：" value={order.user_note} />
        </OrderBlock>
        {isDelivered && status === ExchangeOrderStatus.toReceive && order.logistics && (
          <OrderBlock>
            <DeliveryInfoBlock logistics={order.logistics} />
          </OrderBlock>
        )}
        <OrderInfoBlock content={order} />
      </BlocksPage>
      <OrderActionBar {...buttonsFor({ ...order, order_id }, replace)} />
    </View>
  )
}
