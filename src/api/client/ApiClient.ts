import { AppConfig } from '../../config/AppConfig'
import { settings } from '../../config/settings'
import { DeviceInfo } from '../../platform/DeviceInfo'
import { $loading, toast } from '../../platform/overlays'
import { system } from '../../platform/system'
import { NavigationService } from '../../router/NavigationService'
import { AppActions } from '../../store/AppActions'
import { AppStore } from '../../store/AppStore'
import { formBody } from './form'
import { API_PATH, setTransport, type Answer } from './operation'
import { sign } from './signature'

interface Request {
  url: string
  method?: string
  data?: object
}

/** An answer that is none. It holds nothing of what was sent, since screens log it. */
export class RequestError extends Error {
  override name = 'RequestError'
  constructor(
    readonly status: number,
    readonly path: string,
    readonly body?: unknown,
  ) {
    super(`${path} answered ${status || 'nothing'}`)
  }
}

/** The request was taken back: by a newer one of the same kind, or while the stored login is read. */
export class Cancelled extends Error {
  override name = 'Cancelled'
}

/** Takes back every request that goes out before the stored login has been read. */
export const source = new AbortController()

/** The answer; nothing when none came or the request was taken back. */
export async function answerOf<Body>(asked: Promise<Body>) {
  try {
    return await asked
  } catch (error) {
    if (error instanceof RequestError || error instanceof Cancelled) return undefined
    throw error
  }
}

const pending = new Map<string, AbortController>()

const withoutQuery = (url: string) => url.split('?')[0]

/** The common headers of the platform's own server, with the signature. */
function headersFor(url: string) {
  const { LoginReducer, EventReducer } = AppStore.getState()
  const { appUserInfo, governmentId, usersource, deviceToken } = LoginReducer
  const { lat, long } = EventReducer.latLong

  const platformid = appUserInfo ? appUserInfo.present_platform_id || 0 : ''
  // A guest's record lacks both: the server then reads the text "undefined".
  const userid = appUserInfo ? String(appUserInfo.user_id) : ''
  const usertoken = appUserInfo ? String(appUserInfo.user_token) : ''
  const signed = {
    nonce: Math.random(),
    timestamp: Date.now(),
    url: withoutQuery(url).slice(url.indexOf('/api')),
    appkey: settings.appKey,
    userid,
    usersource,
    usertoken,
    platformid,
  }
  return {
    usertoken: appUserInfo?.user_token ?? '',
    platformid: String(platformid),
    governmentid: String(governmentId),
    usersource: String(usersource),
    lng: String(long),
    lat: String(lat),
    wechatid: '9',
    deviceToken,
    appversion: DeviceInfo.getVersion(),
    isandroid: system === 'ios' ? '2' : '1',
    sign: sign(
      Object.entries(signed)
        .map((field) => field.join('='))
        .join('&'),
    ),
  }
}

/** What certain codes mean on every screen. The caller gets the answer all the same and tests its code itself. */
function heedCode(code: Answer['code'], msg: string, url: string, leave: () => void) {
  const setErrors = (count: number) => AppStore.dispatch(AppActions.setLoginErrCount(count))
  switch (code) {
    case 200:
      if (url.includes('/Login/login')) setErrors(0)
      return
    case 50008:
    case 50012:
    case 50014:
    case 5002: // the login has expired; a burst of such answers opens the login screen once
      if (AppStore.getState().LoginReducer.loginErrCount > 0) return
      setErrors(1)
      NavigationService.replace('HomeLogin', {
        source_page_title_login: `接口拦截登录：${withoutQuery(url).replace(AppConfig.BASE_URL + API_PATH, '')}`,
      })
      return
    case 2000:
      toast(msg)
      $loading.hideLoading()
      setErrors(0)
      return
    case 2002:
      setErrors(0)
    // falls through
    case 2001:
    case '2001':
    case 2003:
    case '2003':
      toast(msg)
      leave()
      return
    case 1300:
    case '1300':
      NavigationService.navigate('EditUserInfo')
      return
    case 1301:
    case '1301':
      toast(msg)
      NavigationService.navigate('SelectPlatform')
      return
    default:
      setErrors(0)
  }
}

/** The shared end of every request, also of uploads that don't go through `request`. Some codes `leave` the screen. */
export async function responseFunc<Body = Answer>(
  answer: { status: number; config: { url: string }; data: unknown },
  leave = NavigationService.goBack,
) {
  const { status, config, data } = answer
  if (status !== 200) throw new RequestError(status, withoutQuery(config.url), data)
  const { code, msg } = (data ?? {}) as Partial<Answer>
  if (code !== undefined && code !== null) heedCode(code, msg ?? '', config.url, leave)
  return data as Body
}

export const errorFunc = (error: unknown) => Promise.reject(error)

/** The body as a record, or as it came when it isn't one. */
async function bodyOf(response: Response): Promise<unknown> {
  const text = await response.text()
  try {
    return JSON.parse(text)
  } catch (error) {
    // A phone hands over what it has got when the connection breaks off within the answer.
    if (response.headers.get('Content-Type')?.includes('json')) throw error
    return text
  }
}

/** Sends one request. An equal one that is still out is taken back: the newer answer is the one that counts. */
export async function request<Body = Answer>({ url, method = 'get', data }: Request): Promise<Body> {
  const verb = method.toUpperCase()
  const key = `${url}&${verb}&${JSON.stringify(data)}`
  const own = new AbortController()
  pending.get(key)?.abort()
  pending.set(key, own)
  const { signal } = AppStore.getState().LoginReducer.readStorageStatus ? source : own
  const leave = NavigationService.closerOfTop()

  try {
    const timed = `${url}${url.includes('?') ? '&' : '?'}_timestamp=${Date.now()}&PRE${AppConfig.PRE}`
    const sent = {
      method: verb,
      headers: {
        'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8',
        ...(url.startsWith(`${AppConfig.BASE_URL}/api/`) && headersFor(url)),
      },
      body: verb === 'GET' ? null : formBody(data),
      signal,
    }
    const answer = await fetch(timed, sent)
      .then(async (response) => ({ status: response.status, config: { url }, data: await bodyOf(response) }))
      .catch(() => null)
    if (signal.aborted) throw new Cancelled()
    if (!answer) throw new RequestError(0, withoutQuery(url))
    return await responseFunc<Body>(answer, leave)
  } finally {
    if (pending.get(key) === own) pending.delete(key)
  }
}

setTransport({ request, system })
