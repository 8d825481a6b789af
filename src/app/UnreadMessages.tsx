import { useEffect, useState } from 'react'
import { askNotice, type Notice } from '@/components/buttons/unread'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { NavigationService } from '@/router/NavigationService'
import { AppEvents, onEvent } from '@/utils/AppEvents'
import { int, isOne } from '@/utils/values'

/** Tells the user of unread messages, once the version check of the start is over. */
export function UnreadMessages() {
  const [notice, setNotice] = useState<Notice>()
  useEffect(() => {
    const ask = async () => {
      const told = await askNotice()
      if (told && isOne(told.is_pop_up) && int(told.un_read_num) > 0) setNotice(told)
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
