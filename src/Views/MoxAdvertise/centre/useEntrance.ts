import { useEffect, useEffectEvent } from 'react'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { alert, toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { Review } from '@/utils/numberings'
import { int } from '@/utils/values'
import { DISABLED } from '../codes'
import { tellBan } from '../components/tellBan'
import type { RecruitIdentity } from '../components/useRecruitIdentity'

const { navigate } = NavigationService

/** Gives the way to become an employer, and offers it to whoever was refused as one. */
export function useEntrance({ status, is_entry, firm_type, examine_status }: Partial<RecruitIdentity>) {
  const act = useAction()
  const { isOnTop } = useScreen()
  const enter = () =>
    act(async () => {
      const isBanned = await tellBan()
      if (isBanned || !isOnTop()) return // as when the login has run out
      if (int(status) === DISABLED) toast('你的账号已被禁用，请联系管理员')
      else if (int(is_entry) === 0) navigate('AdvertiseEntryOptions')
      else navigate('EnterpriseSettlement', { type: firm_type })
    })

  // Once: with its only button it would lead whoever comes back straight to the form again.
  const isRefused = int(examine_status) === Review.refused
  const tellRefusal = useEffectEvent(() =>
    alert('温馨提示', '您的企业注册被拒绝，需要完善资料后重试', [{ text: '立即重试', onPress: enter }]),
  )
  useEffect(() => {
    if (isRefused) tellRefusal()
  }, [isRefused])
  return enter
}
