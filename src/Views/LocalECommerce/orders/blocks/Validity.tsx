/*
 * Shows the period in which a line can be used at its shop and, while the line still has a code to
 * present, a button that opens it.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { OutlineActionButton } from '@/components/buttons/OutlineActionButton'
import { Line } from '@/components/cards/listing'
import { isUsedUp } from '@/components/orders/OrderGoodsRow'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { GoodsOrderStatus, RefundStatus, Way } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import type { GoodsOrderLine } from '../GoodsOrderRecord'

/**
 * Compared with the line's own status, not the order's, so lines of one order can differ in
 * whether they offer a code.
 */
const WITHOUT_CODE: number[] = [
  GoodsOrderStatus.unpaid,
  GoodsOrderStatus.done,
  GoodsOrderStatus.cancelled,
  GoodsOrderStatus.expired,
]

/** When a line can be used at its shop, and the way to its code; nothing below delivered goods. */
export function Validity({ line, order_id }: { line: GoodsOrderLine; order_id: Id }) {
  // Lines that aren't used at the shop end here, which lets the caller render this below each line
  // without checking.
  if (int(line.goods_type) !== Way.atStore) return null
  const { order_goods_id } = line
  // All three must hold: a line with a fitting status still loses its button once it is used up or
  // refunded.
  const hasCode =
    !WITHOUT_CODE.includes(int(line.order_status)) &&
    !isUsedUp(line) &&
    int(line.refund_status) !== RefundStatus.refunded
  // An id that `int` turns into 0 makes the press do nothing.
  const openCode = () =>
    int(order_goods_id) &&
    NavigationService.navigate('LocalECommerceVerificationCertificate', {
      order_goods_id,
      goods_id: line.goods_id,
      order_id,
    })
  return (
    <Line style={styles.validity}>
      <Text style={[look.hint, styles.dates]}>
        核销期限：{line.use_start_time}至{line.use_end_time}
      </Text>
      {hasCode && <OutlineActionButton active title="核销凭证" handleClick={openCode} />}
    </Line>
  )
}

const styles = StyleSheet.create({ validity: { paddingBottom: SW(16) }, dates: { flex: 1 } })
