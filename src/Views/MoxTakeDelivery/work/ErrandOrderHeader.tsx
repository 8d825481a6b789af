import { StyleSheet } from 'react-native'
import { errandTypeOf } from '@/components/cards/errandTypeOf'
import { card, Cut, Line, Tag } from '@/components/cards/listing'
import { Text } from '@/components/basics/Text'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isOne } from '@/utils/values'
import type { ErrandOrderRecord } from '../orders/ErrandOrderRecord'

/** The upper end of an order's card. */
export const ErrandOrderHeader = ({ order, onPress }: { order: ErrandOrderRecord; onPress(): void }) => (
  <Pressable role="link" style={styles.head} onPress={onPress}>
    <Line>
      <Tag style={isOne(order.type) ? card.orangeTag : card.themeTag}>{errandTypeOf(order)}</Tag>
      <Cut style={look.cardTitle}>订单：{order.order_sn}</Cut>
    </Line>
    <Text style={look.hint}>{order.create_time}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  head: { ...card.hairline, gap: SW(8), marginHorizontal: SW(24), paddingVertical: SW(20) },
})
