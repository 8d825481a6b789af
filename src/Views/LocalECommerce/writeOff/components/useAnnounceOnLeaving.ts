import { useEffect } from 'react'
import { AppEvents, emitEvent } from '../../../../utils/AppEvents'
import type { Id } from '../../../../utils/values'

/** A code that was shown may have been taken: the screens below ask for their orders anew. */
export function useAnnounceOnLeaving(order_id: Id = '') {
  useEffect(() => () => emitEvent(AppEvents.UPDATE_ORDER_LIST, { order_id }), [order_id])
}
