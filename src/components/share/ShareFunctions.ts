import { share } from '@/platform/share'
import { SocialApp, type AppCode, type LinkCard, type ShareEnd } from '@/platform/share/types'

const to =
  (app: AppCode) =>
  (card: LinkCard, onEnd: ShareEnd = () => {}) =>
    share(app, card, onEnd)

/** Hand a finished link to one social app: `ShareFunctions.shareWeiXin({ title, des, imgPath, linkUrl })`. */
export const ShareFunctions = {
  shareWeiXin: to(SocialApp.WeChat),
  shareWeiXinCircle: to(SocialApp.Moments),
  shareQQ: to(SocialApp.QQ),
  shareQZone: to(SocialApp.QZone),
  shareSina: to(SocialApp.Weibo),
  shareAliPay: to(SocialApp.Alipay),
  shareDingTalk: to(SocialApp.DingTalk),
}
