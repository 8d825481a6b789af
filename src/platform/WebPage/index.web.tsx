import { useFrameMessages } from '../frameMessages'
import type { Partner, WebPageProps } from './types'

const originOf = ({ base }: Partner) => new URL(base).origin

// A page may keep its own storage, unless that is the app's, where the login lies.
const isForeign = (url: string) => URL.canParse(url) && new URL(url).origin !== location.origin

export function WebPage({ url, partner }: WebPageProps) {
  const frame = useFrameMessages((text, origin) => {
    if (partner && origin === originOf(partner)) partner.hear(text)
  })

  async function finish(partner: Partner) {
    try {
      await fetch(url, { method: 'HEAD', mode: 'no-cors' }) // a frame ends well with the browser's own page of a failure
    } catch {
      return partner.onFail()
    }
    const { greeting } = partner
    if (greeting) frame.current?.contentWindow?.postMessage(JSON.stringify(greeting), originOf(partner))
    partner.onLoad()
  }

  return (
    <iframe
      key={url} // changed in place, it would add to the browser's history
      ref={frame}
      src={url}
      onLoad={partner && (() => void finish(partner))}
      sandbox={`allow-scripts allow-forms${isForeign(url) ? ' allow-same-origin' : ''}`}
      referrerPolicy="no-referrer"
      title="网页"
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  )
}
