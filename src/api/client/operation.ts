import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import { formBody } from './form'

/** What stands between the platform's address and the short path of an operation. */
export const API_PATH = '/api/phone/ovaniService/'

/** What the server answers: 200 is success, `msg` is the text that a toast shows. Lists lie in `list` or in `data`. */
export interface Answer<Data = unknown> {
  code: number | string
  msg: string
  data: Data
  list: Data
  count: number
}

type Method = 'get' | 'post'

/** What operations need of the app. The HTTP client registers it, so the local server can load the tables without. */
interface Transport {
  request<Body>(request: { url: string; method: Method; data: object; isOnce?: boolean }): Promise<Body>
  system: 'android' | 'ios'
}

let transport: Transport
export const setTransport = (its: Transport) => {
  transport = its
}

type Given<Field extends string> = { [Name in Field]?: unknown }

/**
 * An operation of a server, called with its fields by name: `CartApi.carList<Cart[]>({ shop_id })`. A field that is
 * left out is not sent, null and "" are sent empty. What stands beside the data has a type of its own:
 * `HomeApi.moneyTopList<Row[], { login_user: Row }>(…)`.
 */
export interface Operation<Field extends string = never> {
  <Data = unknown, Beside = unknown>(
    ...given: [Field] extends [never] ? [] : [fields?: Given<Field>]
  ): Promise<Answer<Data> & Beside>
  path: string
}

interface Special<Field extends string> {
  method?: Method
  /** An outside service in place of the platform's own server. */
  service?: keyof typeof settings.services
  query?(given: Given<Field>): object
  /** What goes out, where that isn't just what was given. */
  body?(given: Given<Field>, app: Transport): object
  /** Sent again, it would do the same a second time. */
  isOnce?: boolean
}

/** An operation that a plain `post` doesn't cover. */
export function special<Field extends string = never>(
  path: string,
  { method = 'post', service, query, body = (given) => given, isOnce }: Special<Field>,
): Operation<Field> {
  const whole = path.startsWith('/') ? path : API_PATH + path
  const call = <Data, Beside>(given: Given<Field> = {}) => {
    const base = service ? settings.services[service] : AppConfig.BASE_URL
    const asked = query ? `?${formBody(query(given))}` : ''
    const url = base + whole + asked
    return transport.request<Answer<Data> & Beside>({ url, method, data: body(given, transport), isOnce })
  }
  return Object.assign(call, { path: whole })
}

/**
 * An operation of the platform, with the names of its fields for the compiler; `post<string>` takes any. The tables of
 * operations are agreed on with the platform: keep also those that no screen calls yet.
 */
export const post = <Field extends string = never>(path: string) => special<Field>(path, {})

/**
 * As `post`, for what makes a new record or takes money: when its answer is lost, the user reads that it may have been
 * done. What edits, marks or deletes may simply be sent again.
 */
export const postOnce = <Field extends string = never>(path: string) => special<Field>(path, { isOnce: true })
