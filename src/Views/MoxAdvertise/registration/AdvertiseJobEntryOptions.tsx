import { useEffect, useEffectEvent, useState } from 'react'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { proveName } from '@/components/dialogs/proveName'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { FirmType } from '@/utils/numberings'
import { EntryKinds } from './EntryKinds'

const KINDS = [
  { type: FirmType.company, title: '找工作', line: '请谨慎选择' },
  { type: FirmType.shop, title: '找人才', line: '请谨慎选择' },
]

export default function AdvertiseJobEntryOptions() {
  const [chosen, choose] = useState<number>(FirmType.company)
  const act = useAction()
  const { close } = useScreen()
  const prove = (then?: () => void) =>
    act(async () => {
      const isProved = await proveName('入驻需要实名认证可发布，现在去实名认证吗？')
      if (isProved) then?.()
      else if (isProved === false) close()
    })
  const begin = useEffectEvent(() => prove())
  useEffect(() => begin(), [])

  return (
    <EntryKinds title="请选择身份类型" hint="温馨提示：待确认" kinds={KINDS} chosen={chosen} choose={choose}>
      <GuardedButton
        title="下一步"
        uploadTo={() => prove(() => NavigationService.navigate('EnterpriseSettlement', { type: chosen }))}
      />
    </EntryKinds>
  )
}
