import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import { Storage } from '@/utils/Storage'
import type { Id } from '@/utils/values'
import { slice } from '../slice'

/** The user as the server answers a login. A guest and a user who has logged out keep only the platform. */
export interface AppUserInfo {
  present_platform_id?: Id
  user_id?: Id
  user_token?: string
  user_name?: string
  user_pic?: string
  phone?: string
  platform_name?: string
  is_new_user?: Id
  /** Signs the one-to-one chat in. */
  tx_im_user_sign?: string
  wy_cloud_accid?: string
  wy_cloud_token?: string
  is_bind_phone?: Id
  /** 2: the account waits for its platform. */
  user_status?: Id
}

/** Where a link from outside leads. */
export interface DeepLink {
  routeName: string
  param: Record<string, string | undefined>
}

const shareLinks = (domain: string) => ({
  shareDomainUrl: domain,
  shareBaseLink: `${domain || AppConfig.RELEASE_URL}/api/H5Index/index#/`,
  shareActivityLink: `${domain || AppConfig.RELEASE_URL}/api/ActiveH5/activeH5#/`,
})

const initial = {
  appUserInfo: null as AppUserInfo | null,
  platform_id: '',
  imAppKey: settings.chatroomKey,
  /** The authority account of the local news; 0 = none. */
  governmentId: 0 as Id,
  isLogin: false,
  usersource: 1,
  /** True until the shell has read the stored login: requests are cancelled while it does. */
  readStorageStatus: true,
  /** 1 while an expired login has opened the login screen, so that a burst of answers opens it once. */
  loginErrCount: 0,
  /** The push service's. */
  deviceToken: '',
  /** The last link, until its invitation has reached the server. */
  h5LinkPath: {} as Partial<DeepLink>,
  ...shareLinks(''),
  curPlatformName: settings.defaultPlatformName,
  /** The installed version is not newer than the released one. */
  appUploadStoreStatus: false,
  /** Where the time of the last location prompt is stored, and after how many milliseconds it may come again. */
  permissions: { permissionsTimeout: 172800000, permissionsLocation: 'LOCATION' },
  /** The recruitment line may offer, once, to switch the user's identity. */
  showRoleSwitch: false,
}

type Login = typeof initial

export const loginCases = {
  // Stored as well: whoever asks the storage right after a login must find it.
  setUserInfo: (_: Login, appUserInfo: AppUserInfo | null) => {
    Storage.save('AppUserInfo', appUserInfo)?.catch(console.warn)
    return { appUserInfo }
  },
  save_cur_platform_name: (_: Login, curPlatformName: string) => {
    Storage.save('curPlatformName', curPlatformName)?.catch(console.warn)
    return { curPlatformName }
  },
  save_government_id: (_: Login, governmentId: Id) => ({ governmentId }),
  readStorageStatus: (_: Login, readStorageStatus: boolean) => ({ readStorageStatus }),
  /** What the last run has stored. */
  storedLogin: (_: Login, stored: Partial<Login>) => stored,
  setLoginErrCount: (_: Login, loginErrCount: number) => ({ loginErrCount }),
  setDeviceToken: (_: Login, deviceToken: string) => ({ deviceToken }),
  setH5LinkPath: (_: Login, h5LinkPath: Partial<DeepLink>) => ({ h5LinkPath }),
  setShareDomainUrl: (_: Login, domain: string) => shareLinks(domain),
  setAppUploadStoreStatus: (_: Login, appUploadStoreStatus: boolean) => ({ appUploadStoreStatus }),
  setShowRoleSwitch: (_: Login, showRoleSwitch: boolean) => ({ showRoleSwitch }),
}

export const LoginReducer = slice(initial, loginCases)
