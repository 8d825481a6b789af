import type { Address } from './types'

/** What a browser can open. Nothing else: "javascript:" in a server's link would run in the app. */
const openable = /^(https?|tel|sms|mailto):/i

export const address: Address = {
  canOpen: async (url) => openable.test(url),
  async open(url) {
    if (!openable.test(url)) throw new Error('The browser cannot open this address')
    if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener')
    else location.href = url
  },
}
