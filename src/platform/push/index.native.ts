import { Linking, NativeModules } from 'react-native'
import { keyValue } from '../keyValue'
import type { Push } from './types'

interface PushModule {
  addAlias(alias: string, type: string, done: () => void): void
  deleteAlias(alias: string, type: string, done: () => void): void
  appInfo(take: (deviceToken: string) => void): void
  changeBadgeNum?(count: number): void
  /** With it the module keeps the message whose notification was tapped, and tells of the tap by a link. */
  getMsgInfo?(take: (message: string) => void): void
  delMsgInfo(): void
}

/** The push service's own modules, in builds that have them. */
const host: { UMInitModule?: { initUm(): void } | null; UMPushModule?: PushModule | null } = NativeModules

/** The system's own way. Loaded when it is first needed. What fails is left: the app works without messages. */
async function notifications<Result>(call: (module: typeof import('expo-notifications')) => Result) {
  try {
    return await call(await import('expo-notifications'))
  } catch (error) {
    console.warn(error)
  }
}

const WAS_ASKED = 'askedToNotify'

export const push: Push = {
  initUm() {
    if (host.UMInitModule) return host.UMInitModule.initUm() // the service shows its messages itself
    void notifications(({ AndroidImportance, setNotificationChannelAsync }) =>
      setNotificationChannelAsync('default', { name: 'Ovani服务', importance: AndroidImportance.DEFAULT }),
    )
  },
  changeBadgeNum(count) {
    if (host.UMPushModule?.changeBadgeNum) return host.UMPushModule.changeBadgeNum(count)
    void notifications(({ setBadgeCountAsync }) => setBadgeCountAsync(count))
  },
  addAlias: (alias, type) => host.UMPushModule?.addAlias(alias, type, () => {}),
  deleteAlias: (alias, type) => host.UMPushModule?.deleteAlias(alias, type, () => {}),
  appInfo: (take) => host.UMPushModule?.appInfo(take),
  askToNotify() {
    if (!host.UMPushModule) return
    void notifications(async ({ requestPermissionsAsync }) => {
      const [wasAsked] = await keyValue.get([WAS_ASKED]) // Android would ask those who refuse again
      if (wasAsked) return
      await keyValue.set(WAS_ASKED, '1')
      await requestPermissionsAsync()
    })
  },
  openNotificationSettings: () =>
    void import('expo-application')
      .then(({ applicationId }) =>
        Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
          { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
        ]),
      )
      .catch(() => Linking.openSettings()), // before Android 8 they are part of the app's settings
  onTap(listener) {
    if (host.UMPushModule?.getMsgInfo) return () => {}
    const adding = notifications(({ addNotificationResponseReceivedListener: add }) => add(listener))
    return () => void adding.then((subscription) => subscription?.remove())
  },
  getMsgInfo(take) {
    if (host.UMPushModule?.getMsgInfo) return host.UMPushModule.getMsgInfo(take)
    void notifications(({ getLastNotificationResponse }) => {
      const data = getLastNotificationResponse()?.notification.request.content.data
      if (data) take(JSON.stringify(data))
    })
  },
  delMsgInfo() {
    if (host.UMPushModule?.getMsgInfo) return host.UMPushModule.delMsgInfo()
    void notifications(({ clearLastNotificationResponse }) => clearLastNotificationResponse())
  },
}
