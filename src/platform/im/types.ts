/** `content` is JSON. Only a message out of the history has a `time`. */
export interface ImMessage {
  content?: string
  flow: 'in' | 'out'
  time?: number | string
}

/** The service that brings one-to-one messages as they are written. They are sent through the platform's server. */
export interface Im {
  initIMSDK(options: { appId: string }): Promise<void>
  /** A login outlasts a lost connection, which the service mends by itself. */
  loginStatus(): Promise<'loggedOut' | 'loggingIn' | 'loggedIn'>
  imSDKRequestLoginData(login: { userId: string; userSig: string }): Promise<void>
  imSDKlogout(): Promise<void>
  c2cReadReportByToUserId(peerId: string): Promise<void>
  deleteConversation(peerId: string): Promise<void>
  /** For the rest of the run. */
  onMessage(take: (message: ImMessage) => void): void
  /** Each time the connection stands, the first too: what was written until then doesn't come by `onMessage`. */
  onConnected(tell: () => void): void
}
