import { Refusal } from '../answers'
import { chatCard } from './chatCards'
import { now } from '../clock'
import { relay } from '../besides/im'
import { note } from '../notes'
import { photo } from '../pictures/photo'
import { authorRecord } from '../records/people'
import { region, timeOf, type Fact } from '../region'
import { sampleUser, type User } from '../region/users'

/** What the app sends as a message's `content`. */
export interface Body {
  content?: unknown
  extend?: object
}

export interface Message {
  senderId: number
  /** `send_time` is in milliseconds. */
  body: Body & { msg_id: number; send_time: number }
}

/** The conversation of two users; its id is the app's `bind_id`. */
interface Chat {
  id: number
  personIds: number[]
  /** The oldest first. */
  messages: Message[]
  /** By the reader's id. */
  unread: Map<number, number>
  /** By the id of who deleted the conversation: how many messages it had then. The other one keeps them. */
  deleted: Map<number, number>
  /** Somebody has written since the server started. */
  isLive?: boolean
}

let lastMessageId = 0

type Said = NonNullable<Fact<'messages'>['messages']>[number]

/** Each picture is a message of its own. */
function contentsOf({ text, photos, card, record_id }: Said, chatId: number) {
  if (photos) return photos.map((name) => ({ msgType: '2', content: photo(name, chatId) }))
  if (card) return [{ msgType: '3', ...chatCard(card, record_id) }]
  return [{ msgType: '1', content: text }]
}

function messagesOf(said: Said, chatId: number, personIds: number[]): Message[] {
  const from = authorRecord(said.person_id)
  const to = authorRecord(personIds.find((id) => id !== from.user_id)!)
  const sides = { ...from, user_id: String(from.user_id), to_user_id: String(to.user_id), to_user_name: to.user_name }
  return contentsOf(said, chatId).map(({ content, ...kind }) => ({
    senderId: from.user_id,
    body: {
      content,
      extend: said.bare ? undefined : { ...sides, fromType: '0', isRead: 'false', ...kind },
      msg_id: ++lastMessageId,
      send_time: timeOf(said.at),
    },
  }))
}

// In the town's own chats, unread is what came after a person's last message.
const chats: Chat[] = region.messages.flatMap(({ id, person_ids: personIds, messages: said = [] }) => {
  if (!personIds) return []
  const messages = said.flatMap((one) => messagesOf(one, id, personIds))
  const since = (reader: number) => messages.length - 1 - messages.findLastIndex((one) => one.senderId === reader)
  const unread = new Map(personIds.map((reader) => [reader, since(reader)]))
  return { id, personIds, messages, unread, deleted: new Map() }
})

/** Too long for the town's files: two who count crates, a message a minute. */
function longChat(id: number, personIds: number[], length: number): Chat {
  const said = Array.from({ length }, (_, at) => ({
    person_id: personIds[at % 2],
    at: `-${length - at}m`,
    text: `第${at + 1}箱${at % 2 ? '收到了' : '装好了'}`,
  }))
  const messages = said.flatMap((one) => messagesOf(one, id, personIds))
  return { id, personIds, messages, unread: new Map(), deleted: new Map() }
}

chats.push(longChat(6100, [sampleUser('shopStaff').id, sampleUser('carOwner').id], 1000))
note('chats', 6100, 'shopStaff and carOwner: a thousand messages')

export const chatsOf = (user: User) => chats.filter(({ personIds }) => personIds.includes(user.id))

export const unreadIn = (chat: Chat, user: User) => chat.unread.get(user.id) ?? 0

/** What the user hasn't deleted. */
export const historyOf = (chat: Chat, user: User) => chat.messages.slice(chat.deleted.get(user.id) ?? 0)

export function deleteChat(chat: Chat, user: User) {
  chat.deleted.set(user.id, chat.messages.length)
  chat.unread.delete(user.id)
}

/** Begins it if there is none. */
export function chatBetween(one: User, other: User) {
  if (one.id === other.id) throw new Refusal(2000, '不能给自己发消息')
  const known = chatsOf(one).find(({ personIds }) => personIds.includes(other.id))
  if (known) return known
  const chat: Chat = {
    id: Math.max(...chats.map(({ id }) => id)) + 1,
    personIds: [one.id, other.id],
    messages: [],
    unread: new Map(),
    deleted: new Map(),
  }
  chats.push(chat)
  return chat
}

/** Both users get it, the sender too. Who that is, the server says, whatever the body claims. */
export function sendMessage(from: User, to: User, { content, extend }: Body = {}) {
  if (!content || (typeof content === 'string' && !content.trim())) throw new Refusal(2000, '消息内容不能为空')
  const chat = chatBetween(from, to)
  chat.unread.set(to.id, unreadIn(chat, to) + 1)
  chat.isLive = true
  // Phones keep their histories when this server starts anew: an id must not come a second time.
  lastMessageId = Math.max(lastMessageId + 1, Date.now())
  const body = {
    content,
    extend: { ...extend, user_id: String(from.id), to_user_id: String(to.id) },
    msg_id: lastMessageId,
    send_time: now(),
  }
  chat.messages.push({ senderId: from.id, body })
  relay(to.id, { content: JSON.stringify(body), flow: 'in' })
  relay(from.id, { content: JSON.stringify(body), flow: 'out' })
}
