import type { Operation } from '../src/api/client/operation'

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

/** An answer that isn't just `data`: a list with its count, a `msg` that the screen shows. */
export class TopLevel {
  constructor(readonly fields: object) {}
}

/** One page of a list, as the app's lists ask for it. */
export const pageOf = (rows: object[], page: string, limit: string) =>
  new TopLevel({
    list: rows.slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit)),
    count: rows.length,
  })

type Served = Pick<Operation, 'path'>
type FieldsOf<One> = One extends Operation<infer Field> ? Field : never
/** Typed as the text that nearly every field is. A record or a list comes as such, a left-out field not at all. */
type Sent<Field extends string> = { [Name in Field]: string }
type Handler = (fields: object) => unknown

const handlers = new Map<string, Handler>()

/** Says what an operation answers: its data, or a refusal. Operations that share a path are served as one list. */
export function serve<One extends Served>(
  operations: One | [...One[]],
  handler: (fields: Sent<FieldsOf<One>>) => unknown,
) {
  for (const path of new Set([operations].flat().map((one) => one.path))) {
    if (handlers.has(path)) throw new Error(`${path} is answered twice`)
    handlers.set(path, handler as Handler)
  }
}

export const handlerOf = (path: string) => handlers.get(path)
