import { deadlineOf } from '@/api/client/deadlines'
import { Text } from '@/components/basics/Text'
import { announceExpiry } from '@/components/orders/orderChanges'
import { useCountdown } from '@/hooks/useCountdown'
import { color } from '@/styles'
import { formatTimestamp } from '@/utils/CommonUtils'
import { int } from '@/utils/values'
import type { ServiceOrderRecord } from './ServiceOrderRecord'

/** For how long a consultation is still served. It stands within a text. */
export function ServiceTime({ order }: { order: ServiceOrderRecord }) {
  const seconds = useCountdown(deadlineOf(order, 'surplus_time'), () => announceExpiry(order.id))
  return <Text style={{ color: color.orange }}>{int(order.surplus_time) > 0 && formatTimestamp(seconds)}</Text>
}
