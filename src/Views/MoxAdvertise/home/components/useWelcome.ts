import { useEffect, useEffectEvent } from 'react'
import { confirm } from '@/components/dialogs/confirm'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { ActsAs, Review } from '@/utils/numberings'
import { int, isOne } from '@/utils/values'
import { DISABLED } from '../../codes'
import type { Recruit } from '../../components/useRecruitIdentity'
import { useSwitchIdentity } from '../../components/useSwitchIdentity'

/**
 * Who is disabled by the platform has to leave again. An employer who acts as a seeker is offered to change that, once after
 * each login or registration, and only as the home learns that they are approved: later it would be what they have just chosen.
 */
export function useWelcome({ data }: Recruit['identity']) {
  const act = useAction()
  const { close } = useScreen()
  const switchIdentity = useSwitchIdentity()
  const isDisabled = int(data.status) === DISABLED

  const turnAway = useEffectEvent(() =>
    act(async () => {
      await confirm('您已被系统禁用，请联系平台管理员!', { sureText: '确定', hideCancelBtn: true })
      close()
    }),
  )
  useEffect(() => {
    if (isDisabled) turnAway()
  }, [isDisabled])

  const offerSwitch = useEffectEvent(() => {
    const isSeeker = int(data.current_identity) === ActsAs.seeker
    if (isDisabled || !isSeeker || !AppStore.getState().LoginReducer.showRoleSwitch) return
    AppStore.dispatch(AppActions.setShowRoleSwitch(false))
    switchIdentity(ActsAs.employer)
  })
  const couldHire = isOne(data.is_has_firm_info) && int(data.examine_status) === Review.approved
  useEffect(() => {
    if (couldHire) offerSwitch()
  }, [couldHire])
}
