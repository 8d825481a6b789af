/*
 * Draws the goods of a delivery, one row for each, and a closing line with the total. That total
 * is the order's own `total_num`, not a sum over the rows. The activity belongs to the order too,
 * so all its photos get the same badge.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Badge } from '@/components/cards/goods/parts'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { activityBadge } from '../components/ActivityLabel'
import type { Delivery } from './Delivery'

/** What is to be brought, and how many pieces that are. */
export const DeliveryGoods = ({ order }: { order: Partial<Delivery> }) => (
  <>
    {listOf(order.goods_list).map((goods, place) => (
      <View key={place} style={styles.goods}>
        <View>
          <Photo uri={goods.cover_pic} style={styles.photo} />
          <Badge badge={activityBadge(order.activity_type)} />
        </View>
        <View style={styles.names}>
          <Cut lines={2} style={look.cardTitle}>
            {goods.goods_name}
          </Cut>
          <Cut style={look.hint}>{goods.goods_spec_name}</Cut>
        </View>
        <Text style={[look.cardTitle, styles.count]}>x{goods.goods_num}</Text>
      </View>
    ))}
    <Line style={styles.total}>
      <Text style={look.hint}>商家自送</Text>
      <Gap />
      <Text style={look.secondary}>共{order.total_num}件</Text>
    </Line>
  </>
)

/**
 * `names` takes the width that is left and `count` doesn't shrink, so a long name is cut after two
 * lines instead of pushing `x12` out of the row.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row', gap: SW(20), paddingVertical: SW(10) },
  photo: { width: SW(150), height: SW(150), borderRadius: SW(12) },
  names: { flex: 1, gap: SW(8) },
  count: { flexShrink: 0 },
  total: { paddingVertical: SW(16) },
})
