// The browser's stand-in is a socket to the local server: the login names the room, "welcome" comes back. Then each side
// writes as it likes; what has an `id` is asked, and answered under the same.
import { REFUSED, WELCOME } from '../im/standIn'
import type { Chatroom, EnterChatroom, RoomMessage } from './types'

const FIRST_PAUSE_MS = 1000
const LONGEST_PAUSE_MS = 30_000

/** The rooms that this page has been in. What was said there before is told once. */
const known = new Set<string>()

interface Reply {
  online: number
  message: RoomMessage
}

export const enterChatroom: EnterChatroom = (entrance) => {
  const { account, token, room_id, chat_addr, nick, onConnected, onMessages, onTrouble } = entrance
  let socket: WebSocket
  let retry: ReturnType<typeof setTimeout> | undefined
  let lastId = 0
  const asked = new Map<number, { resolve(reply: Reply): void; reject(reason: Error): void }>()

  function connect(pause: number) {
    socket = new WebSocket(chat_addr[0])
    socket.onopen = () =>
      socket.send(JSON.stringify({ userId: account, userSig: token, room_id, nick, isBack: known.has(room_id) }))
    socket.onmessage = ({ data }) => {
      if (data === WELCOME) {
        pause = FIRST_PAUSE_MS
        known.add(room_id)
        return onConnected()
      }
      const { id, messages, ...reply } = JSON.parse(data)
      if (messages) return onMessages(messages)
      asked.get(id)?.resolve(reply)
      asked.delete(id)
    }
    socket.onclose = ({ code }) => {
      for (const { reject } of asked.values()) reject(new Error('The chatroom is gone'))
      asked.clear()
      if (code === REFUSED) return onTrouble('error')
      if (!entrance.reconnects) return onTrouble('disconnected')
      onTrouble('reconnecting')
      retry = setTimeout(() => connect(Math.min(2 * pause, LONGEST_PAUSE_MS)), pause)
    }
  }
  connect(FIRST_PAUSE_MS)

  const ask = (question: object) =>
    new Promise<Reply>((resolve, reject) => {
      if (socket.readyState !== WebSocket.OPEN) return reject(new Error('The chatroom is not connected'))
      asked.set(++lastId, { resolve, reject })
      socket.send(JSON.stringify({ ...question, id: lastId }))
    })
  return {
    countOnline: async () => (await ask({})).online,
    send: async (message) => (await ask({ message })).message,
    leave() {
      clearTimeout(retry)
      socket.onclose = null
      socket.close()
    },
  } satisfies Chatroom
}
