import { ChatApi } from '../../src/api/ChatApi'
import { CommonApi } from '../../src/api/CommonApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import { chatsOf, deleteChat, historyOf, sendMessage, unreadIn, type Body } from '../chats'
import { control } from '../controls'
import { photo } from '../pictures/photo'
import { authorRecord } from '../records/people'
import { byId, region, timeOf } from '../region'
import { sampleUser, type Role, type User } from '../region/users'

const unreadChats = (user: User) => chatsOf(user).filter((chat) => unreadIn(chat, user))

/** The ids of the users who have read their notices. */
const upToDate = new Set<number>()

/** Those of the last two days. */
const unreadNotices = (user: User) =>
  region.messages.filter(
    ({ kind, person_id = user.id, at }) =>
      kind === 'notice' && person_id === user.id && at && timeOf(at) > timeOf('-2d') && !upToDate.has(user.id),
  )

const unreadCount = (user: User) =>
  unreadChats(user).reduce((sum, chat) => sum + unreadIn(chat, user), unreadNotices(user).length)

// Type 2 counts the chats; without a type it is a flag for all messages.
serveUser(CommonApi.getUnreadNum, ({ type }, user) => {
  if (type === '2') return { is_unread: unreadChats(user).length }
  return { is_unread: unreadCount(user) ? 1 : 2 }
})

/** A count's field, and the `module` of the notices that it counts. */
const COUNTED = {
  news: 'news',
  hand: 'secondhand',
  car: 'rides',
  deliver: 'errands',
  job: 'jobs',
  house: 'homes',
  family: 'services',
  friend: 'circle',
  shop: 'shops',
  welfare: 'benefits',
  service: 'experts',
  content: 'content',
  system: 'system',
}

serveUser(CommonApi.getModularUnreadNum, (_, user) => {
  const countOf = (module: string) => unreadNotices(user).filter((notice) => notice.module === module).length
  return Object.fromEntries(Object.entries(COUNTED).map(([field, module]) => [field, countOf(module)]))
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

// The prompt is for what was really written, or it would greet the sample users at every start.
serveUser(ChatApi.messageGetMessageNoticeInfo, (_, user) => ({
  un_read_num: unreadCount(user),
  friend_num: unreadChats(user).length,
  is_pop_up: unreadChats(user).some(({ isLive }) => isLive) ? 1 : 2,
}))

serveUser(ChatApi.sendMessage, ({ to_user_id, content }, user) =>
  sendMessage(user, byId(region.people, to_user_id), content as Body),
)

serveUser(
  ChatApi.editMessageReadStatus,
  ({ band_id }, user) => void byId(chatsOf(user), band_id).unread.delete(user.id),
)

const roles = region.people.flatMap(({ role }) => role ?? [])

function userAs(role: Role) {
  if (!roles.includes(role)) throw new Refusal(400, `Expected one of ${roles.join(', ')}`)
  return sampleUser(role)
}

const buyerFirst = ['buyer', ...roles.filter((role) => role !== 'buyer')]

control<{ from: Role; to: Role; text: string }>('message', {
  title: 'Deliver a chat message',
  hint: 'It shows at the bell at once, and in a prompt at the next start.',
  fields: { from: roles, to: buyerFirst, text: '您好，您要的货到了' },
  run({ from, to, text }) {
    const sender = userAs(from)
    const extend = { user_name: sender.nickname, user_pic: photo('头像', sender.id), msgType: '1', isRead: 'false' }
    sendMessage(sender, userAs(to), { content: text, extend })
  },
})

control<{ user: Role }>('read', {
  title: "Mark all of a user's messages as read",
  hint: 'The bell shows it after a reload.',
  fields: { user: buyerFirst },
  run(order) {
    const user = userAs(order.user)
    upToDate.add(user.id)
    for (const chat of chatsOf(user)) chat.unread.delete(user.id)
  },
})
