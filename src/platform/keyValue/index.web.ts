/*
 * Keeps texts in the database's "values" store, each under its key.
 */
import { fromDatabase, inDatabase } from '../database.web'
import type { KeyValue } from './types'

// Not localStorage: chat histories outgrow its 5 MB.
export const keyValue: KeyValue = {
  // Turns undefined into the null that `KeyValue` promises; an empty text stays.
  get: async (keys) => (await fromDatabase<string>('values', keys)).map((text) => text ?? null),
  set: (key, text) => inDatabase('values', (values) => values.put(text, key)),
  remove: (key) => inDatabase('values', (values) => values.delete(key)),
}
