import { Linking } from 'react-native'
import type { Links } from './types'

/** Addresses come from servers and users too. One that holds a script or names a file of the phone leads nowhere. */
const isOpenable = (url: string) =>
  /^[a-z][a-z\d+.-]*:/i.test(url) && !/^(javascript|vbscript|data|blob|about|file|content|intent):/i.test(url)

/** The system goes on naming the link that has opened the window, also to an app that has ended and begins anew in it. */
let isFirstTold = false

export const links: Links = {
  async first() {
    if (isFirstTold) return null
    isFirstTold = true
    return Linking.getInitialURL()
  },
  onLink(listener) {
    isFirstTold = false // a new window has a link of its own, of which no event tells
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
