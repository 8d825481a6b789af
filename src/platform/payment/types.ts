/** What the platform's server has prepared for WeChat. The app only hands it on. */
export interface WechatOrder {
  timeStamp?: number | string
  [field: string]: unknown
}

export interface Wechat {
  /** Once before the first payment, on Android only. */
  registerApp(appId: string): void
  /** On Android `errCode` 0 means paid. On iOS it resolves when paid and fails otherwise. */
  pay(order: WechatOrder): Promise<{ errCode: number }>
}

export interface Alipay {
  /** The status is a text of digits, "9000" when paid. */
  pay(orderText: string): Promise<{ resultStatus: string }>
}
