import { clipboard } from '../clipboard'
import { alert, toast } from '../overlays'
import type { AppCode, JoinGroup, Share } from './types'

const NAMES: Record<AppCode, string> = {
  0: 'QQ',
  1: '微博',
  2: '微信',
  3: '朋友圈',
  4: 'QQ空间',
  28: '支付宝',
  32: '钉钉',
}

/** A page can't call the social apps: it shows what they would get, and offers the link to paste there. */
export const share: Share = (app, { title, des, linkUrl }, onEnd) => {
  async function copy() {
    await clipboard.write(linkUrl)
    toast('复制成功')
    onEnd(200, 'success')
  }
  alert(`分享到${NAMES[app]}`, [title, des, linkUrl].filter(Boolean).join('\n\n'), [
    { text: '关闭', onPress: () => onEnd(-1, 'cancel') },
    { text: '复制链接', onPress: copy },
  ])
}

export const joinGroup: JoinGroup = () => alert('微信小程序', '请在手机应用中打开')
