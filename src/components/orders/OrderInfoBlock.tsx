import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { copyText } from '@/utils/contact'
import { SH, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { BlockRow, OrderBlock, rowText } from './OrderBlock'

/** Shops and home services tell of `title` and `time`, experts of `name` and `time_info`, errands of a `name` alone. */
interface Event {
  title?: string
  time?: string
  name?: string
  time_info?: string
}

interface Props {
  content: { order_sn?: string; time_list?: Event[] }
  /** What the list of snapshots is asked for, where the line keeps them. */
  snapshots?: { order_id: Id; type: Id }
}

export const OrderInfoBlock = ({ content, snapshots }: Props) => (
  <OrderBlock title="订单信息">
    <BlockRow label="订单编号：" value={content.order_sn}>
      <Link title="复制" onPress={() => copyText(content.order_sn)} />
    </BlockRow>
    {snapshots && (
      <BlockRow label="交易快照：">
        <Link
          title="查看"
          onPress={() => NavigationService.navigate('LocalECommerceQuickTipsForTradingList', snapshots)}
        />
      </BlockRow>
    )}
    {listOf(content.time_list).map(({ name = '', title = name, time_info, time = time_info }, place) => (
      <BlockRow key={place} label={title && time ? `${title}：` : title} value={time} />
    ))}
  </OrderBlock>
)

const Link = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Pressable role="button" hitSlop={SW(14)} style={styles.link} onPress={onPress}>
    <Text style={[look.link, rowText]}>{title}</Text>
  </Pressable>
)

// As high as a finger needs, so that one link doesn't reach into the next.
const styles = StyleSheet.create({ link: { justifyContent: 'center', height: SH(50) } })
