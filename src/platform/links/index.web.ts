import { Linking } from 'react-native'
import type { Links } from './types'

/** A shared page stands behind "#"; an address without one is just the app's own. */
const current = () => (location.hash ? location.href : null)

export const links: Links = {
  first: async () => current(),
  onLink(listener) {
    const heard = () => {
      const url = current()
      if (url) listener(url)
    }
    addEventListener('hashchange', heard)
    return () => removeEventListener('hashchange', heard)
  },
  open: (url) => Linking.openURL(url),
}
