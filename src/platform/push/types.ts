type AliasType = 'release' | 'debug'

export interface Push {
  /** Starts the push and the analytics service: from now on the phone receives messages. */
  initUm(): void
  /** The number on the app's icon. */
  changeBadgeNum(count: number): void
  /** From now on the push service reaches this user under the alias. */
  addAlias(alias: string, type: AliasType): void
  deleteAlias(alias: string, type: AliasType): void
  /** Hands over the token by which the push service knows this installation. */
  appInfo(take: (deviceToken: string) => void): void
  /** Lets the system ask whether the app may show notifications, once for good, where it gets any. */
  askToNotify(): void
  /** Opens the system's settings of the app's notifications. Android only. */
  openNotificationSettings(): void
  /** Hears of each notification that is tapped while the app runs, unless that comes as a link. Returns its removal. */
  onTap(listener: () => void): () => void
  /** Hands over the message whose notification has opened the app, as JSON. */
  getMsgInfo(take: (message: string) => void): void
  /** The message that was handed over has been dealt with. */
  delMsgInfo(): void
}
