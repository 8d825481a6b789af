/*
 * Lists the facts and fees of an errand, then the total and the remarks. The type and the
 * insurance decide which rows exist, and the rows are collected first and drawn afterwards. The
 * total is the order's own order_amount and is not summed up from the rows.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { card, Cut, Line, Tag } from '@/components/cards/listing'
import { BlockRow, OrderBlock } from '@/components/orders/OrderBlock'
import { look } from '@/styles'
import { lineOf, SW } from '@/utils/ScreenUtils'
import { int, isOne, yuan, type Id } from '@/utils/values'
import { differenceText, type ErrandOrderRecord } from './ErrandOrderRecord'

/**
 * The label is also the React key, so no two rows of one order may share it.
 */
type Row = [label: string, value?: Id]

/** What is bought or sent, and what that costs. */
export function ErrandGoodsBlock({ order }: { order: ErrandOrderRecord }) {
  const isBuying = isOne(order.type)
  const isInsured = isOne(order.is_insured)
  // Only then does the price row carry the difference in brackets, worded as 退差价 for a
  // price_difference_type of 2 and as 补差价 otherwise.
  const isCorrected = int(order.price_difference_refund_status) > 0
  // A row that doesn't apply stays in the list as false and is skipped when drawing. A sent errand
  // without insurance keeps four rows: weight, publishing time, distance and delivery fee.
  const rows: (Row | false)[] = [
    isBuying ? ['数量：', order.number] : ['物品重量：', order.goods_weight],
    isInsured && ['保价金额：', yuan(order.insured_price, '￥')],
    ['发布时间：', order.publish_time],
    ['距离：', order.distance],
    // What they add up to follows below.
    isBuying && ['物品费：', yuan(order.price, '￥') + (isCorrected ? `（${differenceText(order)}）` : '')],
    isInsured && ['保价费：', yuan(order.premium, '￥')],
    ['配送费：', yuan(order.freight_fee, '￥')],
    isBuying && ['服务费：', yuan(order.service_fee, '￥')],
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
  remarks: { marginTop: SW(16), lineHeight: lineOf(SW(38)) },
})
