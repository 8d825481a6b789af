import { answerOf, LOGIN_EXPIRED, quietly } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { rowsOf } from '@/hooks/rows'
import { toast } from '@/platform/overlays'
import { push } from '@/platform/push'
import { NavigationService } from '@/router/NavigationService'
import type { RouteTable } from '@/router/routes'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { forgetRegion, setPlatform, type RegionalPlatform } from '@/store/setPlatform'
import { track } from '@/store/track'
import type { AppUserInfo } from '@/store/slices/login'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { isSame, listOf, type Id } from '@/utils/values'
import { aliasOf } from './pushAlias'

const login = () => AppStore.getState().LoginReducer

/** The screens that have led to the login, or whose place it has taken. */
function screensBehindLogin() {
  const open = NavigationService.openScreens().slice(1)
  const at = open.findIndex(({ name }) => name === 'HomeLogin')
  const { instead } = (open[at]?.params ?? {}) as RouteTable['HomeLogin']
  return [...open.slice(0, at < 0 ? undefined : at), ...(instead ? [instead] : [])]
}

/** Leaves the login, which may be open already, and nothing of the user who has been here. */
function beginAtLogin(source_page_title_login = '') {
  NavigationService.navigate('HomeLogin', { source_page_title_login, instead: undefined })
  NavigationService.restart(NavigationService.openScreens().slice(-1))
}

/** Nothing of the user who has been here is for the next one, and nobody here reads the messages sent to them. */
function forgetUser() {
  const { user_id } = login().appUserInfo ?? {}
  if (!user_id) return
  push.deleteAlias(...aliasOf(user_id))
  push.changeBadgeNum(0)
  AppStore.dispatch(AppActions.saveGovernmentId(0))
  AppStore.dispatch(AppActions.forgetUser())
}

/** The region on show was another platform's. An account names none of its own, so it is the first of its platform's. */
async function showRegion(platform?: Id) {
  const answer = await quietly(() => CommonApi.getPlatfromList<{ list: RegionalPlatform[] }[]>({ keywords: '' }))
  const region = rowsOf(answer)
    .flatMap(({ list }) => listOf(list))
    .find(({ platform_id }) => isSame(platform_id, platform))
  if (!region || !isSame(login().appUserInfo?.present_platform_id, platform)) return
  setPlatform({ ...region, id: region.platform_id })
  emitEvent(AppEvents.CLOSE_ADVERTISE)
}

/**
 * Whoever was here before, as a guest or until the login ran out, is back where they were. The account brings its own
 * platform, which need not be the one that the guest has looked at.
 */
function enter(user: AppUserInfo, payload?: AppUserInfo) {
  const { user_id: former, present_platform_id: platform } = login().appUserInfo ?? {}
  const isAnother = !!former && !isSame(former, user.user_id)
  toast('登录成功')
  if (isAnother) forgetUser()
  AppStore.dispatch(AppActions.setUserInfo(user))
  AppStore.dispatch(AppActions.setLoginErrCount(0))
  if (user.platform_name) AppStore.dispatch(AppActions.saveCurPlatformName(user.platform_name))
  NavigationService.restart(isAnother ? [] : screensBehindLogin())
  emitEvent(AppEvents.USER_LOGIN_SUCCESS, payload) // what is still open loads again when it is seen
  if (!isSame(platform, user.present_platform_id)) void showRegion(user.present_platform_id)
}

/** The server has accepted the login of an account that has a phone. */
export function logIn(user: AppUserInfo, KX_Key_LoginType: '验证码登录' | '一键登录') {
  AppStore.dispatch(AppActions.setShowRoleSwitch(true))
  track('KX_Event_LoginSuc', { KX_Key_LoginType })
  enter(user, user)
}

/** The server has bound a phone to an account that had none. */
export const logInAfterBinding = (user: AppUserInfo) => enter(user)

/** The user has learnt that the account waits for its platform, and is shown how to reach that. */
export function waitForPlatform({ platform_id, user_status }: { platform_id?: Id; user_status?: Id }) {
  const { user_id, present_platform_id: former } = login().appUserInfo ?? {}
  if (user_id) beginAtLogin()
  forgetUser()
  AppStore.dispatch(AppActions.setUserInfo({ present_platform_id: platform_id, user_status }))
  NavigationService.navigate('ContactPlatform')
  if (isSame(former, platform_id)) return
  forgetRegion() // the platform needn't have one yet
  emitEvent(AppEvents.CLOSE_ADVERTISE)
  void showRegion(platform_id)
}

/** The server has accepted these changes of the user's own data. */
export const changeUser = (change: Pick<AppUserInfo, 'phone' | 'user_name' | 'user_pic'>) =>
  void AppStore.dispatch(AppActions.setUserInfo({ ...login().appUserInfo, ...change }))

/** Asks the server to end the login. One that has expired is ended as well. */
export async function endLogin() {
  const answer = await CommonApi.loginOut()
  return LOGIN_EXPIRED.includes(answer.code) ? { ...answer, code: 200 } : answer
}

/** With the account its login is gone, however the logout after it ends. */
export async function deleteAccount() {
  const answer = await CommonApi.unRegister()
  if (answer.code === 200) await answerOf(CommonApi.loginOut())
  return answer
}

/** The login has ended at the server: the user becomes a guest of the same platform. */
export function logOut() {
  forgetUser()
  AppStore.dispatch(AppActions.setUserInfo({ present_platform_id: login().appUserInfo?.present_platform_id }))
  emitEvent(AppEvents.USER_LOGOUT_SUCCESS)
  beginAtLogin('设置')
}
