import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { ChatApi } from '../../api/ChatApi'
import { answerOf } from '../../api/client/ApiClient'
import { CommonApi } from '../../api/CommonApi'
import { useAppEvent } from '../../hooks/useAppEvent'
import { push } from '../../platform/push'
import { system } from '../../platform/system'
import { NavigationService } from '../../router/NavigationService'
import { AppActions } from '../../store/AppActions'
import { AppStore } from '../../store/AppStore'
import { useAppState } from '../../store/useAppState'
import { color } from '../../styles'
import { AppEvents } from '../../utils/AppEvents'
import { SW } from '../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../utils/values'
import { PictureButton } from './PictureButton'

const BELLS = {
  1: { picture: '/LocalInformation/message.png', width: 46 },
  2: { picture: '/home/messageWhite.png', width: 46 },
  3: { picture: '/home/News/message2x.png', width: 42 },
}

/** For a light ground, a coloured one, or the open platform's home. */
export type BellType = keyof typeof BELLS

/** The way to the message centre. Every screen of the stack may have one, so what is unread stands in the store. */
export function MessageBell({ imgType = 1 }: { imgType?: BellType }) {
  const hasDot = useAppState(({ EventReducer }) => EventReducer.is_message === 1)
  useEffect(() => void refresh(), [])
  useAppEvent(AppEvents.UPDATE_PAGE, refresh)
  useAppEvent(AppEvents.UPDATE_MSG, refresh)
  useAppEvent(AppEvents.ON_SESSIONS, () => void Promise.all([refreshChats(), refreshBadge()]))

  return (
    <View style={imgType === 3 && styles.apart}>
      <PictureButton
        {...BELLS[imgType]}
        label={hasDot ? '消息，有未读' : '消息'}
        onPress={() => NavigationService.navigate('HomeMsg')}
      />
      {hasDot && <View style={styles.dot} />}
    </View>
  )
}

/** A guest's request would be refused, and the refusal opens the login screen. */
async function askAsUser<Data>(ask: () => Promise<{ code: Id; data: Data | null }>) {
  if (!AppStore.getState().LoginReducer.appUserInfo?.user_token) return null
  const answer = await answerOf(ask())
  return answer?.code === 200 ? answer.data : null
}

async function refresh() {
  const all = await askAsUser(() => CommonApi.getUnreadNum<{ is_unread: Id }>())
  if (!all) return
  const flag = isOne(all.is_unread) ? 1 : 2
  AppStore.dispatch(AppActions.checkNewMessage(flag))
  AppStore.dispatch(AppActions.checkIsRead(flag))
}

async function refreshChats() {
  const chats = await askAsUser(() => CommonApi.getUnreadNum<{ is_unread: Id }>({ type: 2 }))
  if (!chats) return
  const { is_unread } = AppStore.getState().EventReducer
  AppStore.dispatch(AppActions.checkNewMessage(int(chats.is_unread) > 0 ? 1 : is_unread))
}

async function refreshBadge() {
  if (system !== 'android') return
  const notice = await askAsUser(() => ChatApi.messageGetMessageNoticeInfo<{ un_read_num: Id }>())
  if (notice) push.changeBadgeNum(int(notice.un_read_num) || 0)
}

const styles = StyleSheet.create({
  apart: { marginLeft: SW(15) },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: SW(13),
    height: SW(13),
    borderRadius: SW(7),
    backgroundColor: color.littleRed,
    pointerEvents: 'none',
  },
})
