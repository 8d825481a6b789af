import { Hono, type HonoRequest } from 'hono'
import type { ParsedQs } from 'qs'
import { API_PATH } from '../src/api/client/operation'
import { setClock } from './clock'

/** What befalls the next call of a path, for trying out how the app takes it. */
export interface Fate {
  /** As the app names it ("common/getAgreement"), or in full from "/api". */
  path: string
  /** An answer in place of the real one. */
  code?: number | string
  msg?: string
  data?: unknown
  /** An HTTP status other than 200. */
  status?: number
  /** Milliseconds until the answer. */
  delay?: number
  /** The connection breaks off without an answer. */
  drop?: boolean
  /** The same, but after the server has done what was asked. */
  lose?: boolean
}

export interface Heard {
  path: string
  fields: ParsedQs
  headers: Record<string, string>
}

const fates: Fate[] = []
const heard: Heard[] = []

const MOST_HEARD = 300

export function hear(request: Heard) {
  if (heard.push(request) > MOST_HEARD) heard.shift()
}

export function takeFate(path: string): Omit<Fate, 'path'> {
  const at = fates.findIndex((fate) => [fate.path, API_PATH + fate.path].includes(path))
  return at < 0 ? {} : fates.splice(at, 1)[0]
}

/** A website gives itself away by its origin, or by its own name where it has pointed that at this machine. */
function isForeign(request: HonoRequest) {
  const { hostname, origin } = new URL(request.url)
  return !['localhost', '127.0.0.1', '[::1]'].includes(hostname) || (request.header('origin') ?? origin) !== origin
}

const orderOf = (request: HonoRequest) => request.json().catch(() => null)

/** Not part of the platform: the controls of whoever tests the app. The requests hold logins. */
export const controls = new Hono()
  .use(async (c, next) => (isForeign(c.req) ? c.text('Only for localhost\n', 403) : next()))
  .post('/next', async (c) => {
    const fate = await orderOf(c.req)
    if (typeof fate?.path !== 'string') return c.text('Expected {"path": "…", …}\n', 400)
    fates.push(fate)
    return c.body(null, 204)
  })
  .get('/requests', (c) => c.json(heard))
  .post('/clock', async (c) => {
    const time = (await orderOf(c.req))?.time
    if (typeof time !== 'number' || isNaN(new Date(time).getTime()))
      return c.text('Expected {"time": milliseconds}\n', 400)
    setClock(time)
    return c.body(null, 204)
  })
