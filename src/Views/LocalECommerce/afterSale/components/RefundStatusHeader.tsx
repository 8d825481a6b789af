/*
 * Heads the details of an after-sale application with its state, its kind and one line about time.
 * That line depends on `refund_status`: a countdown while the application is under way, the shop's
 * time of agreeing or refusing afterwards, and nothing for any other status.
 */
import { StyleSheet, View } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { Text } from '@/components/basics/Text'
import { Ground } from '@/components/media/Picture'
import { useCountdown } from '@/hooks/useCountdown'
import { color, look } from '@/styles'
import { RefundStatus } from '@/utils/numberings'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import { SW, twoDigits } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { AfterSaleOrder } from '../AfterSaleOrder'

/**
 * Keyed by `refund_type`. A type that isn't listed gives undefined, which leaves the text empty.
 */
const KINDS: Record<number, string> = { 1: '仅退款', 2: '退款退货', 3: '换货' }

/** How an application stands, and how long the shop has to answer or when it did. The next card lies over its foot. */
export function RefundStatusHeader({ content }: { content: Partial<AfterSaleOrder> }) {
  const status = int(content.refund_status)
  return (
    <View style={styles.head}>
      <Ground picture="/LocalECommerce/order/myOrderBG.png" resizeMode="cover" />
      <View style={styles.line}>
        <Text style={[look.title, styles.white, styles.state]}>{OrderStatusTexts.oStatus(content).userTip}</Text>
        <Text style={[look.body, styles.white]}>{KINDS[int(content.refund_type)]}</Text>
      </View>
      <Text style={[look.body, styles.white, styles.time]}>
        {status === RefundStatus.underWay && <TimeToAnswer deadline={deadlineOf(content, 'order_expire_time')} />}
        {status === RefundStatus.refunded && content.shop_agree_refund_time}
        {status === RefundStatus.refused && content.shop_no_refund_time}
      </Text>
    </View>
  )
}

/**
 * A component of its own, so that the countdown runs only while the application is under way. It
 * returns a bare string and so must stay inside a `Text`.
 */
function TimeToAnswer({ deadline }: { deadline?: number }) {
  // Seconds are cut to whole minutes first: 93784 seconds are 1563 minutes or 26 hours, shown as 1
  // day, 2 hours and 3 minutes.
  const minutes = Math.floor(useCountdown(deadline) / 60)
  const hours = Math.floor(minutes / 60)
  return `还剩${Math.floor(hours / 24)}天${twoDigits(hours % 24)}小时${twoDigits(minutes % 60)}分`
}

/**
 * The bottom margin of `time` is a little more than the 100 by which `head` lets the next card
 * overlap, so the card doesn't cover the text. Change the two together.
 */
const styles = StyleSheet.create({
  head: { justifyContent: 'center', minHeight: SW(300), marginTop: -SW(20), marginBottom: -SW(100) },
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginTop: SW(24),
    marginHorizontal: SW(40),
  },
  state: { maxWidth: '80%' },
  time: { marginTop: SW(14), marginBottom: SW(104), marginHorizontal: SW(40) },
  white: { color: color.white },
})
