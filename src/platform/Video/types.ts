import type { Ref } from 'react'

export interface VideoHandle {
  seek(seconds: number): void
}

/** A video or a sound that fills the box around it. */
export interface VideoProps {
  ref: Ref<VideoHandle>
  uri: string
  paused: boolean
  rate: number
  volume: number
  muted: boolean
  repeat: boolean
  fit: 'contain' | 'cover' | 'fill'
  /** The system's own. */
  controls: boolean
  onLoad(duration: number): void
  onProgress(seconds: number): void
  /** The system has paused it, as for a call, or let it play on. */
  onPaused(paused: boolean): void
  onEnd(): void
  onError(): void
}
