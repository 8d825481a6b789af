import { onEventObject } from '@/platform/analytics'
import { AppStore } from './AppStore'

/** An analytics event, in the name of the platform and the user that are held now. */
export function track(event: string, details: Record<string, string>) {
  const { appUserInfo, curPlatformName } = AppStore.getState().LoginReducer
  onEventObject(event, {
    KX_Key_SubplatformName: curPlatformName,
    ...(!!appUserInfo?.user_id && { KX_Key_UserID: String(appUserInfo.user_id) }),
    ...details,
  })
}
