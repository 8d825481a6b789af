/*
 * Draws a need as one card of its customer's list, with its classes and state in the heading, the
 * facts in the middle and the buttons below. The need is first copied into the shape of other
 * orders, and the state, the link and the buttons all work from that copy rather than from the
 * prop.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Cut, Line, Tag } from '@/components/cards/listing'
import { OrderButtons } from '@/components/orders/OrderButtons'
import { OrderCard } from '@/components/orders/OrderCard'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, yuan } from '@/utils/values'
import { buttonsFor, openNeed } from './buttons'
import { OrderKind, Side, type HomeServiceOrder } from './HomeServiceOrder'
import { isRunning, oStatus, paidLate } from './states'

/** A need in its customer's list, where it may be known by `id` and judged under a name of its own. */
export function NeedOrderCard({ need }: { need: HomeServiceOrder }) {
  // `id` steps in only where `order_id` is null or undefined. The judgement goes by value instead:
  // a `user_evaluate_status` of 2 wins, while 0 or a missing one falls through to
  // `evaluate_status`.
  const order = {
    ...need,
    order_id: need.order_id ?? need.id!,
    evaluate_status: int(need.user_evaluate_status) || need.evaluate_status,
  }
  // A text from `paidLate` goes before the status's own. The facts open the need only if
  // `order_type` is exactly `need`; with another type the card is still drawn, but can't be
  // pressed there.
  return (
    <OrderCard
      heading={
        <Line style={styles.classes}>
          {!!order.goods_classify_1_name && <Tag style={styles.first}>{order.goods_classify_1_name}</Tag>}
          {!!order.goods_classify_2_name && <Cut style={look.link}>#{order.goods_classify_2_name}#</Cut>}
        </Line>
      }
      state={paidLate(order) ?? oStatus(order).smallTip}
      isRunning={isRunning(order)}
    >
      <Pressable
        role="link"
        disabled={int(order.order_type) !== OrderKind.need}
        style={styles.facts}
        onPress={() => openNeed(order)}
      >
        <Cut lines={2} style={look.cardTitle}>
          {order.need_content}
        </Cut>
        <Cut lines={2}>服务地址：{order.address_info}</Cut>
        <Cut>服务时间：{order.service_date}</Cut>
        <Text style={look.secondary}>订单金额：{yuan(order.goods_money, '￥')}</Text>
      </Pressable>
      <OrderButtons {...buttonsFor(Side.customer, order)} style={styles.buttons} />
    </OrderCard>
  )
}

const styles = StyleSheet.create({
  classes: { flexShrink: 1 },
  first: { backgroundColor: color.themeColor, color: color.white },
  facts: { gap: SW(12) },
  buttons: { marginTop: SW(24) },
})
