import { useFrameMessages } from '../frameMessages'
import type { HtmlViewProps } from './types'

export function HtmlView({ html, height, onMessage }: HtmlViewProps) {
  const frame = useFrameMessages(onMessage)
  // Without "allow-same-origin" the page has no access to this one's storage and so not to the login.
  return (
    <iframe
      key={html} // changed in place, it would add to the browser's history
      ref={frame}
      srcDoc={html}
      sandbox="allow-scripts"
      scrolling="no"
      title="正文"
      style={{ display: 'block', width: '100%', height, border: 0 }}
    />
  )
}
