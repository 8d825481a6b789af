import { useEffect, useEffectEvent } from 'react'
import { quietly } from '@/api/client/ApiClient'
import { DeliverApi } from '@/api/DeliverApi'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad, type LoadOptions } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { int, type Id } from '@/utils/values'
import { ErrandUser } from '../codes'

interface Identity {
  user_identity?: Id
}

export const isCourier = (identity?: Identity | null) => int(identity?.user_identity) === ErrandUser.courier

/** For who reads why they can't take an errand, before the form that makes them a courier opens. */
const READING = 500

const apply = () => NavigationService.navigate('ApplyForResidence')

/** Who the user is: `identity` has an `ErrandUser` once that is known. A guest isn't asked for. */
export function useErrandIdentity({ when = true }: Pick<LoadOptions, 'when'> = {}) {
  const act = useAction()
  const { isOnTop } = useScreen()
  const isSignedIn = useIsSignedIn()
  const {
    data: identity,
    state,
    reload,
  } = useLoad(() => quietly(() => DeliverApi.userIdentity<Identity>()), [], {
    when: when && isSignedIn,
    onReturn: true,
  })

  /**
   * Opens what is for couriers, and for anybody else what makes them one. Who isn't known to be one may have become it, or
   * the answer is still out or lost: the press asks again.
   */
  const asCourier = (open: () => void, otherwise = apply) =>
    act(async () => {
      if (!(await askLogin())) return
      const answer = isCourier(identity) ? undefined : await DeliverApi.userIdentity<Identity | null>()
      if (answer && answer.code !== 200) return answer
      if (isOnTop()) (isCourier(answer?.data ?? identity) ? open : otherwise)()
    })

  /** Says why not, and then leads to what makes them one. */
  function refuse(lead = apply) {
    toast('您非捎货员，请先入驻捎货员后再来接单')
    setTimeout(() => isOnTop() && lead(), READING)
  }

  /** Shows a courier an errand to be taken. */
  const openTask = ({ order_id }: { order_id: Id }) =>
    asCourier(
      () => NavigationService.navigate('TakeDeliveryOrderInfo', { order_id }),
      () => refuse(),
    )

  return { identity, state, reload, asCourier, openTask, refuse }
}

/** For a screen of couriers: anybody else gets in its place what makes them one. Gives the check, to be done again. */
export function useCouriersOnly() {
  const { replace } = useScreen()
  const { identity, state, reload, refuse } = useErrandIdentity()
  const onAnswer = useEffectEvent(() => {
    if (state === 'ready' && !isCourier(identity)) refuse(() => replace('ApplyForResidence'))
  })
  useEffect(() => onAnswer(), [identity])
  return reload
}
