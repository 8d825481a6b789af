import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { LiveMessage } from '@/components/lists/LiveRoomChatList'
import { enterChatroom } from '@/platform/chatroom'
import type { Chatroom, RoomMessage } from '@/platform/chatroom/types'
import { useAppState } from '@/store/useAppState'
import { listOf } from '@/utils/values'
import type { LiveRecord } from '../LiveRecord'
import { COMES, LEAVES, type Side } from './sides'

/** So that the others still hear that the user goes. */
const FAREWELL_MS = 500

interface Options {
  side: Side
  live: Partial<LiveRecord>
  /** Nobody chats before the record has come, or when the show is over. */
  isOpen: boolean
  onConnected(): void
  /** What is wrong, in words for the user. */
  onTrouble(text: string): void
  /** Somebody else has come. */
  onArrival?(name: string): void
}

/** The chat of a live show. Guests have no account for it, and watch without. */
export function useChatroom({ side, live, isOpen, ...hear }: Options) {
  const { wy_cloud_accid: account, wy_cloud_token: token } =
    useAppState((state) => state.LoginReducer.appUserInfo) ?? {}
  const appKey = useAppState((state) => state.LoginReducer.imAppKey)
  const [messages, setMessages] = useState<LiveMessage[]>([])
  const [online, setOnline] = useState(0)
  const [visit, setVisit] = useState(0)
  const chatroom = useRef<Chatroom>(undefined)
  /** Each break is told once. The next tries may fail too, and nobody could get past the notices. */
  const isTold = useRef(false)

  const append = (more: RoomMessage[]) => setMessages((before) => [...before, ...side.shown(more)])
  const count = () => chatroom.current?.countOnline().then(setOnline, () => {})

  const onConnected = useEffectEvent(() => {
    isTold.current = false
    hear.onConnected()
    if (side.greets) chatroom.current?.send({ tip: COMES }).catch(() => {})
    void count()
  })
  const onMessages = useEffectEvent((more: RoomMessage[]) => {
    append(more)
    const moves = more.filter(({ tip }) => tip === COMES || tip === LEAVES)
    if (moves.length) void count()
    // Whoever says goodbye is still counted for a moment.
    if (moves.some(({ tip }) => tip === LEAVES)) setTimeout(count, 2 * FAREWELL_MS)
    const arrival = moves.findLast(({ tip }) => tip === COMES)
    if (arrival) hear.onArrival?.(arrival.fromNick ?? '')
  })
  const onTrouble = useEffectEvent((what: keyof Side['troubles']) => {
    if (!isTold.current) hear.onTrouble(side.troubles[what])
    isTold.current = true
  })
  const enter = useEffectEvent(
    (hears: Pick<Parameters<typeof enterChatroom>[0], 'onConnected' | 'onMessages' | 'onTrouble'>) =>
      enterChatroom({
        ...hears,
        ...side.entrance(live),
        ...(isTold.current && { reconnects: true }), // else nobody would notice that this try has failed too
        appKey,
        account: account!,
        token: token!,
        room_id: String(live.room_id),
        chat_addr: listOf(live.chat_addr),
      }),
  )
  // Who has just signed in has no name yet: the record on show is still a guest's.
  const { nick } = side.entrance(live)
  const canEnter = isOpen && !!account && nick !== undefined && !!listOf(live.chat_addr).length
  const { greets } = side
  useEffect(() => {
    if (!canEnter) return
    let isHere = true
    const whileHere =
      <Given extends unknown[]>(heard: (...given: Given) => void) =>
      (...given: Given) =>
        isHere && heard(...given)
    const room = enter({
      onConnected: whileHere(() => onConnected()),
      onMessages: whileHere((more) => onMessages(more)),
      onTrouble: whileHere((what) => onTrouble(what)),
    })
    chatroom.current = room
    return () => {
      isHere = false
      chatroom.current = undefined
      if (!greets) return room.leave()
      room.send({ tip: LEAVES }).catch(() => {})
      setTimeout(room.leave, FAREWELL_MS)
    }
  }, [canEnter, account, nick, live.room_id, visit, greets])

  return {
    messages,
    clear: () => setMessages([]),
    online,
    /** Leaves the room and comes back, as when something is wrong. */
    reenter: () => setVisit((before) => before + 1),
    isEntered: () => !!chatroom.current,
    async send(text: string) {
      append([await chatroom.current!.send({ text })])
    },
  }
}
