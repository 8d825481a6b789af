import type { Operation } from '../src/api/client/operation'

/** What a handler throws when it refuses: the app gets the code and the text. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message)
  }
}

type Served = Pick<Operation, 'path'>
type FieldsOf<One> = One extends Operation<infer Field> ? Field : never
/** Everything comes as text; what the app has left out isn't there. */
type Sent<Field extends string> = { [Name in Field]: string }
type Handler = (fields: object) => unknown

const handlers = new Map<string, Handler>()

/** Says what an operation answers: its data, or a refusal. Operations that share a path are served as one list. */
export function serve<One extends Served>(
  operations: One | [...One[]],
  handler: (fields: Sent<FieldsOf<One>>) => unknown,
) {
  for (const { path } of [operations].flat()) handlers.set(path, handler as Handler)
}

export const handlerOf = (path: string) => handlers.get(path)
