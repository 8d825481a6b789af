import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import type { Id } from '@/utils/values'

/**
 * Once an order is made, its screen writes `order_id` into the route: who loads the page anew is led there by `open`, and
 * makes no second one.
 */
export function useMadeOrder(open: (order_id: Id) => void) {
  const { params } = useRoute()
  const [madeBefore] = useState((params as { order_id?: Id } | undefined)?.order_id)
  const lead = useEffectEvent(() => madeBefore !== undefined && open(madeBefore))
  useEffect(() => void lead(), [])
  return madeBefore
}
