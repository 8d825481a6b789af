import { Linking } from 'react-native'
import type { Links } from './types'

/** Addresses come from servers and users too. One that holds a script or names a file of the phone leads nowhere. */
const isOpenable = (url: string) =>
  /^[a-z][a-z\d+.-]*:/i.test(url) && !/^(javascript|vbscript|data|blob|about|file|content|intent):/i.test(url)

export const links: Links = {
  first: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  show() {}, // a phone shows no address
  canOpen: async (url) => isOpenable(url) && Linking.canOpenURL(url),
  async open(url) {
    if (!isOpenable(url)) throw new Error('The phone cannot open this address')
    await Linking.openURL(url)
  },
}
