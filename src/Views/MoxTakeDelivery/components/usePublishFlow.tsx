import { CommonApi } from '@/api/CommonApi'
import { askAgreement, ErrandAgreement } from '@/components/agreement/askAgreement'
import { useKindMenu } from '@/components/dialogs/useKindMenu'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { usePublishButton } from '@/hooks/usePublishButton'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { ErrandType, type ValueOf } from '@/utils/numberings'

type PublishKind = ValueOf<typeof ErrandType>

const { send, buy } = ErrandType
const KINDS = [
  { type: send, name: '帮送', chosen: '/MoxTakeDelivery/helpSend.png', other: '/MoxTakeDelivery/unHelpSend.png' },
  { type: buy, name: '帮买', chosen: '/MoxTakeDelivery/helpBuy.png', other: '/MoxTakeDelivery/unHelpBuy.png' },
]

interface Options {
  /** The server is asked first, and may refuse. */
  isChecked?: boolean
}

/**
 * Gives `publish`, which leads to the form of a new errand, by way of the agreement and, unless it is given, the question
 * for its kind. The publish item of the bottom bar begins it, too.
 */
export function usePublishFlow({ isChecked }: Options = {}) {
  const act = useAction()
  const { isOnTop } = useScreen()
  const askKind = useKindMenu<PublishKind>()

  const publish = (kind?: PublishKind) =>
    act(async () => {
      if (!(await askLogin())) return
      if (isChecked) {
        const answer = await CommonApi.getUserExamineStatusInfo()
        if (answer.code !== 200) return answer
      }
      if (!isOnTop() || !(await askAgreement(ErrandAgreement.publishing))) return
      const type = kind ?? (await askKind(KINDS))
      if (type && isOnTop()) NavigationService.navigate('TakeDeliveryPublish', { type })
    })

  usePublishButton(() => publish())
  return publish
}
