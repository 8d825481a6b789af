/*
 * Lists an order's amounts as label and value, then closes with the number of pieces and the sum
 * to pay. The rows come from `amountRows` unless the caller gives its own.
 */
import { StyleSheet } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { Line } from '../../../../components/cards/listing'
import { color, look } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'
import type { GoodsOrderRecord } from '../GoodsOrderRecord'
import { amountRows, type AmountRow } from './amounts'
import { BlockRow } from './OrderBlock'

/**
 * Labels serve as React keys, so no two rows of one block may share a label.
 */
interface Props {
  /**
   * Still needed where `rows` are given: the closing line reads `total_num` and `pay_order_money`
   * from here.
   */
  content: Partial<GoodsOrderRecord>
  /** In place of the whole breakdown. */
  rows?: AmountRow[]
}

/** What an order costs. It stands in an `OrderBlock`. */
export const OrderAmountBlock = ({ content, rows = amountRows(content) }: Props) => (
  <>
    {rows.map(([label, value]) => (
      <BlockRow key={label} label={label} value={value} />
    ))}
    <Line style={styles.total}>
      <Text style={look.hint}>共{content.total_num}件</Text>
      <Text style={look.body}>小计:</Text>
      <Text style={look.price}>￥{content.pay_order_money}</Text>
    </Line>
  </>
)

const styles = StyleSheet.create({
  total: {
    justifyContent: 'flex-end',
    alignItems: 'baseline',
    marginTop: SW(12),
    paddingTop: SW(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
})
