import { Linking, NativeModules } from 'react-native'
import type { Push } from './types'

interface PushModule {
  addAlias(alias: string, type: string, done: () => void): void
  deleteAlias(alias: string, type: string, done: () => void): void
  appInfo(take: (deviceToken: string) => void): void
}

/** The push service's own module, in builds that have it. */
const host: { UMPushModule?: PushModule | null } = NativeModules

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
  deleteAlias: (alias, type) => host.UMPushModule?.deleteAlias(alias, type, () => {}),
  appInfo: (take) => host.UMPushModule?.appInfo(take),
  openNotificationSettings: () =>
    void import('expo-application')
      .then(({ applicationId }) =>
        Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
          { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
        ]),
      )
      .catch(() => Linking.openSettings()), // before Android 8 they are part of the app's settings
  onTap: (listener) =>
    notifications(({ addNotificationResponseReceivedListener }) => addNotificationResponseReceivedListener(listener)),
  getMsgInfo: (take) =>
    notifications(({ getLastNotificationResponse }) => {
      const data = getLastNotificationResponse()?.notification.request.content.data
      if (data) take(JSON.stringify(data))
    }),
  delMsgInfo: () => notifications(({ clearLastNotificationResponse }) => clearLastNotificationResponse()),
}
