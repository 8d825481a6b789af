import { useEffectEvent, useLayoutEffect, useRef } from 'react'

/** Gives the `ref` of a frame whose page is heard, and no other. */
export function useFrameMessages(hear: (text: string, origin: string) => void) {
  const frame = useRef<HTMLIFrameElement>(null)
  const take = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow) hear(String(data), origin)
  })
  // Before the frame's page can speak.
  useLayoutEffect(() => {
    const listener = (event: MessageEvent) => take(event)
    addEventListener('message', listener)
    return () => removeEventListener('message', listener)
  }, [])
  return frame
}
