/*
 * Passes the login to the carriers' module and its events to the listener. In a build without the
 * module a login shows a toast, and no result comes.
 */
import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native'
import { toast } from '../overlays'
import type { OneTap } from './types'

interface VerifyModule extends NativeModule {
  PHONE_NUMBER_EVENT_NAME: string
  oneStepLogin(url: string): void
}

/** The carriers' own module, in builds that have it. */
const host: { VerifyModule?: VerifyModule | null } = NativeModules

export const oneTap: OneTap = {
  oneStepLogin: (url) => (host.VerifyModule ? host.VerifyModule.oneStepLogin(url) : toast('当前版本暂不支持一键登录')),
  onResult(listener) {
    const module = host.VerifyModule
    // Without a module `heard` is empty, and the returned removal does nothing.
    const heard = module && new NativeEventEmitter(module).addListener(module.PHONE_NUMBER_EVENT_NAME, listener)
    return () => heard?.remove()
  },
}
