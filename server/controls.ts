import { Hono } from 'hono'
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
}

export interface Heard {
  path: string
  fields: ParsedQs
  headers: Record<string, string>
}

const fates: Fate[] = []
const heard: Heard[] = []

export const hear = (request: Heard) => heard.push(request)

export function takeFate(path: string): Omit<Fate, 'path'> {
  const at = fates.findIndex((fate) => [fate.path, API_PATH + fate.path].includes(path))
  return at < 0 ? {} : fates.splice(at, 1)[0]
}

/** Not part of the platform: the controls of whoever tests the app. */
export const controls = new Hono()
  .post('/next', async (c) => {
    fates.push(await c.req.json<Fate>())
    return c.body(null, 204)
  })
  .get('/requests', (c) => c.json(heard))
  .post('/clock', async (c) => {
    setClock((await c.req.json<{ time: number }>()).time)
    return c.body(null, 204)
  })
