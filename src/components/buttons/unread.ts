/*
 * Fetches unread counts and passes them to the store and, on Android, to the app's icon. The
 * requests share one helper that gives null without a login, after a failed request or for a code
 * other than 200. On null the callers stop, so the store and the badge keep what they had.
 */
import { ChatApi } from '@/api/ChatApi'
import { inPassing } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { push } from '@/platform/push'
import { system } from '@/platform/system'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { int, isOne, type Id } from '@/utils/values'

async function askAsUser<Data>(ask: () => Promise<{ code: Id; data: Data | null }>) {
  // Without a token no request goes out at all.
  if (!AppStore.getState().LoginReducer.appUserInfo?.user_token) return null
  const answer = await inPassing(ask)
  return answer?.code === 200 ? answer.data : null
}

export async function refreshUnread() {
  const all = await askAsUser(() => CommonApi.getUnreadNum<{ is_unread: Id }>())
  if (!all) return
  // The store's flags use 1 for unread and 2 for none. One answer sets both.
  const flag = isOne(all.is_unread) ? 1 : 2
  AppStore.dispatch(AppActions.checkNewMessage(flag))
  AppStore.dispatch(AppActions.checkIsRead(flag))
}

export async function refreshChats() {
  const chats = await askAsUser(() => CommonApi.getUnreadNum<{ is_unread: Id }>({ type: 2 }))
  if (!chats) return
  const { is_unread } = AppStore.getState().EventReducer
  // Unread chats set the mark, but their absence must not clear it while something else is unread.
  // With 0 chats and a stored `is_unread` of 1 the flag stays 1; with 3 chats it is 1 in either
  // case.
  AppStore.dispatch(AppActions.checkNewMessage(int(chats.is_unread) > 0 ? 1 : is_unread))
}

export interface Notice {
  is_pop_up: Id
  un_read_num: Id
  friend_num: Id
}

/** Asks how many messages are unread, and shows that on the app's icon. */
export async function askNotice() {
  const notice = await askAsUser(() => ChatApi.messageGetMessageNoticeInfo<Notice>())
  // A count that is not a number becomes 0.
  if (notice && system === 'android') push.changeBadgeNum(int(notice.un_read_num) || 0)
  return notice
}

/** For who needs nothing but the icon's count, which only Android has. */
export async function refreshBadge() {
  if (system === 'android') await askNotice()
}
