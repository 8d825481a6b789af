/*
 * Draws a buyer's order in a list, with a countdown while it can be paid, its goods, its total and
 * its buttons. The total and the goods lead to openOrder, which chooses among three pages by
 * status, state and number of goods. The same helpers for way and single good serve both the text
 * beside the total and that choice.
 */
import { StyleSheet } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { Text } from '@/components/basics/Text'
import { CountdownTimer } from '@/components/cards/countdowns'
import { Cut, joined, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { announceExpiry } from '@/components/orders/orderChanges'
import { OrderButtons } from '@/components/orders/OrderButtons'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { Distribution, GoodsOrderStatus, Way } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf } from '@/utils/values'
import { buttonsFor } from '../buttons'
import {
  applicationOf,
  DisplayState,
  DISTRIBUTION_NAMES,
  isToPay,
  linesOf,
  Side,
  stateOf,
  type GoodsOrderLine,
  type GoodsOrderRecord,
} from '../GoodsOrderRecord'
import { GoodsOrderCard, OrderTotal } from '../GoodsOrderCard'
import { OrderCardGoods } from '../OrderGoodsSummary'

export function BuyerOrderCard({ order }: { order: GoodsOrderRecord }) {
  // Passes no line, so an after-sale order opened from its total leaves applicationOf to choose
  // without one. A press on a good passes its line.
  const open = () => openOrder(order)
  return (
    <GoodsOrderCard order={order}>
      {isToPay(order) && (
        <Line style={styles.timeLeft}>
          <Text style={look.secondary}>剩余时间：</Text>
          <CountdownTimer
            deadline={deadlineOf(order, 'order_expire_time')}
            endTimeAction={() => announceExpiry(order.id)}
          />
        </Line>
      )}
      <OrderCardGoods order={order} open={(line) => openOrder(order, line)} />
      <OrderTotal amount={order.total_money} onPress={open}>
        {isWriteOff(order) && <Icon picture="/LocalECommerce/user/Write_offIcon.png" width={28} />}
        <Cut lines={2} style={look.hint}>
          {wayOf(order)}
        </Cut>
      </OrderTotal>
      <OrderButtons {...buttonsFor('card', order)} />
    </GoodsOrderCard>
  )
}

/**
 * Typed as unknown[] so that includes accepts whatever stateOf returns, undefined as well.
 */
const WITH_CODE: unknown[] = [DisplayState.toUse, DisplayState.inUse, DisplayState.lapsed]

const isWriteOff = (order: GoodsOrderRecord) => int(order.distribution_type) === Distribution.writeOff
/**
 * No goods count as single too, the same rule as in factsOf.
 */
const isSingle = (order: GoodsOrderRecord) => listOf<unknown>(order.goods_list).length <= 1

function wayOf(order: GoodsOrderRecord) {
  const [first] = linesOf(order)
  // `|| 0` turns NaN into 0, which Math.max would otherwise let through, and the maximum lifts a
  // negative count to 0. So '3' shows 3, and a missing count shows 0.
  const left = Math.max(0, int(first?.write_off_surplus_total_num) || 0)
  // The uses left are read from the first good, so they are shown just for orders with a single
  // good that are still to be used.
  return joined(
    ' ',
    DISTRIBUTION_NAMES[int(order.distribution_type)],
    isWriteOff(order) && isSingle(order) && stateOf(order) === DisplayState.toUse && `剩余核销次数:${left}`,
    int(first?.goods_type) === Way.inWeChat && '前往微信兑换',
  )
}

function openOrder(order: GoodsOrderRecord, line?: GoodsOrderLine) {
  const { navigate } = NavigationService
  // The application's id travels as order_id, which is what the after-sale page receives under
  // that name. If no application is found, the order's own page opens instead.
  if (int(order.order_status) === GoodsOrderStatus.afterSale) {
    const application = applicationOf(order, line)
    return application
      ? navigate('LocalECommerceSaleOrderDetail', { order_id: application, userStatus: Side.buyer })
      : navigate('LocalECommerceOrderDetail', { order_id: order.id })
  }
  const state = stateOf(order)
  // An order to receive opens the code page however many goods it has. The states in WITH_CODE
  // need a single good: toUse with two goods opens the order's page, where no one code would fit.
  const showsCode = state === DisplayState.toReceive || (WITH_CODE.includes(state) && isSingle(order))
  navigate(showsCode ? 'LocalECommerceWriteOffOrderDetail' : 'LocalECommerceOrderDetail', { order_id: order.id })
}

const styles = StyleSheet.create({
  timeLeft: { columnGap: 0, marginTop: -SW(8), marginBottom: SW(10) },
})
