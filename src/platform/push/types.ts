export interface Push {
  /** Lets the phone receive messages from now on. */
  initUm(): void
  /** The number on the app's icon. */
  changeBadgeNum(count: number): void
  /** Hands over the message whose notification has opened the app, as JSON. */
  getMsgInfo(take: (message: string) => void): void
  /** The message that was handed over has been dealt with. */
  delMsgInfo(): void
}
