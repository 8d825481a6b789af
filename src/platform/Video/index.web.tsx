import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import type { VideoProps } from './types'

/** The browser's own element: the phones' package doesn't tell here when playing is refused. */
export function Video({ ref, uri, paused, rate, volume, muted, repeat, fit, controls, ...hear }: VideoProps) {
  const element = useRef<HTMLVideoElement>(null)
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (element.current) element.current.currentTime = seconds
    },
  }))

  // Some browsers start a sound only within a tap: the play button is then shown again.
  const refused = useEffectEvent(({ name }: Error) => name === 'NotAllowedError' && hear.onPaused(true))
  useEffect(() => {
    if (paused) element.current?.pause()
    else element.current?.play().catch((error: Error) => refused(error))
  }, [paused])
  useEffect(() => {
    if (element.current) Object.assign(element.current, { playbackRate: rate, volume })
  }, [rate, volume])

  return (
    <video
      ref={element}
      src={uri}
      muted={muted}
      loop={repeat}
      controls={controls}
      playsInline
      preload="metadata"
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      onLoadedMetadata={({ currentTarget }) => hear.onLoad(currentTarget.duration)}
      onTimeUpdate={({ currentTarget }) => hear.onProgress(currentTarget.currentTime)}
      onPlay={({ currentTarget }) => hear.onPaused(currentTarget.paused)}
      onPause={({ currentTarget }) => currentTarget.error || hear.onPaused(currentTarget.paused)}
      onEnded={hear.onEnd}
      onError={hear.onError}
    />
  )
}
