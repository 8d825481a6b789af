import { useEffect, useEffectEvent } from 'react'
import type { Answer } from '@/api/client/operation'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useScreen } from '@/hooks/useScreen'
import { onAppActive } from '@/platform/appState'
import { toast } from '@/platform/overlays'
import { askFor } from '@/router/screens'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import type { Id } from '@/utils/values'

/** Tells every list and detail that an order has changed, of whatever line. */
export const announceOrder = (order_id: Id) => emitEvent(AppEvents.UPDATE_ORDER_LIST, { order_id })

/** The `after` of a form that changes an order. */
export const leaveOrder =
  (order_id: Id) =>
  ({ msg }: Answer, leave: () => void) => {
    toast(msg)
    leave()
    announceOrder(order_id)
  }

/**
 * Keeps a list or a detail up with what changes orders: what is announced here, and on return to the app what the other
 * side may have done. On return to the screen lists load by themselves, details by their `onReturn`. A screen that is
 * sliding out doesn't hear it: its order may be gone.
 */
export function useOrderChanges(reload: () => void) {
  const screen = useScreen()
  const hear = () => screen.isOpen() && reload()
  useAppEvent(AppEvents.UPDATE_ORDER_LIST, hear)
  useAppEvent(AppEvents.UPDATE_HOME_ORDER, hear)
  const hearActive = useEffectEvent((isActive: boolean) => {
    if (isActive && screen.isOnTop()) askFor({ ...screen, loads: 'unbidden' }, reload)
  })
  useEffect(() => onAppActive((isActive) => hearActive(isActive)), [])
}

const expired = new Set<Id>()

/** Once for each order: the server may cancel it much later, and every answer until then runs out at once. */
export function announceExpiry(order_id: Id) {
  if (expired.has(order_id)) return
  expired.add(order_id)
  announceOrder(order_id)
}
