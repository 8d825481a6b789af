import { tellFailure } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { useAction } from '@/hooks/useAction'
import { alert } from '@/platform/overlays'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { ActsAs, type ValueOf } from '@/utils/numberings'

const QUESTIONS = {
  [ActsAs.seeker]: "你当前的身份是'企业',是否切换求职者身份",
  [ActsAs.employer]: "你当前的身份是'求职者',是否切换企业身份",
}

/** Milliseconds until every answer of the server knows of the change. */
export const SETTLED = 500

/**
 * Gives a function that offers the user to act as the other side. The line's open screens hear of it. After a failure
 * `reload` shows what the server has made of it. `onEnd` is for who has come only for that.
 */
export function useSwitchIdentity(reload?: () => void, onEnd?: () => void) {
  const act = useAction()
  return (current_identity: ValueOf<typeof ActsAs>) => {
    const change = () =>
      act(
        () => RecruitmentApi.changeIdentity({ current_identity }),
        () =>
          setTimeout(() => {
            emitEvent(AppEvents.UPDATE_SWITCH_IDENTITY)
            onEnd?.()
          }, SETTLED),
        (answer) => {
          tellFailure(answer)
          reload?.()
        },
      )
    alert('提示', QUESTIONS[current_identity], [
      { text: '取消', onPress: onEnd },
      { text: ' 确定', onPress: change },
    ])
  }
}
