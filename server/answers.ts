import type { ParsedQs } from 'qs'
import { API_PATH } from '../src/config/AppConfig'

/** What a handler throws when it refuses: the app gets the code and the text. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message)
  }
}

type Handler = (fields: ParsedQs) => unknown

const handlers = new Map<string, Handler>()

/** Says what an operation answers: its data, or a refusal. */
export const answer = (path: string, handler: Handler) => handlers.set(API_PATH + path, handler)

export const handlerOf = (path: string) => handlers.get(path)
