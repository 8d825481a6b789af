import type { Clipboard } from './types'

// A page over plain http from another device has no system clipboard: texts then stay within the app.
let own = ''

/** The app looks at the clipboard by itself, so the browser must not put a question for it. */
async function readUnasked() {
  const { state } = await navigator.permissions.query({ name: 'clipboard-read' as PermissionName })
  return state === 'granted' ? navigator.clipboard.readText() : own
}

export const clipboard: Clipboard = {
  read: () => readUnasked().catch(() => own),
  write: async (text) => {
    own = text
    await navigator.clipboard?.writeText(text).catch(() => {})
  },
}
