import { ChatApi } from '@/api/ChatApi'
import { CommonApi } from '@/api/CommonApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import {
  chatBetween,
  chatsOf,
  deleteChat,
  historyOf,
  sendMessage,
  unreadIn,
  type Body,
  type Message,
} from '../state/chats'
import { control } from '../controls'
import { cut, letIn } from '../besides/im'
import { note } from '../notes'
import { markSeen, unseenNotices } from '../state/notices'
import { authorRecord, userNamed } from '../records/people'
import { byId, region } from '../region'
import type { Role, User } from '../region/users'
import { answerItself, sendText } from '../state/replies'

const unreadChats = (user: User) => chatsOf(user).filter((chat) => unreadIn(chat, user))

// Type 2 counts the chats; without a type it is a flag for all messages.
serveUser(CommonApi.getUnreadNum, ({ type }, user) => {
  if (type === '2') return { is_unread: unreadChats(user).length }
  return { is_unread: unreadChats(user).length || unseenNotices(user).length ? 1 : 2 }
})

serveUser(ChatApi.getUserFriendList, (_, user) => {
  const rows = chatsOf(user).flatMap((chat) => {
    const last = historyOf(chat, user).at(-1)
    if (!last) return []
    const peer = authorRecord(chat.personIds.find((id) => id !== user.id)!)
    return {
      band_id: chat.id,
      user_id: user.id,
      to_user_id: peer.user_id,
      to_user_name: peer.user_name,
      to_user_pic: peer.user_pic,
      un_read_num: unreadIn(chat, user),
      content: last.body,
    }
  })
  return new TopLevel({ list: rows.sort((a, b) => b.content.send_time - a.content.send_time) })
})

serveUser(ChatApi.delUserFriende, ({ band_id }, user) => deleteChat(byId(chatsOf(user), band_id), user))

// What people have sent, without the notices. The prompt is for what was really written, or it would greet the sample
// users at every start.
serveUser(ChatApi.messageGetMessageNoticeInfo, (_, user) => ({
  un_read_num: unreadChats(user).reduce((sum, chat) => sum + unreadIn(chat, user), 0),
  friend_num: unreadChats(user).length,
  is_pop_up: unreadChats(user).some(({ isLive }) => isLive) ? 1 : 2,
}))

const chatWith = (user: User, peerId: string) => chatBetween(user, byId(region.people, peerId))

serveUser(ChatApi.messageBindTxFriend, ({ to_user_id }, user) => ({ bind_id: chatWith(user, to_user_id).id }))

const BATCH = 10

const newestOf = (messages: Message[]) => messages.slice(-BATCH).reverse()

/** With its sender's name and picture of today: who has deleted their account has neither any more. */
function withSender({ senderId, body }: Message) {
  const { user_name, user_pic } = authorRecord(senderId)
  return body.extend ? { ...body, extend: { ...body.extend, user_name, user_pic } } : body
}

const listFor = (user: User, messages: Message[]) =>
  new TopLevel({
    list: messages.map((one) => ({ is_login_user: one.senderId === user.id ? 1 : 2, content: withSender(one) })),
  })

// All that follow `last_id`, the oldest first; after 0 only the newest, and the other way round.
serveUser(ChatApi.getUserLastMessageInfo, ({ to_user_id, last_id }, user) => {
  const newer = historyOf(chatWith(user, to_user_id), user).filter(({ body }) => body.msg_id > Number(last_id))
  return listFor(user, Number(last_id) ? newer : newestOf(newer))
})

serveUser(ChatApi.getUserBeforeMessageInfo, ({ to_user_id, first_id }, user) => {
  const older = historyOf(chatWith(user, to_user_id), user).filter(({ body }) => body.msg_id < Number(first_id))
  return listFor(user, newestOf(older))
})

note('chats', '刷单', 'is a sensitive word')
serveUser(CommonApi.filterSensitiveWords, ({ content }) => ({ result: /刷单|赌博/.test(content) ? 1 : 2 }))

serveUser(ChatApi.sendMessage, ({ to_user_id, band_id, content }, user) => {
  const peer = byId(region.people, to_user_id)
  const chat = chatBetween(user, peer)
  if (chat.id !== Number(band_id)) throw new Refusal(2000, '会话不存在')
  sendMessage(user, peer, content as Body)
  answerItself(user, peer)
})

serveUser(
  ChatApi.editMessageReadStatus,
  ({ band_id }, user) => void byId(chatsOf(user), band_id).unread.delete(user.id),
)

const roles = region.people.flatMap(({ role }) => role ?? [])

const buyerFirst = ['buyer', ...roles.filter((role) => role !== 'buyer')]

control<{ from: Role; to: Role; text: string }>('message', {
  group: 'chats',
  title: 'Deliver a chat message',
  hint: 'It shows at the bell at once, and in a prompt at the next start.',
  fields: { from: roles, to: buyerFirst, text: '您好，您要的货到了' },
  run: ({ from, to, text }) => sendText(userNamed(from), userNamed(to), text),
})

control<{ user: Role; away: boolean }>('connection', {
  group: 'chats',
  title: "Break a user's connection for live messages off, or allow it again",
  hint: 'Requests still get through. The app tries again by itself, after pauses that grow to 30 seconds.',
  fields: { user: buyerFirst, away: true },
  run: ({ user, away }) => (away ? cut : letIn)(userNamed(user).id),
})

control<{ user: Role }>('read', {
  group: 'chats',
  title: "Mark all of a user's messages as read",
  hint: 'The bell shows it after a reload.',
  fields: { user: buyerFirst },
  run(order) {
    const user = userNamed(order.user)
    markSeen(user)
    for (const chat of chatsOf(user)) chat.unread.delete(user.id)
  },
})
