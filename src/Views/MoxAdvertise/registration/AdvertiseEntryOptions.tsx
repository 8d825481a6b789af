import { useEffect, useEffectEvent, useState } from 'react'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FailedView } from '@/components/basics/EmptyView'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { proveName } from '@/components/dialogs/proveName'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { alert, toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { ActsAs, FirmType, RealName, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { tellBan } from '../components/tellBan'
import type { RecruitIdentity } from '../components/useRecruitIdentity'
import { useSwitchIdentity } from '../components/useSwitchIdentity'
import { EntryKinds } from './EntryKinds'

const KINDS = [
  { type: FirmType.company, title: '企业', line: '请认真选择，一个账号只能登记一个企业信息' },
  { type: FirmType.shop, title: '店铺', line: '请认真选择，一个账号只能登记一个店铺信息' },
]

/** As what somebody registers who wants to hire people. */
export default function AdvertiseEntryOptions() {
  const [chosen, choose] = useState<number>(FirmType.company)
  const { close, isOnTop } = useScreen()
  const act = useAction()

  /** Some platforms want a proved name first. Until that is settled there is no way on. */
  async function pass(): Promise<Answer<object> | undefined> {
    const status = await CommonApi.getUserExamineStatusInfo<{ is_apply?: Id }>()
    if (status.code !== 200 || int(status.data.is_apply) === RealName.proved) return status
    const platform = await RecruitmentApi.commonGetHideInfo<{ job_is_auth?: Id }>()
    if (platform.code !== 200 || !isOne(platform.data.job_is_auth)) return platform
    const isProved = await proveName('入驻需要实名认证可发布，现在去实名认证吗？')
    if (isProved === false) close()
    return isProved ? platform : undefined
  }
  const gate = useLoad(pass, [close])

  const identity = useLoad(() => RecruitmentApi.getUserIdentity<RecruitIdentity>(), [])
  const switchIdentity = useSwitchIdentity(undefined, close)
  const heed = useEffectEvent(() => {
    const { is_has_firm_info, current_identity, examine_status } = identity.data
    if (!isOne(is_has_firm_info) || int(current_identity) !== ActsAs.seeker) return
    if (int(examine_status) === Review.approved) switchIdentity(ActsAs.employer)
    if (int(examine_status) === Review.waiting) alert('提示', '店铺资料审核中...', [{ text: ' 确定', onPress: close }])
  })
  useEffect(() => heed(), [identity.data])

  const next = () =>
    act(async () => {
      if ((await tellBan()) || !isOnTop()) return
      // Who is known already could lose what they have registered to the other kind.
      const known = await RecruitmentApi.getUserIdentity<RecruitIdentity>()
      if (known.code !== 200) return known
      const { is_entry, firm_type } = known.data
      if (isOne(is_entry) && int(firm_type) !== chosen)
        return toast(`${int(firm_type) === FirmType.shop ? '店铺' : '企业'}正在审核中`)
      NavigationService.navigate('EnterpriseSettlement', { type: chosen })
    })

  return (
    <EntryKinds
      title="请选择招聘单位登记类型"
      hint="温馨提示：一个账号只能登记一个企业/店铺信息"
      kinds={KINDS}
      chosen={chosen}
      choose={choose}
    >
      {gate.state === 'ready' && <GuardedButton title="下一步" uploadTo={next} />}
      {gate.state === 'failed' && <FailedView isSmall {...gate.page} />}
    </EntryKinds>
  )
}
