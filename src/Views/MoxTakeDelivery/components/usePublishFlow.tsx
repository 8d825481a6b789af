import { useRef } from 'react'
import { CommonApi } from '../../../api/CommonApi'
import { askAgreement, ErrandAgreement } from '../../../components/agreement/askAgreement'
import { askLogin } from '../../../hooks/askLogin'
import { present } from '../../../hooks/present'
import { useAction } from '../../../hooks/useAction'
import { usePublishButton } from '../../../hooks/usePublishButton'
import { useScreen } from '../../../hooks/useScreen'
import { NavigationService } from '../../../router/NavigationService'
import { ErrandType } from '../codes'
import { PublishKindMenu, type PublishKind } from './PublishKindMenu'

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
  const highlighted = useRef<PublishKind>(ErrandType.send)

  const askKind = () =>
    present<PublishKind | undefined>(
      (answer) => (
        <PublishKindMenu
          kind={highlighted.current}
          highlight={(kind) => (highlighted.current = kind)}
          changePublishType={answer}
        />
      ),
      undefined,
    )

  const publish = (kind?: PublishKind) =>
    act(async () => {
      if (!(await askLogin())) return
      if (isChecked) {
        const answer = await CommonApi.getUserExamineStatusInfo()
        if (answer.code !== 200) return answer
      }
      if (!isOnTop() || !(await askAgreement(ErrandAgreement.publishing))) return
      const type = kind ?? (await askKind())
      if (type && isOnTop()) NavigationService.navigate('TakeDeliveryPublish', { type })
    })

  usePublishButton(() => publish())
  return publish
}
