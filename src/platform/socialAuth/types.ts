import type { SocialApp } from '../share/types'

/** The social apps whose accounts can stand for the user. */
export type AuthApp = typeof SocialApp.WeChat | typeof SocialApp.QQ

/** With this the server asks the social app who the user is. */
interface Grant {
  open_id: string
  access_token: string
}

export interface SocialAuth {
  auth(app: AuthApp): Promise<Grant | 'cancelled' | 'failed'>
  /** Forgets the last grant, so that the app asks the user anew. */
  deleteOauth(app: AuthApp): Promise<void>
}
