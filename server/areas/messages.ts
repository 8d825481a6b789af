import { ChatApi } from '../../src/api/ChatApi'
import { CommonApi } from '../../src/api/CommonApi'
import { Refusal, serveUser } from '../answers'
import { chatsOf, sendMessage, unreadIn, type Body } from '../chats'
import { byId, region, timeOf } from '../region'
import type { User } from '../region/users'

const unreadChats = (user: User) => chatsOf(user).filter((chat) => unreadIn(chat, user))

/** Those of the last two days. */
const unreadNotices = (user: User) =>
  region.messages.filter(
    ({ kind, person_id = user.id, at }) =>
      kind === 'notice' && person_id === user.id && at && timeOf(at) > timeOf('-2d'),
  )

const unreadCount = (user: User) => unreadChats(user).reduce((sum, chat) => sum + unreadIn(chat, user), unreadNotices(user).length)

// Type 2 counts the chats; without a type it is a flag for all messages.
serveUser(CommonApi.getUnreadNum, ({ type }, user) => {
  if (type === '2') return { is_unread: unreadChats(user).length }
  return { is_unread: unreadCount(user) ? 1 : 2 }
})

// The prompt is for what was really written, or it would greet the sample users at every start.
serveUser(ChatApi.messageGetMessageNoticeInfo, (_, user) => ({
  un_read_num: unreadCount(user),
  friend_num: unreadChats(user).length,
  is_pop_up: unreadChats(user).some(({ isLive }) => isLive) ? 1 : 2,
}))

serveUser(ChatApi.sendMessage, ({ to_user_id, content }, user) => {
  const peer = byId(region.people, to_user_id)
  if (peer.id === user.id) throw new Refusal(2000, '不能给自己发消息')
  const body = content as unknown as Body | undefined
  if (!body?.content) throw new Refusal(2000, '消息内容不能为空')
  sendMessage(user, peer, body)
})

serveUser(ChatApi.editMessageReadStatus, ({ band_id }, user) => void byId(chatsOf(user), band_id).unread.delete(user.id))
