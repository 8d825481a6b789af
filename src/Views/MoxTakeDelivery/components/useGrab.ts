import { tellFailure } from '@/api/client/ApiClient'
import { DeliverApi } from '@/api/DeliverApi'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'

/**
 * Gives `grab`, by which a courier takes an errand and sees it. `after` hears of every end: one that was refused may be
 * another's by now.
 */
export function useGrab(after: () => void) {
  const act = useAction()
  const { isOnTop } = useScreen()

  return ({ order_id }: { order_id: Id }) =>
    act(
      () => DeliverApi.orderGrabbing({ order_id }),
      ({ msg }) => {
        toast(msg)
        if (isOnTop()) NavigationService.navigate('TakeDeliveryOrderInfo', { order_id })
        after()
      },
      (answer) => {
        tellFailure(answer)
        after()
      },
    )
}
