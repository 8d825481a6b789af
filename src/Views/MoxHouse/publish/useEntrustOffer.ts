import { useEffect, useEffectEvent } from 'react'
import { quietly } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { confirm } from '@/components/dialogs/confirm'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { askFor } from '@/router/screens'
import { int, type Id } from '@/utils/values'

interface Switches {
  house_entrust_is_publish?: Id
}

const OFFERED = 2

/** Where the platform wants it, asks whether the agencies shall offer a new home, in place of this screen's form. */
export function useEntrustOffer(isNew: boolean) {
  const screen = useScreen()
  const { data } = useLoad(() => quietly(() => RecruitmentApi.commonGetHideInfo<Switches>()), [], { when: isNew })
  const isOffered = int(data.house_entrust_is_publish) === OFFERED
  const offer = useEffectEvent(async () => {
    const question = '您可以将房源委托给全站中介哦，   (\u00a0让多个中介都接收该房源\u00a0)'
    const buttons = { sureText: '委托发布', cancleText: '直接发布' }
    if (isOffered && (await askFor(screen, () => confirm(question, buttons)))) screen.replace('EntrustPublish')
  })
  useEffect(() => void offer(), [isOffered])
}
