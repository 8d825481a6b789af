import type { Clipboard } from './types'

// A page over plain http from another device has no system clipboard: texts then stay within the app.
let own = ''

export const clipboard: Clipboard = {
  read: () => navigator.clipboard?.readText().catch(() => own) ?? Promise.resolve(own),
  write: async (text) => {
    own = text
    await navigator.clipboard?.writeText(text).catch(() => {})
  },
}
