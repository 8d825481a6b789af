import { NativeModules, Share as SystemShare } from 'react-native'
import { toast } from '../overlays'
import type { JoinGroup, Share, ShareEnd } from './types'

interface ShareModule {
  share(text: string, picture: string, link: string, title: string, app: number, onEnd: ShareEnd): void
  joinGroup: JoinGroup
}

/** A build without the social apps' module opens the system's own sheet, where the user names the app once more. */
export const share: Share = (app, { title, des, imgPath, linkUrl }, onEnd) => {
  const module: ShareModule | null | undefined = NativeModules.UMShareModule
  if (module) return module.share(des, imgPath, linkUrl, title, app, onEnd)
  SystemShare.share({ title, message: `${title}\n${linkUrl}` }).then(
    ({ action }) => onEnd(action === SystemShare.sharedAction ? 200 : -1, action),
    (error) => onEnd(0, String(error)),
  )
}

export const joinGroup: JoinGroup = (...page) => {
  const module: ShareModule | null | undefined = NativeModules.UMShareModule
  if (module) module.joinGroup(...page)
  else toast('当前版本暂不支持打开微信小程序')
}
