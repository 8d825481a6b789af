/*
 * Turns an order's status into one line of text with a smaller remark behind it. An unpaid order
 * gets a running countdown whose end is announced under the order's id; a cancelled one gets the
 * party that cancelled it.
 */
import { StyleSheet } from 'react-native'
import { deadlineOf } from '@/api/client/deadlines'
import { useCountdown } from '@/hooks/useCountdown'
import { CancelledBy, GoodsOrderStatus } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { announceExpiry } from './orderChanges'
import { timeLeft } from './timeLeft'

interface Order {
  id?: Id
  order_status?: Id
  /** The seconds until an unpaid order is cancelled. */
  order_expire_time?: Id
  cancel_order_type?: Id
  /** Written by `OrderStatusTexts`. */
  userTip?: string
}

/**
 * A code not listed here gives undefined, and no remark is drawn.
 */
const CANCELLED_BY: Record<number, string> = {
  [CancelledBy.buyer]: '(用户取消)',
  [CancelledBy.shop]: '(商家取消)',
  [CancelledBy.timeout]: '(系统超时取消)',
}

/** An order's state, for the coloured head of its page: how long it can still be paid, or who cancelled it. */
export function AutoCancelCountdown({ content }: { content: Order }) {
  const status = int(content.order_status)
  // Other states have no deadline, even if the order still carries an expiry time.
  const deadline = status === GoodsOrderStatus.unpaid ? deadlineOf(content, 'order_expire_time') : undefined
  const seconds = useCountdown(deadline, () => announceExpiry(content.id!))
  // The lookahead splits before the full-width bracket and keeps it: "待付款（请尽快）" gives "待付款" and
  // "（请尽快）". Without a bracket the explanation is undefined and draws nothing.
  const [state, explanation] = (content.userTip ?? '').split(/(?=（)/)
  return (
    <Text style={styles.state}>
      {state}
      <Text style={styles.remark}>
        {explanation}
        {status === GoodsOrderStatus.unpaid && `(${timeLeft(seconds)}后自动取消订单)`}
        {status === GoodsOrderStatus.cancelled && CANCELLED_BY[int(content.cancel_order_type)]}
      </Text>
    </Text>
  )
}

const INK = '#EEFDFF'

const styles = StyleSheet.create({
  state: { paddingHorizontal: SW(30), textAlign: 'center', fontSize: ST(40), fontWeight: '700', color: INK },
  remark: { fontSize: ST(28), color: INK },
})
