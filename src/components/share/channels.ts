/*
 * Lists the share channels in the order the sheet shows them and picks those that suit a record. A
 * channel with `send` passes the card straight to ShareFunctions; one without it is carried out by
 * ShareSheet.
 */
import { toast } from '@/platform/overlays'
import type { LinkCard } from '@/platform/share/types'
import type { ValueOf } from '@/utils/numberings'
import type { ShareRecord } from './prepareShare'
import { ShareFunctions } from './ShareFunctions'

/** The ways to share. The server knows these numbers as `share_platform`. */
export const ShareChannel = {
  weChat: 1,
  moments: 2,
  qq: 3,
  qZone: 4,
  weibo: 5,
  alipay: 6,
  dingTalk: 7,
  poster: 8,
  token: 9,
} as const

export interface Channel {
  id: ValueOf<typeof ShareChannel>
  text: string
  icon: string
  /** Hands the card to its social app. */
  send?(card: LinkCard): void
}

const NOT_INSTALLED = '2008'
/**
 * Shows the message only if it contains that code; other outcomes pass silently. String() lets a
 * message that is not a text be searched too.
 */
const toDingTalk = (card: LinkCard) =>
  ShareFunctions.shareDingTalk(card, (_, message) => String(message).includes(NOT_INSTALLED) && toast(message))

/**
 * The order counts: channelsFor cuts by position, so DingTalk and the poster must remain the last
 * two.
 */
const CHANNELS: Channel[] = [
  { id: ShareChannel.token, text: '复制口令', icon: '/common/shareToken.png' },
  { id: ShareChannel.weChat, text: '微信', icon: '/home/weChatIcon.png', send: ShareFunctions.shareWeiXin },
  { id: ShareChannel.moments, text: '朋友圈', icon: '/home/friendGroup.png', send: ShareFunctions.shareWeiXinCircle },
  { id: ShareChannel.qq, text: 'QQ', icon: '/home/qqIcon.png', send: ShareFunctions.shareQQ },
  { id: ShareChannel.qZone, text: 'QQ空间', icon: '/home/qqGroup.png', send: ShareFunctions.shareQZone },
  { id: ShareChannel.weibo, text: '微博', icon: '/home/wbIcon.png', send: ShareFunctions.shareSina },
  { id: ShareChannel.alipay, text: '支付宝', icon: '/home/zhifubao.png', send: ShareFunctions.shareAliPay },
  { id: ShareChannel.dingTalk, text: '钉钉', icon: '/home/dingding.png', send: toDingTalk },
  { id: ShareChannel.poster, text: '海报分享', icon: '/home/billIconTwo.png' },
]

export function channelsFor({ notShow, posterData }: ShareRecord) {
  // Keeps indexes 0 to 6, the token up to Alipay, whatever `posterData` holds.
  if (notShow === 8) return CHANNELS.slice(0, 7)
  return CHANNELS.filter(({ id }) => id !== ShareChannel.poster || posterData?.type)
}
