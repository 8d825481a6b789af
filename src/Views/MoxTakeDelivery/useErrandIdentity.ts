import { quietly } from '../../api/client/ApiClient'
import { DeliverApi } from '../../api/DeliverApi'
import { askLogin } from '../../hooks/askLogin'
import { useAction } from '../../hooks/useAction'
import { useIsSignedIn } from '../../hooks/useIsSignedIn'
import { useLoad, type LoadOptions } from '../../hooks/useLoad'
import { useScreen } from '../../hooks/useScreen'
import { toast } from '../../platform/overlays'
import { NavigationService } from '../../router/NavigationService'
import { int, type Id } from '../../utils/values'
import { ErrandUser } from './codes'

interface Identity {
  user_identity?: Id
}

const isCourier = (identity?: Identity | null) => int(identity?.user_identity) === ErrandUser.courier

/** For who reads why they can't take an errand, before the form that makes them a courier opens. */
const READING = 500

/**
 * Who the user is, an `ErrandUser` once that is known, and `openTask`, which shows a courier an errand to be taken. Who
 * isn't known to be one may have become it, or the answer is still out or lost: the tap asks again.
 */
export function useErrandIdentity({ when = true }: Pick<LoadOptions, 'when'> = {}) {
  const act = useAction()
  const { isOnTop } = useScreen()
  const isSignedIn = useIsSignedIn()
  const { data } = useLoad(() => quietly(() => DeliverApi.userIdentity<Identity>()), [], {
    when: when && isSignedIn,
    onReturn: true,
  })

  const openTask = ({ order_id }: { order_id: Id }) =>
    act(async () => {
      if (!(await askLogin())) return
      if (!isCourier(data)) {
        const answer = await DeliverApi.userIdentity<Identity | null>()
        if (answer.code !== 200) return answer
        if (!isCourier(answer.data)) {
          toast('您非捎货员，请先入驻捎货员后再来接单')
          return void setTimeout(() => isOnTop() && NavigationService.navigate('ApplyForResidence'), READING)
        }
      }
      if (isOnTop()) NavigationService.navigate('TakeDeliveryOrderInfo', { order_id })
    })

  return { user_identity: data.user_identity, openTask }
}
