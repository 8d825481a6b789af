import { isLocal, onOrder, report } from '../localServer.web'
import { toast } from '../overlays'
import type { Push } from './types'

// The browser gets no messages of its own. "?push={…}" in the address shows the app as opened by this one, but only
// with the local server: a message opens screens that no link may open.
let message = isLocal ? new URLSearchParams(location.search).get('push') : null

export const push: Push = {
  initUm() {},
  changeBadgeNum: (count) => void navigator.setAppBadge?.(count).catch(() => {}),
  addAlias: (alias, type) => report('addAlias', { alias, type }),
  deleteAlias: (alias, type) => report('deleteAlias', { alias, type }),
  appInfo(take) {
    if (isLocal) take('browser')
  },
  askToNotify() {},
  openNotificationSettings: () => toast('请在浏览器的网站设置中管理通知'),
  onTap: (listener) =>
    onOrder('push', (text) => {
      message = text
      listener()
    }),
  getMsgInfo(take) {
    if (message) take(message)
  },
  delMsgInfo() {
    message = null
  },
}
