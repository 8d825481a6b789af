import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

type Fitting = 'contain' | 'cover' | 'stretch'

/** What plays and how it looks. Read once: another video needs another `key`. */
export interface Settings {
  source?: { uri?: string | null }
  poster?: string | null
  title?: string
  /** The video's record. The player notes its place there, as `currentTime`, and the next one goes on from it. */
  data?: object | null
  paused?: boolean
  fullScreen?: boolean
  rate?: number
  volume?: number
  muted?: boolean
  repeat?: boolean
  resizeMode?: Fitting
  posterResizeMode?: Fitting
  /** The system's controls in place of ours. */
  controls?: boolean
  disableFullscreen?: boolean
  disableTimer?: boolean
  disablePlayPause?: boolean
  disableSeekbar?: boolean
  disableVolume?: boolean
  disableBack?: boolean
  seekColor?: string
  readedCount?: number | string | null
  style?: StyleProp<ViewStyle>
}

export interface VideoPlayerHandle {
  play(): void
  pause(): void
  toggleFullscreen(): void
}

export interface VideoPlayerProps extends Settings {
  ref?: Ref<VideoPlayerHandle>
  /** Each time it begins to play. */
  handlePlayVideo?(data: Settings['data']): void
  onEnd?(): void
  /** Full screen was left. */
  closeVideoPlayer?(): void
}

/** What lasts while the player moves between its box and the whole screen. */
export interface Playback {
  paused: boolean
  muted: boolean
  isFull: boolean
  setPaused(paused: boolean): void
  setMuted(muted: boolean): void
  toggleFullscreen(): void
}
