import { Hono, type HonoRequest } from 'hono'
import type { ParsedQs } from 'qs'
import { API_PATH } from '@/api/client/operation'
import { Refusal } from './answers'
import { setClock } from './clock'
import { controlsPage, type Control } from './controlsPage'
import type { Group } from './notes'
import { byId } from './region'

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
  /** All that waits until the control "release" lets the path go. */
  hold?: boolean
}

export interface Heard {
  path: string
  fields: ParsedQs
  headers: Record<string, string>
}

const fates: (Fate & { released?: Promise<void> })[] = []
let held: { path: string; release(): void }[] = []
const heard: Heard[] = []

const MOST_HEARD = 300

export function hear(request: Heard) {
  if (heard.push(request) > MOST_HEARD) heard.shift()
}

export function takeFate(path: string): Omit<(typeof fates)[number], 'path'> {
  const at = fates.findIndex((fate) => [fate.path, API_PATH + fate.path].includes(path))
  return at < 0 ? {} : fates.splice(at, 1)[0]
}

/** A website gives itself away by its origin, or by its own name where it has pointed that at this machine. */
function isForeign(request: HonoRequest) {
  const { hostname, origin } = new URL(request.url)
  return !['localhost', '127.0.0.1', '[::1]'].includes(hostname) || (request.header('origin') ?? origin) !== origin
}

const table = new Map<string, Control>()

/** Adds a form to the page "/test". It posts its fields as JSON to "/test/name", and so do tests. */
export function control<Order>(name: string, row: Control<Order>) {
  if (table.has(name)) throw new Error(`/test/${name} is there twice`)
  table.set(name, row as Control)
}

/** One that lengthens the lists of a line, for trying out how they scroll, or empties them. */
export const lengthControl = (group: Group, name: string, lists: string, run: (count: number) => void) =>
  control<{ count: number }>(name, {
    group,
    title: `Lengthen the lists of ${lists}`,
    hint: "Adds copies of the town's own, until each list has so many. 0 empties them, any other number brings them back.",
    fields: { count: 200 },
    run({ count = 200 }) {
      if (!(count >= 0 && count <= 1000)) throw new Refusal(400, 'Expected {"count": 0 to 1000}')
      run(count)
    },
  })

/** Judges one of the rows, by default that of the `sample` id, or all that wait. */
export const reviewControl = <Row extends { id: number; state?: string }>(
  group: Group,
  name: string,
  what: string,
  sample: number,
  rows: () => Row[],
  onApproved?: (row: Row) => void,
) =>
  control<{ id?: number; answer: 'approved' | 'refused' }>(name, {
    group,
    title: `Review ${what}`,
    hint: 'Without an id all that wait. What is approved is on the shelf at once.',
    fields: { id: sample, answer: ['approved', 'refused'] },
    run({ id, answer }) {
      const meant = id ? [byId(rows(), id)] : rows().filter(({ state }) => state === 'review')
      for (const one of meant) {
        one.state = answer === 'approved' ? undefined : 'refused'
        if (!one.state) onApproved?.(one)
      }
    },
  })

control<Fate>('next', {
  group: 'platform',
  title: 'Spoil the next call of a path',
  hint: 'The delay is in milliseconds. Without a code the real answer comes. "drop" breaks off before the server has acted, "lose" after. "hold" waits for the form below.',
  fields: {
    path: 'common/getAgreement',
    code: 2000,
    msg: '系统维护中',
    delay: 0,
    drop: false,
    lose: false,
    hold: false,
  },
  run(fate) {
    const { path, hold } = fate
    if (typeof path !== 'string') throw new Refusal(400, 'Expected {"path": "…", …}')
    fates.push({ ...fate, released: hold ? new Promise((release) => held.push({ path, release })) : undefined })
  },
})

control<{ path: string }>('release', {
  group: 'platform',
  title: 'Let go what is held',
  fields: { path: 'common/getAgreement' },
  run({ path }) {
    if (fates.some((fate) => fate.hold && fate.path === path)) throw new Refusal(400, 'Nobody has asked for it yet')
    for (const one of held) if (one.path === path) one.release()
    held = held.filter((one) => one.path !== path)
  },
})

control<{ time: number }>('clock', {
  group: 'platform',
  title: "Move the region's time",
  hint: 'In milliseconds. Requests signed more than a day from it are refused.',
  fields: { time: Date.now() },
  run({ time }) {
    if (typeof time !== 'number' || isNaN(new Date(time).getTime()))
      throw new Refusal(400, 'Expected {"time": milliseconds}')
    setClock(time)
  },
})

/** Not part of the platform: the controls of whoever tests the app. The requests hold logins. */
export const controls = new Hono()
  .use(async (c, next) => (isForeign(c.req) ? c.text('Only for localhost\n', 403) : next()))
  .get('/', (c) => c.html(controlsPage(table), 200, { 'X-Frame-Options': 'DENY' }))
  .get('/requests', (c) => c.json(heard))
  .post('/:name', async (c) => {
    const row = table.get(c.req.param('name'))
    if (!row) return c.text('No such control\n', 404)
    const order = await c.req.json().catch(() => null)
    if (!order || typeof order !== 'object') return c.text('Expected a JSON object\n', 400)
    try {
      const said = await row.run(order)
      return typeof said === 'string' ? c.text(`${said}\n`) : c.body(null, 204)
    } catch (error) {
      if (error instanceof Refusal) return c.text(`${error.message}\n`, 400)
      throw error
    }
  })
