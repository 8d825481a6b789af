import { useEffect, useEffectEvent, useRef } from 'react'
import { useScreen } from '@/hooks/useScreen'
import { askFor } from '@/router/screens'
import { int, type Id } from '@/utils/values'
import type { BodyProps } from '../ChatPages'

/** By whom a chat was begun: its `message_type`. */
const Begun = { bySeeker: 1, byEmployer: 2 } as const

interface Options extends Pick<BodyProps, 'item'> {
  /** The two have never written to each other, and who they are is known. */
  when: boolean
  message_type: Id
  sendText(text: string): void
  /** Within a deed: sends the seeker's résumé. */
  sendResume?(): Promise<void>
}

/** The first words, once for each opening. */
export function useGreeting({ when, message_type, item, sendText, sendResume }: Options) {
  const screen = useScreen()
  const hasGreeted = useRef(false) // who they are may be asked anew
  const greet = useEffectEvent(() => {
    if (hasGreeted.current) return
    hasGreeted.current = true
    if (int(message_type) === Begun.bySeeker) {
      void item.send()
      sendText('我对你们公司这个职位感兴趣，可以先聊聊。')
      if (sendResume) void askFor(screen, sendResume)
    } else if (int(message_type) === Begun.byEmployer) {
      item.hide()
      sendText('你好，我看你的简历很符合我司招聘职位要求，有时间聊聊吗？')
    }
  })
  useEffect(() => {
    if (when) greet()
  }, [when])
}
