import { StyleSheet } from 'react-native'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Line } from '../cards/listing'
import { BlockRow } from './OrderBlock'

/** The last one colours it. */
export type AmountRow = [label: string, value?: Id, ink?: string]

interface Props {
  rows: AmountRow[]
  /** What is paid in the end, and what that is called. */
  total?: Id
  called?: string
  /** How many pieces that is for, where they are counted. */
  count?: Id
}

/** What an order costs. It stands in an `OrderBlock`. */
export const OrderAmountBlock = ({ rows, total, called = '小计:', count }: Props) => (
  <>
    {rows.map(([label, value, ink]) => (
      <BlockRow key={label} label={label} value={value} ink={ink} />
    ))}
    <Line style={styles.total}>
      {count !== undefined && <Text style={look.hint}>共{count}件</Text>}
      <Text style={look.body}>{called}</Text>
      <Text style={look.price}>￥{total}</Text>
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
