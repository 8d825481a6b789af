import { report, steering } from '../localServer.web'
import { alert } from '../overlays'
import { SocialApp } from '../share/types'
import type { SocialAuth } from './types'

/** A page can't call the social apps. It plays them with the accounts that the local server names, and fails without. */
export const socialAuth: SocialAuth = {
  async auth(app) {
    const { social } = await steering()
    const [name, open_id] = app === SocialApp.WeChat ? ['微信', social?.wechat] : ['QQ', social?.qq]
    if (!open_id) return 'failed'
    return new Promise((end) =>
      alert(`${name}授权（模拟）`, `允许Ovani服务使用你的${name}账号\n${open_id}`, [
        { text: '拒绝', onPress: () => end('cancelled') },
        { text: '允许', onPress: () => end({ open_id, access_token: `granted-${open_id}` }) },
      ]),
    )
  },
  deleteOauth: async (app) => report('deleteOauth', { app }),
}
