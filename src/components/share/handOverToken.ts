import { clipboard } from '../../platform/clipboard'
import { links } from '../../platform/links'
import { toast } from '../../platform/overlays'

/** Copies a share token and opens WeChat, where the user pastes it. */
export async function handOverToken(token: string) {
  await clipboard.write(token)
  toast('口令复制成功~')
  links.open('weixin://').catch(() => {}) // without WeChat the token is pasted elsewhere
}
