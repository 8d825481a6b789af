/*
 * Shows an order's number, the way to its trading snapshots and its list of times. The number can
 * be copied, and the snapshots open by the id of the goods order.
 */
import { Text } from '../../../../components/basics/Text'
import { Pressable } from '../../../../platform/Pressable'
import { NavigationService } from '../../../../router/NavigationService'
import { look } from '../../../../styles'
import { copyText } from '../../../../utils/contact'
import { ST, SW } from '../../../../utils/ScreenUtils'
import { listOf, type Id } from '../../../../utils/values'
import { SnapshotOf } from '../../snapshots/SnapshotOf'
import type { GoodsOrderRecord } from '../GoodsOrderRecord'
import { BlockRow, OrderBlock } from './OrderBlock'

interface Props {
  /**
   * Narrowed to three fields so that an after-sale application fits as well as an order.
   */
  content: Pick<Partial<GoodsOrderRecord>, 'id' | 'order_sn' | 'time_list'>
  /** The goods order's, where `content` is an after-sale application with an id of its own. */
  order_id?: Id
}

/**
 * The default suits an order. For an application with `id` 7 on order 42 the caller must pass 42,
 * or the snapshots would be looked up under 7.
 */
export function OrderInfoBlock({ content, order_id = content.id }: Props) {
  const openSnapshots = () =>
    NavigationService.navigate('LocalECommerceQuickTipsForTradingList', { order_id: order_id!, type: SnapshotOf.goods })
  return (
    <OrderBlock title="订单信息">
      <BlockRow label="订单编号：" value={content.order_sn}>
        <Link title="复制" onPress={() => copyText(content.order_sn)} />
      </BlockRow>
      <BlockRow label="交易快照：">
        <Link title="查看" onPress={openSnapshots} />
      </BlockRow>
      {listOf(content.time_list).map(({ title, time }, place) => (
        <BlockRow key={place} label={title ? `${title}：` : ''} value={time} />
      ))}
    </OrderBlock>
  )
}

/**
 * `hitSlop` widens the pressable area around the small text without moving the rows.
 */
const Link = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Pressable role="button" hitSlop={SW(14)} onPress={onPress}>
    <Text style={[look.link, { fontSize: ST(26) }]}>{title}</Text>
  </Pressable>
)
