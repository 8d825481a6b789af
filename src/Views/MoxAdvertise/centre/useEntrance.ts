import { useEffect, useEffectEvent } from 'react'
import { quietly } from '../../../api/client/ApiClient'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { offerCall } from '../../../components/modules/offerCall'
import { useAction } from '../../../hooks/useAction'
import { useScreen } from '../../../hooks/useScreen'
import { alert, toast } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'
import { Review } from '../../../utils/numberings'
import { int, isOne, type Id } from '../../../utils/values'
import { DISABLED } from '../codes'
import type { RecruitIdentity } from '../components/useRecruitIdentity'

const { navigate } = NavigationService

interface Ban {
  is_forbidden: Id
  firm_name?: string
  hotline?: string
}

/** Gives the way to become an employer, and offers it to whoever was refused as one. */
export function useEntrance(
  { status, is_entry, firm_type, examine_status }: Partial<RecruitIdentity>,
  reload: () => void,
) {
  const act = useAction()
  const { isOnTop } = useScreen()
  const enter = () =>
    act(async () => {
      const ban = (await quietly(() => RecruitmentApi.checkFirmIsForbidden<Ban | null>()))?.data
      if (!isOnTop()) return // as when the login has run out
      if (isOne(ban?.is_forbidden)) {
        const { firm_name = '', hotline } = ban!
        offerCall('提示', `您的企业“${firm_name}”已被管理员禁用，请先联系客服`, hotline)
      } else if (int(status) === DISABLED) toast('你的账号已被禁用，请联系管理员')
      else if (int(is_entry) === 0) navigate('AdvertiseEntryOptions', { onRefresh: reload })
      else navigate('EnterpriseSettlement', { type: firm_type, comeType: examine_status })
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
