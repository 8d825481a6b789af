import { ChatApi } from '@/api/ChatApi'
import { askWhoTalks, ChatFromType, sidesOf, type ChatSetupRecord, type ChatSubject } from '@/components/chat/openChat'
import { useLoad, type LoadState } from '@/hooks/useLoad'
import { useCloseWhenGone } from '@/hooks/useScreen'
import { useAppState } from '@/store/useAppState'
import { int, type Id } from '@/utils/values'

/** Finds out who talks, then binds the two. `retry` repeats the step that has failed. */
export function useSetUp({ id, customData, ...subject }: ChatSubject) {
  const ownId = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_id)
  const fromType = int(subject.fromType)
  const named = fromType === ChatFromType.conversation ? (customData as ChatSetupRecord) : undefined

  const setUp = useLoad(() => askWhoTalks({ fromType, id, customData }), [fromType, id, customData])
  const isGone = useCloseWhenGone(setUp.code)
  const sender = sidesOf(named ?? setUp.data, fromType, ownId)

  const to_user_id = sender?.to_user_id
  const bound = useLoad(() => ChatApi.messageBindTxFriend<{ bind_id?: Id }>({ to_user_id }), [to_user_id], {
    when: !!sender,
  })
  const { bind_id } = bound.data
  const binding = sender && (bind_id || bind_id === 0) ? { sender, bind_id } : undefined

  const step = sender ? bound : setUp
  const isWaiting = step.state === 'loading' || step.isReloading || isGone
  const state: LoadState = binding ? 'ready' : isWaiting ? 'loading' : 'failed'
  const peer = sender && { id: sender.to_user_id, name: named ? named.user_name : sender.to_user_name }
  return { peer, binding, state, retry: step.reload }
}
