import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useScreen } from '@/hooks/useScreen'
import type { Id } from '@/utils/values'

/**
 * Gives `noteMade`, for the id of the order or post that the screen has made, an empty one before the answer, or for none
 * once that is settled. Who loads the page anew meanwhile, as while a payment is out, is led there by `open`, and neither
 * makes nor pays a second one.
 */
export function useMadeOrder(open: (order_id: Id) => void) {
  const { params } = useRoute()
  const screen = useScreen()
  const [madeBefore] = useState((params as { order_id?: Id } | undefined)?.order_id)
  const lead = useEffectEvent(() => madeBefore !== undefined && open(madeBefore))
  useEffect(() => void lead(), [])
  return { madeBefore, noteMade: (order_id?: Id) => screen.setParams({ order_id }) }
}
