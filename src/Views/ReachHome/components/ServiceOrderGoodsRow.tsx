import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Price } from '@/components/cards/Price'
import { Line } from '@/components/cards/listing'
import { OrderGoodsRow } from '@/components/orders/OrderGoodsRow'
import { color, look } from '@/styles'
import type { Id } from '@/utils/values'

/** The service of an order, or of one that is still to be placed. */
export interface OrderedService {
  cover_pic?: string
  service_name?: string
  spec_name?: string
  goods_label?: string
  goods_price?: Id
  /** In place of a missing price. */
  goods_money?: Id
  /** What the shop asks for on top. */
  difference_price?: Id
  goods_num?: Id
}

/** Its owner gives it the room at its sides. */
export const ServiceOrderGoodsRow = ({ serviceInfo: service }: { serviceInfo: OrderedService }) => (
  <OrderGoodsRow
    goodInfo={{
      cover_pic: service.cover_pic,
      goods_name: service.service_name,
      goods_spec_name: service.spec_name || service.goods_label,
      goods_num: service.goods_num,
    }}
    amount={
      <Line style={styles.amount}>
        <Price amount={service.goods_price || service.goods_money} />
        {Number(service.difference_price) > 0 && (
          <Text style={[look.secondary, { color: color.yellow }]}>(补差价：{service.difference_price})</Text>
        )}
      </Line>
    }
  />
)

const styles = StyleSheet.create({ amount: { flexShrink: 1, flexWrap: 'wrap' } })
