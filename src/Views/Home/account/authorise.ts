import { toast } from '@/platform/overlays'
import { socialAuth } from '@/platform/socialAuth'
import type { AuthApp } from '@/platform/socialAuth/types'
import { keepAsker } from '@/router/screens'

/** Asks WeChat or QQ for the user's account there. Ends with the grant, or with nothing once the user is told why. */
export async function authorise(app: AuthApp) {
  const end = await keepAsker(socialAuth.auth(app))
  if (typeof end === 'object') return end
  toast(end === 'cancelled' ? '已取消授权' : '授权失败')
  return undefined
}
