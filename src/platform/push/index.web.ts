import type { Push } from './types'

// The browser gets no messages of its own. "?push={…}" in the address shows the app as opened by this one.
let message = new URLSearchParams(location.search).get('push')

export const push: Push = {
  initUm() {},
  changeBadgeNum: (count) => void navigator.setAppBadge?.(count).catch(() => {}),
  getMsgInfo(take) {
    if (message) take(message)
  },
  delMsgInfo() {
    message = null
  },
}
