/*
 * Ways to answer an intercepted call, from passing it on untouched to cutting the connection. The
 * trial looks up its current kind in `answers` and hands over the call, which the entry has to
 * settle. The twisted kinds fetch the real answer first and keep its nesting.
 */
import { setTimeout as wait } from 'node:timers/promises'
import type { Route } from 'playwright-core'

export type Answer = (call: Route) => Promise<void>

export const REFUSAL = '系统维护中'

/** The real answer, with each of its values but the code changed. */
const twisted =
  (change: (value: unknown, count: number) => unknown): Answer =>
  async (call) => {
    const { code, ...rest } = await (await call.fetch()).json()
    let count = 0
    // Objects and lists pass through so that stringify goes on into them; null counts as a value.
    // Under 'other types' the values "a", 5, "b" have the counts 0, 1, 2 and become 7, "5", false.
    const twist = (_: string, value: unknown) => (value && typeof value === 'object' ? value : change(value, count++))
    await call.fulfill({ json: { code, ...JSON.parse(JSON.stringify(rest, twist)) } })
  }

const failures = {
  refused: (call) => call.fulfill({ json: { code: 2000, msg: REFUSAL, data: null } }),
  'HTTP 500': (call) => call.fulfill({ status: 500, body: 'Internal Server Error' }),
  garbage: (call) => call.fulfill({ contentType: 'text/html', body: '<b>Fatal error</b>: Allowed memory size' }),
  dropped: (call) => call.abort('connectionreset'),
} satisfies Record<string, Answer>

/**
 * 'as it is' has to stay first: `kinds` keeps this order, and the others are tried only once
 * `well.asks`, false at the start, is true.
 */
export const answers = {
  'as it is': (call) => call.continue(),
  slow: (call) => wait(4000).then(() => call.continue()),
  empty: (call) => call.fulfill({ json: { code: 200, msg: '', data: [], list: [], count: 0 } }),
  nulls: twisted(() => null),
  'other types': twisted((value, i) => (typeof value === 'number' ? String(value) : [7, [], false][i % 3])),
  ...failures,
} satisfies Record<string, Answer>

export type Kind = keyof typeof answers
export const kinds = Object.keys(answers) as Kind[]
export const isFailure = (kind: Kind) => kind in failures
