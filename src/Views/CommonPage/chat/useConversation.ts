import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { confirm } from '@/components/dialogs/confirm'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useOnReturn, useScreen } from '@/hooks/useScreen'
import { onAppActive } from '@/platform/appState'
import { NavigationService } from '@/router/NavigationService'
import { askFor } from '@/router/screens'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { ChatSession, type Binding, type Outcome } from './ChatSession'
import { NO_HISTORY } from './Conversation'
import { bodyOf } from './message'

/**
 * All that a chat page does once it is bound: history, live messages, sending, read marks and the question after a lost
 * login. The first `binding` holds: a chat with somebody else is another page. `refreshBackData` is called once the page
 * has closed and its read mark is over.
 */
export function useConversation(binding: Binding | undefined, refreshBackData?: () => void) {
  const screen = useScreen()
  const [history, setHistory] = useState(NO_HISTORY)
  // It stays after the page has closed, for a picture whose upload ends late.
  const session = useRef<ChatSession>(undefined)

  // The first answer tells: what is empty later was deleted.
  const [isNew, setIsNew] = useState<boolean>()
  async function catchUp() {
    const found = await session.current?.catchUp()
    if (found && found !== 'failed') setIsNew((known) => known ?? found === 'new')
  }

  const begin = useEffectEvent(() => {
    if (!binding) return
    const { conversation } = (session.current = new ChatSession(binding, screen))
    void catchUp()
    return conversation.subscribe(() => setHistory(conversation.history))
  })
  const isBound = !!binding
  useEffect(() => begin(), [isBound])
  useOnReturn(() => session.current?.look())

  const leave = useEffectEvent(async () => {
    await session.current?.leave()
    refreshBackData?.()
    emitEvent(AppEvents.UPDATE_MSG)
  })
  useEffect(() => () => void leave(), [])

  const hearActive = useEffectEvent((active: boolean) => active && void catchUp())
  useEffect(() => onAppActive((active) => void hearActive(active)), [])
  useAppEvent(AppEvents.IM_CONNECTED, () => void catchUp())
  useAppEvent(AppEvents.ON_MSG, (record) => {
    if (record.time || !bodyOf(record)) return
    session.current?.conversation.receive(record)
    emitEvent(AppEvents.ON_SESSIONS)
  })
  useAppEvent(AppEvents.DELETE_CONVERSATION, (peerId) => {
    const conversation = session.current?.conversation
    if (conversation?.peerId === peerId) conversation.clear()
  })

  const isAsking = useRef(false)
  useAppEvent(AppEvents.IMSDK_IS_NOT_LOGIN, async () => {
    if (isAsking.current || !screen.isOnTop()) return
    isAsking.current = true
    const isSure = await askFor(screen, () => confirm('连接断开，请您尝试重新登录！'))
    isAsking.current = false
    if (isSure) NavigationService.popToTop()
    else screen.close()
  })

  return {
    ...history,
    /** Another try after `state` 'failed'. */
    reload: (): void => void catchUp(),
    /** The two have never written to each other. */
    isNew,
    /** For when the oldest message comes near; it may be called at any time. */
    loadOlder: () => void session.current?.conversation.loadOlder(),
    sendMsg: async (...message: Parameters<ChatSession['sendMsg']>): Promise<Outcome> =>
      session.current?.sendMsg(...message) ?? 'failed',
  }
}
