import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import { DeviceInfo } from '@/platform/DeviceInfo'
import { system } from '@/platform/system'
import { AppStore } from '@/store/AppStore'
import { formBody } from './form'
import { sign } from './signature'

/** No answer came, or an error in its place. It holds nothing of what was sent, since screens log it. */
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

/** Nothing goes out before the stored login has been read. */
export class Cancelled extends Error {
  override name = 'Cancelled'
}

export const tokenInForce = () => AppStore.getState().LoginReducer.appUserInfo?.user_token
export const withoutQuery = (url: string) => url.split('?')[0]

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

/** A request that takes longer has failed. */
export const MOST_MS = 60_000

/** What came, still as text: those who share it get a record each. */
export interface Reply {
  status: number
  text: string
  isJson: boolean
  token?: string
}

export async function send(url: string, verb: string, data: object | undefined, own: AbortController) {
  if (AppStore.getState().LoginReducer.readStorageStatus) throw new Cancelled()
  const token = tokenInForce()
  const sent = {
    method: verb,
    headers: {
      'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8',
      ...(url.startsWith(`${AppConfig.BASE_URL}/api/`) && headersFor(url)),
    },
    body: verb === 'GET' ? null : formBody(data),
    signal: own.signal,
  }
  const tooLate = setTimeout(() => own.abort(), MOST_MS)
  try {
    const response = await fetch(
      `${url}${url.includes('?') ? '&' : '?'}_timestamp=${Date.now()}&PRE${AppConfig.PRE}`,
      sent,
    )
    const isJson = !!response.headers.get('Content-Type')?.includes('json')
    return { status: response.status, text: await response.text(), isJson, token }
  } catch {
    throw new RequestError(0, withoutQuery(url))
  } finally {
    clearTimeout(tooLate)
  }
}

/** Equal requests of one user have equal keys. */
export const keyOf = (url: string, verb: string, data?: object) =>
  [url, verb, JSON.stringify(data), tokenInForce()].join('&')

interface Ahead {
  own: AbortController
  reply: Promise<Reply>
  /** The reply, once it is here. */
  come?: Reply
}

/** What the start has asked before the app was there to ask. The first equal request takes it for its own. */
export const ahead = new Map<string, Ahead>()

export function sendAhead(url: string, data: object) {
  const own = new AbortController()
  const sent: Ahead = { own, reply: send(url, 'POST', data, own) }
  sent.reply.then(
    (reply) => (sent.come = reply),
    () => {}, // that request hears of it
  )
  ahead.set(keyOf(url, 'POST', data), sent)
  return sent.reply
}
