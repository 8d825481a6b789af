import { NativeModules } from 'react-native'
import type { Push } from './types'

/** The push service's own module, in builds that have it. */
const host: { UMPushModule?: { addAlias(alias: string, type: string, done: () => void): void } | null } = NativeModules

// Loaded when it is first needed. What fails is left: the app works without messages.
const notifications = (use: (module: typeof import('expo-notifications')) => unknown) =>
  void import('expo-notifications').then(use).catch(console.warn)

export const push: Push = {
  initUm: () =>
    notifications(({ AndroidImportance, setNotificationChannelAsync }) =>
      setNotificationChannelAsync('default', { name: 'Ovani服务', importance: AndroidImportance.DEFAULT }),
    ),
  changeBadgeNum: (count) => notifications(({ setBadgeCountAsync }) => setBadgeCountAsync(count)),
  addAlias: (alias, type) => host.UMPushModule?.addAlias(alias, type, () => {}),
  onTap: (listener) =>
    notifications(({ addNotificationResponseReceivedListener }) => addNotificationResponseReceivedListener(listener)),
  getMsgInfo: (take) =>
    notifications(({ getLastNotificationResponse }) => {
      const data = getLastNotificationResponse()?.notification.request.content.data
      if (data) take(JSON.stringify(data))
    }),
  delMsgInfo: () => notifications(({ clearLastNotificationResponse }) => clearLastNotificationResponse()),
}
