import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../../basics/Text'
import { PictureButton } from '../../buttons/PictureButton'
import { SeekBar } from './SeekBar'
import type { Playback, Settings } from './types'

interface Props {
  settings: Settings
  playback: Playback
  time: number
  duration?: number
  seek(seconds: number): void
}

/** The bars above and below the picture. */
export function Controls({ settings, playback, time, duration = 0, seek }: Props) {
  const { title, disableBack = true, disableVolume = true, seekColor = color.white } = settings
  const { paused, muted, isFull, setPaused, setMuted, toggleFullscreen } = playback
  const hasBack = isFull && !disableBack
  return (
    <View style={styles.all}>
      <View style={[styles.bar, (hasBack || !!title) && styles.shaded]}>
        {hasBack && <Button label="返回" picture="/common/backWhite.png" onPress={toggleFullscreen} />}
        <Text numberOfLines={1} style={[look.body, styles.title, !hasBack && styles.alone]}>
          {title}
        </Text>
      </View>
      <View style={[styles.bar, styles.shaded]}>
        {!settings.disablePlayPause && (
          <Button
            label={paused ? '播放' : '暂停'}
            picture={paused ? '/video/play.png' : '/video/pause.png'}
            onPress={() => setPaused(!paused)}
          />
        )}
        <View style={styles.middle}>
          {!settings.disableSeekbar && <SeekBar {...{ time, duration, seek }} tint={seekColor} />}
        </View>
        {!settings.disableTimer && (
          <Text style={[look.time, styles.timer]}>{`${clock(time)} / ${clock(duration)}`}</Text>
        )}
        {!disableVolume && (
          <Button
            label={muted ? '打开声音' : '静音'}
            picture={muted ? '/video/muted.png' : '/video/sound.png'}
            onPress={() => setMuted(!muted)}
          />
        )}
        {!settings.disableFullscreen && (
          <Button
            label={isFull ? '退出全屏' : '全屏'}
            picture={isFull ? '/video/shrink.png' : '/video/expand.png'}
            onPress={toggleFullscreen}
          />
        )}
      </View>
    </View>
  )
}

const Button = (button: { label: string; picture: string; onPress(): void }) => (
  <PictureButton {...button} width={36} style={styles.button} />
)

const clock = (seconds: number) =>
  [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':')

const styles = StyleSheet.create({
  all: { position: 'absolute', inset: 0, justifyContent: 'space-between', pointerEvents: 'box-none' },
  bar: { flexDirection: 'row', alignItems: 'center', height: SW(80), pointerEvents: 'box-none' },
  shaded: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  button: { width: SW(84), height: SW(80) },
  title: { flex: 1, marginRight: SW(24), color: color.white },
  alone: { marginLeft: SW(24) },
  middle: { flex: 1, paddingHorizontal: SW(12) },
  timer: { marginHorizontal: SW(12), color: color.white, fontVariant: ['tabular-nums'] },
})
