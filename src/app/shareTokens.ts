import { answerOf } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { isHandedOver } from '@/components/share/handOverToken'
import { isAppActive, onReturn } from '@/platform/appState'
import { clipboard } from '@/platform/clipboard'
import { AppEvents, onEvent } from '@/utils/AppEvents'
import { openLink } from './openLink'

/** What the server has refused, or is being asked about. It may be a password: once is enough. */
const sent = new Set<string>()

/** Only the server can tell whether a text is a share token, and for which link. */
async function followToken() {
  const text = await clipboard.read()
  if (!text || sent.has(text) || isHandedOver(text)) return
  sent.add(text)
  const answer = await answerOf(CommonApi.exchangeUrl<{ share_url?: string } | null>({ share_token: text }))
  if (answer && answer.code !== 200) return

  const link = answer?.data?.share_url
  if (link) await new Promise((resolve) => setTimeout(resolve, 500))
  sent.delete(text)
  if (!link || !isAppActive()) return
  openLink(link)
  if ((await clipboard.read()) === text) await clipboard.write('')
}

const check = () => void followToken().catch(console.warn)

/** Looks for a copied share token: now, at each return to the app and after each login. */
export function watchClipboard() {
  onReturn(check)
  onEvent(AppEvents.USER_LOGIN_SUCCESS, () => {
    sent.clear()
    check()
  })
  check()
}
