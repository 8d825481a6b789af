import { useEffect, useEffectEvent, useRef } from 'react'
import type { HtmlViewProps } from './types'

export function HtmlView({ html, height, onMessage }: HtmlViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow) onMessage(String(data))
  })
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event)
    addEventListener('message', listener)
    return () => removeEventListener('message', listener)
  }, [])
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
