import { answerOf, tellFailure } from '../../../api/client/ApiClient'
import { CommonApi } from '../../../api/CommonApi'
import { askLogin } from '../../../hooks/askLogin'
import { present } from '../../../hooks/present'
import { useAction } from '../../../hooks/useAction'
import { usePublishButton } from '../../../hooks/usePublishButton'
import { useScreen } from '../../../hooks/useScreen'
import { NavigationService } from '../../../router/NavigationService'
import { SecondhandPublishChooser, type PublishKind } from './SecondhandPublishChooser'

/**
 * Gives `publish`, which asks what is to be posted and leads to its form. The publish item of the bottom bar begins it,
 * too.
 */
export function usePublishChooser() {
  const act = useAction()
  const { isOnTop } = useScreen()
  const publish = () =>
    act(async () => {
      if (!(await askLogin())) return
      const type = await askKind()
      if (type && isOnTop()) NavigationService.navigate('SmPublish', { type })
    })
  usePublishButton(publish)
  return publish
}

/** It opens at once, and goes again if the server says that this user may not post. */
function askKind() {
  const allowed = answerOf(CommonApi.getUserExamineStatusInfo())
  return present<PublishKind | undefined>((choose) => {
    void allowed.then((answer) => {
      if (!answer || answer.code === 200) return
      tellFailure(answer)
      choose(undefined)
    })
    return <SecondhandPublishChooser changePublishType={choose} />
  }, undefined)
}
