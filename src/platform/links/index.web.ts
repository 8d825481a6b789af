import { onMove, page, setAddress } from '../history.web'
import { onOrder } from '../localServer.web'
import { alert } from '../overlays'
import type { Links } from './types'

/** A shared page stands behind "#"; an address without one is just the app's own. */
const current = () => (page.location.hash ? page.location.href : null)

/** What a browser can open. Nothing else: "javascript:" in a server's link would run in the app. */
const isOpenable = (url: string) => /^(https?|tel|sms|mailto):/i.test(url)

/** A page can't ask which apps are installed, so its address says it: "?apps=amap,baidu,tencent". */
const schemes = { amap: /^androidamap:/, baidu: /^(bdapp|baidumap):/, tencent: /^qqmap:/ }
const installed = new URLSearchParams(location.search).get('apps')?.split(',') ?? []
const hasApp = (url: string) =>
  Object.entries(schemes).some(([app, scheme]) => installed.includes(app) && scheme.test(url))

export const links: Links = {
  first: async () => current(),
  onLink(listener) {
    const ends = [
      onMove((isBack) => {
        const url = current()
        if (url && !isBack) listener(url)
      }),
      onOrder('link', listener),
    ]
    return () => ends.forEach((end) => end())
  },
  show: (place) => setAddress(page.location.href.split('#')[0] + (place && `#/${place}`)),
  canOpen: async (url) => isOpenable(url) || hasApp(url),
  async open(url) {
    if (hasApp(url)) return alert('在手机上将打开', url)
    if (!isOpenable(url)) throw new Error('The browser cannot open this address')
    if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener')
    else location.href = url
  },
}
