import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { Video } from '@/platform/Video'
import type { VideoHandle } from '@/platform/Video/types'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import { Text } from '../../basics/Text'
import { PictureButton } from '../../buttons/PictureButton'
import { Icon, Photo } from '../Picture'
import { Controls } from './Controls'
import type { Playback, Settings } from './types'

/** Milliseconds after which the controls leave a playing video. */
const REST = 4000

interface Props {
  settings: Settings
  playback: Playback
  record: { currentTime?: number }
  onEnd?(): void
}

/** The picture and all that lies over it. It is made anew on the way into full screen and out of it. */
export function Stage({ settings, playback, record, onEnd }: Props) {
  const { source, poster, rate = 1, volume = 1, repeat = false, controls = false, readedCount } = settings
  const { resizeMode = 'contain', posterResizeMode = 'contain' } = settings
  const { paused, muted, setPaused } = playback
  const video = useRef<VideoHandle>(null)
  const [time, setTime] = useState(Number(record.currentTime) || 0)
  const [duration, setDuration] = useState<number>()
  const [hasFailed, setHasFailed] = useState(!source?.uri)
  const isLoaded = duration !== undefined

  const [isResting, setIsResting] = useState(false)
  const [touches, setTouches] = useState(0)
  useEffect(() => {
    if (paused || isResting) return
    const rest = setTimeout(() => setIsResting(true), REST)
    return () => clearTimeout(rest)
  }, [paused, isResting, touches])
  if (paused && isResting) setIsResting(false)

  function note(currentTime: number) {
    Object.assign(record, { currentTime })
    setTime(currentTime)
  }
  function seek(seconds: number) {
    video.current?.seek(seconds)
    note(seconds)
    setTouches((count) => count + 1)
  }
  function load(seconds: number) {
    setDuration(Number.isFinite(seconds) ? seconds : 0) // a stream has no end
    if (time) seek(time)
  }
  function end() {
    setPaused(true)
    seek(0)
    onEnd?.()
  }
  function fail() {
    setHasFailed(true)
    setDuration(undefined)
    setPaused(true)
  }
  // Playing again is trying again.
  const [wasPaused, setWasPaused] = useState(paused)
  if (paused !== wasPaused) {
    setWasPaused(paused)
    if (!paused) setHasFailed(!source?.uri)
  }

  return (
    <View style={styles.stage}>
      {!!source?.uri && !hasFailed && (
        <Video
          ref={video}
          uri={source.uri}
          fit={resizeMode === 'stretch' ? 'fill' : resizeMode}
          {...{ paused, rate, volume, muted, repeat, controls }}
          onLoad={load}
          onProgress={(seconds) => isLoaded && note(seconds)}
          onPaused={setPaused}
          onEnd={end}
          onError={fail}
        />
      )}
      {!!poster && !hasFailed && (!isLoaded || (paused && !time)) && (
        <Photo uri={poster} resizeMode={posterResizeMode} style={styles.poster} />
      )}
      {!controls && (
        <>
          <Pressable
            accessible={false}
            tabIndex={-1}
            style={StyleSheet.absoluteFill}
            onPress={() => setIsResting(!isResting)}
          />
          {(!isResting || !isLoaded) && <Controls {...{ settings, playback, time, duration, seek }} />}
        </>
      )}
      {paused && !!source?.uri && (
        <PictureButton
          label="播放视频"
          picture="/LocalInformation/videoPlay.png"
          width={78}
          onPress={() => setPaused(false)}
        />
      )}
      {!paused && !isLoaded && !hasFailed && <ActivityIndicator size="large" color={color.white} />}
      {hasFailed && <Text style={[look.secondary, styles.white]}>视频加载失败</Text>}
      {!Number.isNaN(int(readedCount)) && !playback.isFull && (
        <View style={[styles.badge, !!settings.title && styles.belowTitle]}>
          <Icon picture="/LocalInformation/readIcon.png" width={28} height={20} tintColor={color.white} />
          <Text style={[look.time, styles.white]}>{readedCount}</Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SW(12), backgroundColor: color.black },
  poster: { position: 'absolute', inset: 0, backgroundColor: color.black },
  white: { color: color.white },
  belowTitle: { top: SW(100) },
  badge: {
    pointerEvents: 'none',
    position: 'absolute',
    top: SW(20),
    left: SW(20),
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(8),
    paddingHorizontal: SW(14),
    paddingVertical: SW(6),
    borderRadius: SW(24),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
})
