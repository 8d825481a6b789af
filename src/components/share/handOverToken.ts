import { clipboard } from '@/platform/clipboard'
import { links } from '@/platform/links'
import { toast } from '@/platform/overlays'

let handedOver = ''

/** Whether this user has copied it last, for others: it would lead them to their own link. */
export const isHandedOver = (token: string) => token === handedOver

/** Copies a share token and opens WeChat, where the user pastes it. */
export async function handOverToken(token: string) {
  handedOver = token
  await clipboard.write(token)
  toast('口令复制成功~')
  links.open('weixin://').catch(() => {}) // without WeChat the token is pasted elsewhere
}
