import { inDatabase } from '../database.web'
import type { KeyValue } from './types'

// Not localStorage: chat histories outgrow its 5 MB.
export const keyValue: KeyValue = {
  get: async (key) => (await inDatabase<string | undefined>('values', (values) => values.get(key))) ?? null,
  set: async (key, text) => {
    await inDatabase('values', (values) => values.put(text, key))
  },
  remove: async (key) => {
    await inDatabase('values', (values) => values.delete(key))
  },
}
