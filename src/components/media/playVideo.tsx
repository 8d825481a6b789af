import { lazy, Suspense } from 'react'
import { present } from '@/hooks/present'
import { WaitingMark } from '../dialogs/Waits'
import type { VideoPlayerProps } from './VideoPlayer'

type Video = Pick<VideoPlayerProps, 'source' | 'poster' | 'title' | 'data' | 'handlePlayVideo' | 'onEnd'>

/** Plays a video over the whole screen, until the user leaves it. The player's code is fetched only now. */
export function playVideo(video: Video) {
  // Anew for each call: one that has failed to load would never try again.
  const Player = lazy(async () => ({ default: (await import('./VideoPlayer')).VideoPlayer }))
  return present<void>(
    (close) => (
      <Suspense fallback={<WaitingMark onBack={close} />}>
        <Player {...video} fullScreen paused={false} disableBack={false} closeVideoPlayer={close} />
      </Suspense>
    ),
    undefined,
  )
}
