import { useRef, useState } from 'react'
import { StyleSheet, View, type GestureResponderEvent } from 'react-native'
import { SW } from '@/utils/ScreenUtils'

interface Props {
  time: number
  duration: number
  tint: string
  seek(seconds: number): void
}

/** Shows how far the video is, and takes it to where a finger touches or drags. */
export function SeekBar({ time, duration, tint, seek }: Props) {
  const [width, setWidth] = useState(0)
  const left = useRef(0)
  const share = duration && Math.min(1, time / duration)

  function follow({ nativeEvent }: GestureResponderEvent) {
    // Short of the end, which would rewind under the finger.
    seek(duration * Math.max(0, Math.min(0.99, (nativeEvent.pageX - left.current) / width)))
  }
  return (
    <View
      role="slider"
      aria-label="播放进度"
      aria-valuemin={0}
      aria-valuemax={Math.floor(duration)}
      aria-valuenow={Math.floor(time)}
      style={styles.reach}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => duration > 0 && width > 0}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        left.current = event.nativeEvent.pageX - event.nativeEvent.locationX
        follow(event)
      }}
      onResponderMove={follow}
    >
      <View style={styles.track}>
        <View style={[styles.played, { width: `${share * 100}%`, backgroundColor: tint }]} />
        <View style={[styles.knob, { backgroundColor: tint }]} />
      </View>
    </View>
  )
}

const KNOB = SW(22)

const styles = StyleSheet.create({
  reach: { height: SW(80), justifyContent: 'center' },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SW(4),
    backgroundColor: 'rgba(255, 255, 255, 0.35)',
    pointerEvents: 'none',
  },
  played: { height: '100%' },
  knob: { width: KNOB, height: KNOB, marginHorizontal: -KNOB / 2, borderRadius: KNOB },
})
