import { useEffect, useState } from 'react'
import { ChatApi } from '../api/ChatApi'
import { ConfirmDialog } from '../components/dialogs/ConfirmDialog'
import { push } from '../platform/push'
import { system } from '../platform/system'
import { NavigationService } from '../router/NavigationService'
import { AppStore } from '../store/AppStore'
import { AppEvents, onEvent } from '../utils/AppEvents'
import { int, type Id } from '../utils/values'

interface Notice {
  is_pop_up: Id
  un_read_num: Id
  friend_num: Id
}

/** Tells the user of unread messages, once the version check of the start is over. */
export function UnreadMessages() {
  const [notice, setNotice] = useState<Notice>()
  useEffect(() => {
    const ask = async () => {
      // A guest's request would be refused, and the refusal opens the login screen.
      if (!AppStore.getState().LoginReducer.appUserInfo?.user_token) return
      const answer = await ChatApi.messageGetMessageNoticeInfo<Notice | null>().catch(() => null)
      if (!answer?.data) return
      const unread = int(answer.data.un_read_num)
      if (system === 'android') push.changeBadgeNum(unread)
      if (int(answer.data.is_pop_up) === 1 && unread > 0) setNotice(answer.data)
    }
    return onEvent(AppEvents.END_OF_UPDATE_PROMPT, () => void setTimeout(ask, 1000))
  }, [])

  if (!notice) return null
  const close = () => setNotice(undefined)
  return (
    <ConfirmDialog
      modalVisible
      title={`共有${notice.friend_num}个人给你发来了${notice.un_read_num}条消息，要去看看么？`}
      cancleText="稍后"
      sureText="去看看"
      clickCancel={close}
      clickSure={() => {
        close()
        NavigationService.navigate('HomeMsg')
      }}
    />
  )
}
