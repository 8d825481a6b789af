/*
 * Keeps the state of one player (paused, muted, full screen) above `Stage`, which draws it either
 * in its box in the page or in an `Overlay`. The two places are different trees, so switching
 * mounts `Stage` anew; what must outlast the switch is held here and handed down as `playback` and
 * `record`.
 */
import { use, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { followDevice } from '@/platform/orientation'
import { Transition } from '@/platform/Transition'
import { IsOnTop } from '@/router/screens'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Overlay } from '../../dialogs/Overlay'
import { Stage } from './Stage'
import type { VideoPlayerProps } from './types'

export type { VideoPlayerHandle, VideoPlayerProps } from './types'

/** Plays a video or a sound within a page. For one that only plays over the whole screen there is `playVideo`. */
export function VideoPlayer({ ref, handlePlayVideo, onEnd, closeVideoPlayer, ...given }: VideoPlayerProps) {
  // Later changes of these props are ignored; only the ref and the three callbacks pulled out
  // above follow each render.
  const [settings] = useState(given)
  // Without `data` an object of its own still carries the place from one `Stage` to the next.
  const [record] = useState(settings.data ?? {})
  const [paused, setPaused] = useState(settings.paused ?? true)
  const [muted, setMuted] = useState(!!settings.muted)
  const [isFull, setIsFull] = useState(!!settings.fullScreen)
  // Nobody could stop it under another screen.
  if (!use(IsOnTop) && !paused) setPaused(true)

  // `closeVideoPlayer` is called on the way out only, never on entering.
  function toggleFullscreen() {
    if (isFull) closeVideoPlayer?.()
    setIsFull(!isFull)
  }
  // No dependency list: the handle is rebuilt after each render, or its `toggleFullscreen` would
  // go on seeing an old `isFull`.
  useImperativeHandle(ref, () => ({ play: () => setPaused(false), pause: () => setPaused(true), toggleFullscreen }))
  // What `followDevice` returns is the effect's cleanup, run on leaving full screen or unmounting.
  useEffect(() => (isFull ? followDevice() : undefined), [isFull])

  // An effect event sees the newest callback without being a dependency, so a new
  // `handlePlayVideo` alone doesn't report another start.
  const tellPlay = useEffectEvent(() => handlePlayVideo?.(settings.data))
  useEffect(() => {
    if (!paused) tellPlay()
  }, [paused])

  const playback = { paused, muted, isFull, setPaused, setMuted, toggleFullscreen }
  const stage = <Stage {...{ settings, playback, record, onEnd }} />
  const box = [styles.box, settings.style ?? styles.filling]
  // In full screen an empty box keeps the place in the page, unless the player began there and
  // never had one.
  if (!isFull) return <View style={box}>{stage}</View>
  return (
    <>
      {!settings.fullScreen && <View style={box} />}
      <Overlay onBack={toggleFullscreen}>
        <Transition way="slide" isLeaving={false} style={StyleSheet.absoluteFill}>
          <SafeAreaProvider style={styles.box}>
            <SafeAreaView style={styles.whole}>{stage}</SafeAreaView>
          </SafeAreaProvider>
        </Transition>
      </Overlay>
    </>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: color.black },
  whole: { flex: 1 },
  filling: { width: '100%', height: '100%', borderRadius: SW(12) },
})
