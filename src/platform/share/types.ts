/** The social apps that take a link, by the codes of the phone's share module. */
export const SocialApp = { QQ: 0, Weibo: 1, WeChat: 2, Moments: 3, QZone: 4, Alipay: 28, DingTalk: 32 } as const
export type AppCode = (typeof SocialApp)[keyof typeof SocialApp]

/** A link as a social app shows it. */
export interface LinkCard {
  title: string
  des: string
  imgPath: string
  linkUrl: string
}

/** 200 is success. A user who stays in the other app never ends the share. */
export type ShareEnd = (code: number, message: string) => void

export type Share = (app: AppCode, card: LinkCard, onEnd: ShareEnd) => void

/** Opens a page of a mini-program in WeChat, which tells nothing of how that ends. */
export type JoinGroup = (appId: string, miniProgramId: string, path: string) => void
