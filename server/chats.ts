import { Refusal } from './answers'
import { now } from './clock'
import { relay } from './im'
import { region, timeText } from './region'
import type { User } from './region/users'

/** What the app sends as a message's `content`. */
export interface Body {
  content?: unknown
  extend?: object
}

/** The conversation of two users; its id is the app's `bind_id`. */
interface Chat {
  id: number
  personIds: number[]
  /** By the reader's id. */
  unread: Map<number, number>
  /** Somebody has written since the server started. */
  isLive?: boolean
}

// In the town's own chats, unread is what came after a person's last message.
const chats: Chat[] = region.messages.flatMap(({ id, person_ids: personIds, messages = [] }) => {
  if (!personIds) return []
  const since = (reader: number) => messages.length - 1 - messages.findLastIndex((one) => one.person_id === reader)
  return { id, personIds, unread: new Map(personIds.map((reader) => [reader, since(reader)])) }
})

export const chatsOf = (user: User) => chats.filter(({ personIds }) => personIds.includes(user.id))

export const unreadIn = (chat: Chat, user: User) => chat.unread.get(user.id) ?? 0

/** Begins it if there is none. */
function chatBetween(one: User, other: User) {
  const known = chatsOf(one).find(({ personIds }) => personIds.includes(other.id))
  if (known) return known
  const chat: Chat = {
    id: Math.max(...chats.map(({ id }) => id)) + 1,
    personIds: [one.id, other.id],
    unread: new Map(),
  }
  chats.push(chat)
  return chat
}

let lastMessageId = 0

/** Both users get it, the sender too. Who that is, the server says, whatever the body claims. */
export function sendMessage(from: User, to: User, { content, extend }: Body = {}) {
  if (from.id === to.id) throw new Refusal(2000, '不能给自己发消息')
  if (!content) throw new Refusal(2000, '消息内容不能为空')
  const chat = chatBetween(from, to)
  chat.unread.set(to.id, unreadIn(chat, to) + 1)
  chat.isLive = true
  const body = JSON.stringify({
    content,
    extend: { ...extend, user_id: String(from.id), to_user_id: String(to.id) },
    msg_id: ++lastMessageId,
    send_time: timeText(now()),
  })
  relay(to.id, { content: body, flow: 'in' })
  relay(from.id, { content: body, flow: 'out' })
}
