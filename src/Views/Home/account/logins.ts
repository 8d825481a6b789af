/*
 * Sends the logins to the server and acts on the answers. Code, QQ and WeChat logins all pass
 * through `handleLogin`, which logs the user in, sends them on to bind a phone, offers contact
 * with the platform or tells the failure. The one-tap login takes a detour: `phoneLogin` starts
 * it, and `takeOneTapResult` receives a phone and code that go through `codeLogin` like typed
 * ones.
 */
import { answerOf, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { oneTap } from '@/platform/oneTap'
import { $popRef, toast } from '@/platform/overlays'
import { permissions } from '@/platform/permissions'
import { SocialApp } from '@/platform/share/types'
import type { AuthApp } from '@/platform/socialAuth/types'
import { system } from '@/platform/system'
import { NavigationService } from '@/router/NavigationService'
import { AppStore } from '@/store/AppStore'
import type { AppUserInfo } from '@/store/slices/login'
import { track } from '@/store/track'
import type { Id } from '@/utils/values'
import { withWaiting } from '@/utils/waiting'
import { authorise } from './authorise'
import { logIn, waitForPlatform } from './session'

/** The user, or of a refused login whatever is known of the account. */
type Account = (AppUserInfo & { platform_id?: Id }) | null
type Proof = { phone?: string; verify_code?: string }
/**
 * Taken from `logIn` itself, so the names used for tracking are kept in one place.
 */
type LoginType = Parameters<typeof logIn>[1]

/**
 * A function, not a constant, because the platform on show can change between logins; it is empty
 * if none is known.
 */
const platform = () => ({ platform_id: AppStore.getState().LoginReducer.appUserInfo?.present_platform_id ?? '' })
const from = () => ({ system_version: system, ...platform() })

const NO_SHOP = { log_id: '', shop_id: '', shop_type: '' }

export const codeLogin = ({ phone, verify_code }: Proof, loginType: LoginType = '验证码登录') =>
  handleLogin(() => CommonApi.appLogin({ phone, verify_code, ...NO_SHOP, ...from() }), loginType)

/**
 * Without a grant nothing is sent, as `authorise` has already told the user.
 */
export async function socialLogin(app: AuthApp) {
  const grant = await authorise(app)
  if (!grant) return
  if (app === SocialApp.QQ) await handleLogin(() => CommonApi.qqLogin({ ...grant, ...from() }), '一键登录', 2)
  else await handleLogin(() => CommonApi.weChatLogin({ ...grant, ...platform(), user_id: '' }), '一键登录', 1)
}

/** Goes on in `takeOneTapResult`. */
export async function phoneLogin() {
  // The carriers' module keeps its files in the phone's storage.
  if (system === 'android' && !(await permissions.request('photos').catch(() => false))) toast('如果不授权将会产生问题')
  // Each pair becomes one field of the query: ['system_version', 'android'] turns into
  // "system_version=android", and an empty value leaves "log_id=".
  const query = Object.entries({ ...NO_SHOP, ...from() }).map((field) => field.join('='))
  oneTap.oneStepLogin(`${CommonApi.oneStepLoginUrl}?${query.join('&')}`)
}

export function takeOneTapResult(text: string) {
  try {
    const { code, msg, data }: Answer<Proof & Account> = JSON.parse(text)
    if (code === 200) void codeLogin(data, '一键登录')
    else if (code === 2000) offerContactIfWaiting(msg, data)
  } catch {
    // Text that is not valid JSON ends here.
    toast('出错了：error')
  }
}

/** Ends with the answer. `type` tells `BindPhone` where the account came from: 1 WeChat, 2 QQ. */
async function handleLogin(send: () => Promise<Answer<Account>>, loginType: LoginType, type?: 1 | 2) {
  // `send` is a function so that the request starts inside the waiting display.
  const answer = await withWaiting('正在处理...', () => answerOf(send()))
  // An answer without a code gives nothing to act on, so the caller gets undefined.
  if (answer?.code === undefined) return void tellFailure()
  const { code, msg, data } = answer
  if (code !== 200) {
    track('KX_Event_LoginFailed', { KX_Key_Reasons: msg })
    // The pop-up already shows the server's message, so the usual failure notice is left out when
    // it opens.
    if (!offerContactIfWaiting(msg, data)) tellFailure(answer)
  } else if (type && Number(data?.is_bind_phone) === 2 && data?.user_id) {
    // Comes before the check for a token, so a WeChat or QQ account that still needs a phone isn't
    // logged in yet. A code login passes no `type` and skips this.
    NavigationService.navigate('BindPhone', { user_id: data.user_id, type })
  } else if (data?.user_token) logIn(data, loginType)
  else tellFailure()
  return answer
}

/**
 * Tells whether the pop-up was shown. Just a `user_status` of 2, as number or text, opens it;
 * cancelling closes it and changes nothing else.
 */
function offerContactIfWaiting(content: string, account: Account) {
  if (!account || Number(account.user_status) !== 2) return false
  const contact = () => {
    waitForPlatform(account)
    $popRef.close()
  }
  $popRef.show({
    skin: 'pop',
    title: '提示',
    content,
    btn: [
      { text: '取消', onPress: $popRef.close },
      { text: '确认', style: 'active', onPress: contact },
    ],
  })
  return true
}
