import type { Operation } from '@/api/client/operation'
import { catchUp } from './clock'
import type { User } from './region/users'

/** What a handler throws when it refuses: the app gets the code and the text, seldom data too. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly data: unknown = null,
  ) {
    super(message)
  }
}

/**
 * What a form has sent, as it was typed, or a refusal that names what is `missing`:
 * `needed(checkPhone(phone) && phone, '请填写有效的手机号')`.
 */
export function needed<Value>(value: Value, missing: string) {
  if (!value || (typeof value === 'string' && !value.trim())) throw new Refusal(2000, missing)
  return value as Exclude<Value, null | undefined | false>
}

/** An answer that isn't just `data`: a list with its count, a `msg` that the screen shows. */
export class TopLevel {
  constructor(readonly fields: object) {}
}

/** Nothing but a text for the app's toast. */
export const said = (msg: string) => new TopLevel({ msg })

/** One page of a list, as the app's lists ask for it: `list` and `count`, and what stands `beside` them. */
export function pageOf(rows: object[], page: string, limit: string, beside?: object) {
  const list = rows.slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit))
  const rest = { count: rows.length, ...beside }
  return Object.assign(new TopLevel({ list, ...rest }), {
    /** All of it within `data`. */
    inData: { list, ...rest },
    /** The rows are the `data`. */
    asData: new TopLevel({ data: list, ...rest }),
  })
}

/** Where a request comes from, a guest's too. Each is missing while the app doesn't know it. */
export interface From {
  platformId?: number
  position?: { lng: number; lat: number }
  token?: string
  /** This server's, as the app calls it. */
  origin?: string
  /** The institution's account for which the user wants to act. */
  governmentId?: number
}

type Served = Pick<Operation, 'path'>
type FieldsOf<One> = One extends Operation<infer Field> ? Field : never
/** Typed as the text that nearly every field is. A record or a list comes as such, a left-out field not at all. */
type Sent<Field extends string> = { [Name in Field]: string }
type Handler<Fields, Who> = (fields: Fields, user: Who, from: From) => unknown

const handlers = new Map<string, Handler<object, User | undefined>>()

/**
 * Says what an operation answers to anyone: its data, or a refusal. A guest is no `user`, nor is an unknown token.
 * Operations that share a path are served as one list.
 */
export function serve<One extends Served>(
  operations: One | [...One[]],
  handler: Handler<Sent<FieldsOf<One>>, User | undefined>,
) {
  for (const path of new Set([operations].flat().map((one) => one.path))) {
    if (handlers.has(path)) throw new Error(`${path} is answered twice`)
    handlers.set(path, handler as Handler<object, User | undefined>)
  }
}

const LOGIN_NEEDED = 5002

/** The user, or a refusal that sends anyone else to the login. */
export function signedIn(user?: User) {
  if (!user) throw new Refusal(LOGIN_NEEDED, '请先登录')
  return user
}

/** `serve` for an operation that needs a user. */
export function serveUser<One extends Served>(
  operations: One | [...One[]],
  handler: Handler<Sent<FieldsOf<One>>, User>,
) {
  serve(operations, (fields, user, from) => handler(fields, signedIn(user), from))
}

export function handlerOf(path: string) {
  catchUp()
  return handlers.get(path)
}
