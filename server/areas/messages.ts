import { ChatApi } from '../../src/api/ChatApi'
import { CommonApi } from '../../src/api/CommonApi'
import { serveUser } from '../answers'
import { region, timeOf } from '../region'
import type { User } from '../region/users'

/** For each chat that has some, how many messages came after the user's last. */
const unreadInChats = (user: User) =>
  region.messages
    .filter(({ person_ids }) => person_ids?.includes(user.id))
    .map(({ messages = [] }) => messages.length - 1 - messages.findLastIndex(({ person_id }) => person_id === user.id))
    .filter((count) => count > 0)

/** Those of the last two days. */
const unreadNotices = (user: User) =>
  region.messages.filter(
    ({ kind, person_id = user.id, at }) =>
      kind === 'notice' && person_id === user.id && at && timeOf(at) > timeOf('-2d'),
  )

const unreadCount = (user: User) => unreadInChats(user).reduce((sum, count) => sum + count, unreadNotices(user).length)

// Type 2 counts the chats; without a type it is a flag for all messages.
serveUser(CommonApi.getUnreadNum, ({ type }, user) => {
  if (type === '2') return { is_unread: unreadInChats(user).length }
  return { is_unread: unreadCount(user) ? 1 : 2 }
})

// The town's platform doesn't greet its users with a prompt.
serveUser(ChatApi.messageGetMessageNoticeInfo, (_, user) => ({
  un_read_num: unreadCount(user),
  friend_num: unreadInChats(user).length,
  is_pop_up: 2,
}))
