import { answerOf, tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { askLogin } from '@/hooks/askLogin'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { usePublishButton } from '@/hooks/usePublishButton'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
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

/** It opens at once, and goes again if the server says that this user may not post. Nobody is faster than that. */
async function askKind() {
  const allowed = answerOf(CommonApi.getUserExamineStatusInfo()).then((answer) => {
    if (!answer || answer.code === 200) return true
    tellFailure(answer)
    return false
  })
  const type = await present<PublishKind | undefined>((choose) => {
    void allowed.then((isAllowed) => isAllowed || choose(undefined))
    return <SecondhandPublishChooser changePublishType={choose} />
  }, undefined)
  return type && (await allowed) ? type : undefined
}
