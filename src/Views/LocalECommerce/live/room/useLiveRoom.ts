import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { inPassing, tellFailure } from '@/api/client/ApiClient'
import { LiveApi } from '@/api/LiveApi'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { keepAwake } from '@/platform/awake'
import { LiveStatus } from '@/utils/numberings'
import { int, listOf, type Id } from '@/utils/values'
import type { LiveRecord } from '../LiveRecord'
import { audienceOf, type Side } from './sides'
import { useChatroom } from './useChatroom'

interface StatusAnswer {
  /** A `LiveEnding`, or 0. */
  end_live_type: Id
  /** The seconds until the booked end. */
  expire_time: Id
}

/** The pause after each answer. Asked at fixed times, a slow line never answers: each request ends the one before. */
const BETWEEN_POLLS = 1000

const NEVER_ON_AIR_AGAIN: number[] = [LiveStatus.over, LiveStatus.cancelled]

interface Options {
  /** Whether the show is followed: that of an anchor once it is on air. */
  isFollowed?: boolean
  onConnected?(): void
  onArrival?(name: string): void
}

/** What both rooms of a live show hold: its record, how it stands, the chat, and what the user is told of these. */
export function useLiveRoom(live_id: Id, side: Side, { isFollowed = true, ...hear }: Options = {}) {
  const live = useLoad(() => LiveApi.getIndexLiveDetailInfo<LiveRecord>({ live_id }), [live_id], {
    onReturn: true,
  })
  const [status, setStatus] = useState<StatusAnswer>()
  const [trouble, setTrouble] = useState('')
  const isSending = useRef(false)
  const screen = useScreen()
  useEffect(() => keepAwake(screen.key ?? ''), [screen])

  const wasOver = NEVER_ON_AIR_AGAIN.includes(int(live.data.live_status))
  const code = int(wasOver ? live.data.end_live_type : status?.end_live_type)
  /** Why it is over, in words for the user. */
  const ending = side.endings.get(code)
  const isOver = wasOver || !!ending
  const isReady = live.state === 'ready'

  const isPolling = isReady && !isOver && isFollowed
  useEffect(() => {
    if (!isPolling) return
    let next: ReturnType<typeof setTimeout> | undefined
    let isOpen = true
    async function ask() {
      const answer = await inPassing(() => LiveApi.getLiveStatus<StatusAnswer>({ live_id }))
      if (!isOpen) return
      // Nothing is drawn anew before there is something new.
      if (answer?.code === 200)
        setStatus((before) => (int(before?.end_live_type) === int(answer.data.end_live_type) ? before : answer.data))
      next = setTimeout(ask, BETWEEN_POLLS)
    }
    void ask()
    return () => {
      isOpen = false
      clearTimeout(next)
    }
  }, [isPolling, live_id])

  const chat = useChatroom({
    side,
    live: live.data,
    isOpen: isReady && !isOver,
    onConnected() {
      setTrouble('')
      hear.onConnected?.()
    },
    onTrouble: setTrouble,
    onArrival: hear.onArrival,
  })
  useAddresses(live, isReady && !isOver)

  return {
    live,
    code,
    ending,
    isOver,
    /** The answer that told of the last change, with the seconds that were left then until the booked end. */
    status,
    chat,
    trouble: isOver ? '' : trouble,
    setTrouble,
    peopleNum: audienceOf(live.data, chat.online),
    reenter() {
      setTrouble('')
      chat.reenter()
    },
    /** Loads the record again, and enters the chat anew. */
    refresh() {
      live.reload()
      chat.reenter()
    },
    /** For a `CommentInput`. */
    submitText(text: string, cleanText: () => void) {
      if (!text || isSending.current) return
      isSending.current = true
      void chat
        .send(text)
        .then(cleanText, () => tellFailure())
        .finally(() => (isSending.current = false))
    },
  }
}

/** The server may open film and chat after the show: until it names both, the record is loaded again, ever later. */
function useAddresses(live: { beside: object; data: Partial<LiveRecord>; reload(): void }, isOpen: boolean) {
  const [pause, setPause] = useState(BETWEEN_POLLS)
  const isMissing = isOpen && !(live.data.play_url && listOf(live.data.chat_addr).length)
  const reload = useEffectEvent(() => {
    setPause(2 * pause)
    live.reload()
  })
  const { beside } = live
  useEffect(() => {
    if (!isMissing) return
    const again = setTimeout(() => reload(), pause)
    return () => clearTimeout(again)
  }, [isMissing, beside, pause])
}
