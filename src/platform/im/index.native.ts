/*
 * Puts the native message module behind the app's `Im`. Commands pass straight through, while
 * messages and news of the connection come back in one kind of event, told apart by its code.
 * Without the module, commands resolve with nothing done.
 */
import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native'
import type { Im, ImMessage } from './types'

/**
 * The module brings its codes and event names as constants, so the code below compares names and
 * holds no numbers of its own.
 */
interface Module extends NativeModule, Omit<Im, 'loginStatus' | 'onMessage' | 'onConnected'> {
  USER_STATUS_LOGOUT: number
  USER_STATUS_LOGINED: number
  RECEIVE_NEW_MESSAGE: number
  IM_SDK_CONNECTED: number
  IM_CALL_BACK: string
  IM_ERROR: string
  imSDKConectloginStatus(take: (status: number) => void): void
}

/** A build without the module is never logged in. */
const { TXIModule }: { TXIModule?: Module | null } = NativeModules

export const im: Im = {
  initIMSDK: async (options) => TXIModule?.initIMSDK(options),
  async loginStatus() {
    if (!TXIModule) return 'loggedOut'
    const status = await new Promise<number>((take) => TXIModule.imSDKConectloginStatus(take))
    if (status === TXIModule.USER_STATUS_LOGINED) return 'loggedIn'
    // A status that is neither of the two known ones counts as still logging in.
    return status === TXIModule.USER_STATUS_LOGOUT ? 'loggedOut' : 'loggingIn'
  },
  imSDKRequestLoginData: async (login) => TXIModule?.imSDKRequestLoginData(login),
  imSDKlogout: async () => TXIModule?.imSDKlogout(),
  c2cReadReportByToUserId: async (peerId) => TXIModule?.c2cReadReportByToUserId(peerId),
  deleteConversation: async (peerId) => TXIModule?.deleteConversation(peerId),
  // Gives no removal: a second call would add a second listener, and each message would be taken
  // twice.
  onMessage(take) {
    if (!TXIModule) return
    const events = new NativeEventEmitter(TXIModule)
    events.addListener(TXIModule.IM_ERROR, console.warn)
    events.addListener(TXIModule.IM_CALL_BACK, ({ code, data }: { code: number; data: ImMessage }) => {
      // The same event also brings `IM_SDK_CONNECTED`, which `onConnected` picks out in the same
      // way.
      if (code === TXIModule.RECEIVE_NEW_MESSAGE) take(data)
    })
  },
  onConnected(tell) {
    if (!TXIModule) return
    new NativeEventEmitter(TXIModule).addListener(TXIModule.IM_CALL_BACK, ({ code }: { code: number }) => {
      if (code === TXIModule.IM_SDK_CONNECTED) tell()
    })
  },
}
