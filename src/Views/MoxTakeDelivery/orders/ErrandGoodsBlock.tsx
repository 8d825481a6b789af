import { StyleSheet } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { card, Cut, Line, Tag } from '../../../components/cards/listing'
import { BlockRow, OrderBlock } from '../../../components/orders/OrderBlock'
import { look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { int, isOne, yuan, type Id } from '../../../utils/values'
import type { ErrandOrderRecord } from './ErrandOrderRecord'

type Row = [label: string, value?: Id]
const sum = (label: string, amount?: Id): Row => [label, yuan(amount, '￥')]

/** What is bought or sent, and what that costs. */
export function ErrandGoodsBlock({ order }: { order: ErrandOrderRecord }) {
  const isBuying = isOne(order.type)
  const isInsured = isOne(order.is_insured)
  const difference = `${isOne(order.price_difference_type) ? '补' : '退'}差价：`
  const rows: (Row | false)[] = [
    isBuying ? ['数量：', order.number] : ['物品重量：', order.goods_weight],
    ['发布时间：', order.publish_time],
    ['距离：', order.distance],
    isBuying && sum('物品费：', order.price),
    isInsured && sum('保价金额：', order.insured_price),
    isInsured && sum('保价费：', order.premium),
    sum('配送费：', order.freight_fee),
    isBuying && sum('服务费：', order.service_fee),
    isBuying && int(order.price_difference_refund_status) > 0 && sum(difference, order.price_difference),
  ]

  return (
    <OrderBlock>
      <Line style={styles.name}>
        <Cut lines={3} style={look.cardTitle}>
          物品名称：{order.goods_name}
        </Cut>
        {isInsured && <Tag style={card.outlinedTag}>保价</Tag>}
      </Line>
      {rows.map((row) => row && <BlockRow key={row[0]} label={row[0]} value={row[1]} />)}
      <Line style={styles.total}>
        <Text style={look.body}>合计：</Text>
        <Text style={look.price}>{yuan(order.order_amount, '￥')}</Text>
      </Line>
      <Text style={[look.secondary, styles.remarks]}>备注：{order.remarks}</Text>
    </OrderBlock>
  )
}

const styles = StyleSheet.create({
  name: { marginBottom: SW(10) },
  total: { ...card.hairline, justifyContent: 'flex-end', alignItems: 'baseline', paddingBottom: SW(16) },
  remarks: { marginTop: SW(16), lineHeight: SW(38) },
})
