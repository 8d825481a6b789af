import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet, View, type EasingFunction } from 'react-native'
import { Text } from '../basics/Text'

const SUDDEN = Easing.bezier(0.25, 0.1, 0.25, 0.1)
const SOFT = Easing.bezier(0.25, 0.1, 0.25, 1)
const EVEN = Easing.inOut(Easing.ease)

type Step = [toValue: number, duration: number, delay: number, easing: EasingFunction]

/** A value that goes through its steps one after the other. */
function track(start: number, ...steps: Step[]) {
  const value = new Animated.Value(start)
  // Heights and borders are beyond the native driver.
  const timings = steps.map(([toValue, duration, delay, easing]) =>
    Animated.timing(value, { toValue, duration, delay, easing, useNativeDriver: false }),
  )
  return { value, motion: Animated.sequence(timings) }
}

const createTracks = () => ({
  textRise: track(0, [-13, 400, 0, SUDDEN]),
  textOpacity: track(0, [1, 400, 500, SUDDEN], [0, 500, 100, SUDDEN]),
  ringOpacity: track(0.4, [0, 300, 400, SOFT]),
  ringScale: track(0.01, [2.5, 600, 100, SOFT]),
  ringBorder: track(3, [4, 150, 400, EVEN], [1, 150, 0, SOFT]),
  rayOpacity: track(1, [0, 450, 550, SOFT]),
  rayHeight: track(0.01, [6, 150, 150, EVEN]),
  rayScale: track(1, [0.2, 200, 550, SOFT]),
  rayRise: track(4, [-2, 200, 100, SOFT], [-8, 600, 0, SOFT]),
})

const RAYS = [
  { left: 10, top: 17, rotate: '-60deg' },
  { left: 12, top: 15, rotate: '-30deg' },
  { left: 16, top: 15, rotate: '30deg' },
  { left: 18, top: 17, rotate: '60deg' },
]

/** A "+1", rays and a ring over a like icon. It plays once, as it mounts. Its measures are points. */
export function Burst({ onEnd }: { onEnd(): void }) {
  const [tracks] = useState(createTracks)
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    const all = Animated.parallel(Object.values(tracks).map(({ motion }) => motion))
    all.start(({ finished }) => finished && end())
    return () => all.stop()
  }, [tracks])

  const { textRise, textOpacity, ringOpacity, ringScale, ringBorder, rayOpacity, rayHeight, rayScale, rayRise } = tracks
  const ring = { opacity: ringOpacity.value, borderWidth: ringBorder.value, transform: [{ scale: ringScale.value }] }
  const ray = { opacity: rayOpacity.value, height: rayHeight.value }
  const shot = [{ translateY: rayRise.value }, { scaleY: rayScale.value }]
  return (
    <View aria-hidden style={styles.layer}>
      <Animated.View style={[styles.ring, ring]} />
      {RAYS.map(({ rotate, ...place }) => (
        <Animated.View key={rotate} style={[styles.ray, place, ray, { transform: [{ rotate }, ...shot] }]} />
      ))}
      <Animated.View style={[styles.plus, { opacity: textOpacity.value, transform: [{ translateY: textRise.value }] }]}>
        <Text style={styles.text}>+1</Text>
      </Animated.View>
    </View>
  )
}

const ORANGE = '#FD8C20'

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: -6, bottom: -5, width: 32, height: 39, zIndex: 1, pointerEvents: 'none' },
  ring: { position: 'absolute', left: 10, top: 15, width: 11, height: 11, borderRadius: 11, borderColor: '#FBCB45' },
  ray: { position: 'absolute', width: 1.5, borderRadius: 1.5, backgroundColor: ORANGE },
  plus: { position: 'absolute', left: 9, top: 9 },
  text: { fontSize: 12, color: ORANGE },
})
