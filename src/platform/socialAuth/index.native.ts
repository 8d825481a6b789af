import { NativeModules } from 'react-native'
import type { SocialAuth } from './types'

/** The token has one name on Android and another on iOS. */
type Result = { openid?: string; access_token?: string; accessToken?: string } | null

interface AuthModule {
  auth(app: number, onEnd: (code: number, result: Result, message: string) => void): void
  deleteOauth(app: number, onEnd: () => void): void
}

/** The social apps' own module, in builds that have it. */
const host: { UMShareModule?: AuthModule | null } = NativeModules

export const socialAuth: SocialAuth = {
  auth: (app) =>
    new Promise((end) => {
      if (!host.UMShareModule) return end('failed')
      host.UMShareModule.auth(app, (code, result, message) => {
        const access_token = result?.access_token ?? result?.accessToken
        const isGranted = message === 'success' || code === 200
        if (isGranted && result?.openid && access_token) end({ open_id: result.openid, access_token })
        else end(message === 'cancel' ? 'cancelled' : 'failed')
      })
    }),
  deleteOauth: (app) =>
    new Promise((end) => (host.UMShareModule ? host.UMShareModule.deleteOauth(app, () => end()) : end())),
}
