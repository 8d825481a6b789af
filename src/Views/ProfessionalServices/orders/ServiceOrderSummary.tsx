import { View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Price } from '@/components/cards/Price'
import { OrderGoodsRow } from '@/components/orders/OrderGoodsRow'
import { color, look } from '@/styles'
import { yuan, type Id } from '@/utils/values'
import { levelsOf } from '../components/EvaluationItem'

export interface OrderedService {
  service_name?: string
  service_cover?: string
  level_one_name?: string
  level_two_name?: string
  /** What the order costs. Where that is missing or 0, its service's own price counts. */
  order_amount?: Id
  goods_money?: Id
  goods_num?: Id
}

interface Props {
  content: OrderedService
  /** In place of what the order costs. */
  amount?: Id
  /** What is asked for on top, while that waits for an answer. */
  difference?: Id
  goToDetails?(): void
}

/** The service that was ordered. Its owner gives it the room at its sides. */
export const ServiceOrderSummary = (props: Props) => {
  const { content: order, difference, goToDetails } = props
  const { amount = Number(order.order_amount) ? order.order_amount : order.goods_money } = props
  return (
    <OrderGoodsRow
      goodInfo={{
        cover_pic: order.service_cover,
        goods_name: order.service_name,
        goods_spec_name: levelsOf(order),
        goods_num: order.goods_num,
      }}
      amount={
        <View>
          <Price amount={amount} />
          {!!difference && (
            <Text style={[look.secondary, { color: color.orange }]}>补差价： {yuan(difference, '￥')}</Text>
          )}
        </View>
      }
      handleClick={goToDetails}
    />
  )
}
