import { useFrameMessages } from '../frameMessages'
import { originOf, type Partner, type WebPageProps } from './types'

// A page may keep its own storage, unless that is the app's, where the login lies.
const isForeign = (url: string) => URL.canParse(url) && originOf(url) !== location.origin

export function WebPage({ url, partner }: WebPageProps) {
  const frame = useFrameMessages((text, origin) => {
    if (partner && origin === originOf(partner.base)) partner.hear(text)
  })

  async function finish(partner: Partner) {
    try {
      await fetch(url, { method: 'HEAD', mode: 'no-cors' }) // a frame ends well with the browser's own page of a failure
    } catch {
      return partner.onFail()
    }
    const { greeting } = partner
    if (greeting) frame.current?.contentWindow?.postMessage(JSON.stringify(greeting), originOf(partner.base))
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
