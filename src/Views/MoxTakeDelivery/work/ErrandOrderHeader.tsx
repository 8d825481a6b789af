import { StyleSheet } from 'react-native'
import { errandTypeOf } from '../../../components/cards/errandTypeOf'
import { card, Cut, Line, Tag } from '../../../components/cards/listing'
import { Text } from '../../../components/basics/Text'
import { Pressable } from '../../../platform/Pressable'
import { color, look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { isOne } from '../../../utils/values'
import type { ErrandOrderRecord } from '../orders/ErrandOrderRecord'

/** The upper end of an order's card: its kind is told by the ground, too. */
export function ErrandOrderHeader({ order, onPress }: { order: ErrandOrderRecord; onPress(): void }) {
  const isBuying = isOne(order.type)
  return (
    <Pressable role="link" style={[styles.strip, isBuying && styles.buying]} onPress={onPress}>
      <Line>
        <Tag style={[card.orangeTag, isBuying && styles.buyingTag]}>{errandTypeOf(order)}</Tag>
        <Cut style={[look.cardTitle, styles.white]}>订单：{order.order_sn}</Cut>
      </Line>
      <Text style={[look.secondary, styles.white]}>{order.create_time}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  strip: {
    gap: SW(8),
    paddingHorizontal: SW(24),
    paddingVertical: SW(18),
    borderTopLeftRadius: SW(16),
    borderTopRightRadius: SW(16),
    backgroundColor: '#0DAFF9',
  },
  buying: { backgroundColor: '#9EA2B7' },
  buyingTag: { backgroundColor: color.yellow },
  white: { color: color.white },
})
