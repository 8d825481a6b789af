type AliasType = 'release' | 'debug'

export interface Push {
  /** Lets the phone receive messages from now on. */
  initUm(): void
  /** The number on the app's icon. */
  changeBadgeNum(count: number): void
  /** From now on the push service reaches this user under the alias. */
  addAlias(alias: string, type: AliasType): void
  deleteAlias(alias: string, type: AliasType): void
  /** Hands over the token by which the push service knows this installation. */
  appInfo(take: (deviceToken: string) => void): void
  /** Opens the system's settings of the app's notifications. Android only. */
  openNotificationSettings(): void
  /** Hears of each notification that is tapped while the app runs. */
  onTap(listener: () => void): void
  /** Hands over the message whose notification has opened the app, as JSON. */
  getMsgInfo(take: (message: string) => void): void
  /** The message that was handed over has been dealt with. */
  delMsgInfo(): void
}
