import { AppConfig } from '@/config/AppConfig'
import { $loading, alert, toast } from '@/platform/overlays'
import { system } from '@/platform/system'
import { NavigationService } from '@/router/NavigationService'
import { asker, askFor, keepAsker, type Asker } from '@/router/screens'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { noteArrival } from './deadlines'
import { API_PATH, setTransport, type Answer } from './operation'
import { ahead, Cancelled, keyOf, RequestError, send, tokenInForce, withoutQuery, type Reply } from './send'

interface Request {
  url: string
  method?: string
  data?: object
  /** It may not be sent again on a guess: instead of failing without an answer it ends with `LOST`. */
  isOnce?: boolean
}

/** The answer; nothing when none came. Whatever else went wrong on the way is logged, and no reason to wait on. */
export async function answerOf<Body>(asked: Promise<Body>) {
  try {
    return await asked
  } catch (error) {
    if (!(error instanceof RequestError || error instanceof Cancelled)) console.error(error)
    return undefined
  }
}

const FAILED = '网络不给力请稍后再试'

/** Nobody knows whether the request has reached the server, and the words hold for both. */
const LOST = { code: 'lost', msg: '网络不给力，没有收到结果。\n刚才的操作可能已经成功，请先确认，以免重复。' }

export const isLost = (answer?: Pick<Answer, 'code'>) => answer?.code === LOST.code

/** It may have been done after all: the screen on top loads again, so that the user sees whether it was. */
const loadShown = () => emitEvent(AppEvents.SHOWN_AGAIN, NavigationService.topScreen().key)

/** Tells the user why the server hasn't done something, unless its code has been dealt with here. */
export function tellFailure(answer?: Pick<Answer, 'code' | 'msg'>) {
  if (isLost(answer)) alert('温馨提示', LOST.msg, [{ text: '确定', onPress: loadShown }])
  else if (!answer || !HEEDED.has(answer.code)) toast(answer?.msg || FAILED)
}

/** Who asked: the screen that some codes close, and the login that was sent. */
interface Origin {
  screen: Asker
  /** It had something to show before this was asked, so its user may have typed or chosen something by now. */
  isInUse?: boolean
  token?: string
  isQuiet?: boolean
}

let isAskingQuietly = false

/** For a request whose refusal is nothing to the user: it brings no toast and closes no screen. */
export function quietly<Body>(ask: () => Promise<Body>) {
  isAskingQuietly = true
  try {
    return answerOf(ask())
  } finally {
    isAskingQuietly = false
  }
}

/** As `quietly`, for what goes on beside what the user does, as a count: they aren't led to the login for it either. */
export const inPassing = <Body>(ask: () => Promise<Body>) =>
  askFor({ ...asker(), loads: 'unbidden' }, () => quietly(ask))

type Heed = (answered: Origin & { msg: string; url: string }) => void

const setErrors = (count: number) => AppStore.dispatch(AppActions.setLoginErrCount(count))

// Several such answers open the login screen once. An answer to a former login doesn't count, nor one to what a screen
// loads by itself while it is covered or asks quietly. A screen that can't show anything without a login gives way to
// the login screen; any other stays below it, with what was typed there.
const loginExpired: Heed = ({ token, url, msg, screen, isInUse, isQuiet }) => {
  const { loginErrCount } = AppStore.getState().LoginReducer
  if (loginErrCount > 0 || token !== tokenInForce() || NavigationService.isOpen('HomeLogin')) return
  if (screen.loads === 'unbidden' && (isQuiet || !screen.isOnTop())) return
  setErrors(1)
  if (token) toast(msg || '登录已过期，请重新登录')
  const source_page_title_login = `接口拦截登录：${withoutQuery(url).replace(AppConfig.BASE_URL + API_PATH, '')}`
  if (isInUse || screen.loads !== 'unbidden') NavigationService.push('HomeLogin', { source_page_title_login })
  else {
    const instead = NavigationService.openScreens().at(-1)
    NavigationService.replace('HomeLogin', { source_page_title_login, instead })
  }
}
const refused: Heed = ({ msg, isQuiet }) => {
  if (isQuiet) return
  emitEvent(AppEvents.OUT_OF_DATE)
  toast(msg)
  $loading.hideLoading()
}
const gone: Heed = ({ msg, screen, isQuiet }) => {
  if (isQuiet) return
  emitEvent(AppEvents.OUT_OF_DATE)
  toast(msg)
  screen.close()
}
const needsProfile: Heed = () => NavigationService.navigate('EditUserInfo')
const needsPlatform: Heed = ({ msg }) => {
  toast(msg)
  NavigationService.navigate('SelectPlatform')
}

export const LOGIN_EXPIRED: Answer['code'][] = [50008, 50012, 50014, 5002]

/** What certain codes mean on every screen. The caller gets the answer all the same and tests its code itself. */
const HEEDED = new Map<Answer['code'], Heed>([
  ...LOGIN_EXPIRED.map((code) => [code, loginExpired] as const),
  [2000, refused],
  ...[2001, '2001', 2002, 2003, '2003'].map((code) => [code, gone] as const),
  ...[1300, '1300'].map((code) => [code, needsProfile] as const),
  ...[1301, '1301'].map((code) => [code, needsPlatform] as const),
])

/** Why the server has refused, for a page to say. Other codes lead elsewhere or close the screen. */
export const refusalOf = (answer?: Pick<Answer, 'code' | 'msg'>) =>
  answer && !isLost(answer) && (answer.code === 2000 || !HEEDED.has(answer.code)) ? answer.msg : undefined

/** After such an answer an expired login opens the login screen again. */
const endsBurst = (code: Answer['code'], url: string) =>
  code === 200 ? url.includes('/Login/login') : code === 2000 || code === 2002 || !HEEDED.has(code)

/** Of a request that goes out now. */
export const originNow = (): Origin => ({ screen: asker(), token: tokenInForce() })

/** The shared end of every request, also of uploads that don't go through `request`. */
export async function responseFunc<Body = Answer>(
  { status, config: { url }, data }: { status: number; config: { url: string }; data: unknown },
  origin: Origin,
) {
  if (status !== 200) throw new RequestError(status, withoutQuery(url), data)
  const answer = (data ?? {}) as Partial<Answer>
  // Screens show it as it is, so it has to be a text.
  if (answer.msg !== undefined && typeof answer.msg !== 'string') answer.msg = answer.code === 200 ? '' : FAILED
  const { code, msg = '' } = answer
  if (code !== undefined && code !== null) {
    if (endsBurst(code, url)) setErrors(0)
    HEEDED.get(code)?.({ ...origin, msg, url })
  }
  noteArrival(data)
  return data as Body
}

export const errorFunc = (error: unknown) => Promise.reject(error)

/** The body as a record, or as it came when it isn't one. */
function bodyOf({ text, isJson }: Reply, url: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    // A phone hands over what it has got when the connection breaks off within the answer.
    if (isJson) throw new RequestError(0, withoutQuery(url))
    return text
  }
}

/** The keys of the screens that have got some of what they show. */
const answered = new Set<string | undefined>()

/** The requests that are out. */
const pending = new Map<string, { replied: Promise<Reply>; giveWay(newer: Promise<Reply>): void }>()

/**
 * Sends one request. An equal one that is still out is taken back: the newer answer serves both. Where sending again could
 * do a thing twice, the older answer does.
 */
export async function request<Body = Answer>({ url, method = 'get', data, isOnce }: Request): Promise<Body> {
  const verb = method.toUpperCase()
  const key = keyOf(url, verb, data)
  const screen = asker()
  const isInUse = answered.has(screen.key)
  const isQuiet = isAskingQuietly
  const early = ahead.get(key)
  ahead.delete(key)
  const own = early?.own ?? new AbortController()
  let successor: Promise<Reply> | undefined
  const giveWay = (newer: Promise<Reply>) => {
    successor = newer
    own.abort()
  }
  const out = pending.get(key)
  let replied = isOnce && out?.replied
  if (!replied) {
    replied = (early?.reply ?? send(url, verb, data, own)).catch((error) => successor ?? Promise.reject(error))
    out?.giveWay(replied)
    pending.set(key, { replied, giveWay })
  }

  try {
    const reply = await keepAsker(replied)
    const answer = { status: reply.status, config: { url }, data: bodyOf(reply, url) }
    const body = await responseFunc<Body>(answer, { screen, isInUse, isQuiet, token: reply.token })
    if (screen.loads && (body as Partial<Answer> | null)?.code === 200) answered.add(screen.key)
    // A server that breaks down over its answer may have acted before.
    if (isOnce && (body as Partial<Answer> | null)?.code === undefined) throw new RequestError(reply.status, url)
    return body
  } catch (error) {
    if (!isOnce || !(error instanceof RequestError)) throw error
    emitEvent(AppEvents.OUT_OF_DATE)
    return { ...LOST } as Body
  } finally {
    if (pending.get(key)?.replied === replied) pending.delete(key)
  }
}

/** The good answer to what the start has asked ahead, if it is here. `request` meets any other. */
export function answerAhead<Body extends Answer>({ path }: { path: string }) {
  const url = AppConfig.BASE_URL + path
  const key = keyOf(url, 'POST', {})
  const reply = ahead.get(key)?.come
  try {
    const body = reply && (bodyOf(reply, url) as Body)
    if (body?.code !== 200) return undefined
    ahead.delete(key)
    noteArrival(body)
    return body
  } catch {
    return undefined
  }
}

/** Lets the operations in `api/` go out. */
export const carryOperations = () => setTransport({ request, system })
