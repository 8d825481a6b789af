/*
 * Plays a one-off animation made of many small tracks. Each track pairs an animated value with the
 * sequence of timings that drives it; the component creates the whole set once per mount, starts
 * the sequences together and binds the values to the styles of a ring, four rays and a sign. The
 * host hears `onEnd` only when all of them have run out. To play again, it must mount a new
 * `Burst`, as with a changed `key`.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet, View, type EasingFunction } from 'react-native'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

/**
 * This differs from `SOFT` only in the last number. With 0.1 the curve is still moving when it
 * reaches its end; with 1 it slows to a standstill there.
 */
const SUDDEN = Easing.bezier(0.25, 0.1, 0.25, 0.1)
const SOFT = Easing.bezier(0.25, 0.1, 0.25, 1)
const EVEN = Easing.inOut(Easing.ease)

/**
 * Times are milliseconds, and a delay counts from the end of the step before it, not from the
 * start of the burst.
 */
type Step = [toValue: number, duration: number, delay: number, easing: EasingFunction]

/** A value that goes through its steps one after the other. */
function track(start: number, ...steps: Step[]) {
  const value = new Animated.Value(start)
  // Heights and borders are beyond the native driver.
  const timings = steps.map(([toValue, duration, delay, easing]) =>
    Animated.timing(value, { toValue, duration, delay, easing, useNativeDriver: false }),
  )
  // For `textOpacity` this means: wait 500, fade in for 400, wait 100, fade out for 500, which is
  // 1500 ms in all. That is the longest track, so it sets when the burst ends.
  return { value, motion: Animated.sequence(timings) }
}

/**
 * A function, not a constant, because animated values are mutable: bursts on screen together would
 * otherwise drive each other's.
 */
const createTracks = () => ({
  textRise: track(0, [-13, 400, 0, SUDDEN]),
  textOpacity: track(0, [1, 400, 500, SUDDEN], [0, 500, 100, SUDDEN]),
  thumbTurn: track(6, [-6, 400, 0, EVEN], [0, 300, 0, EVEN]),
  thumbOpacity: track(0, [1, 300, 0, SUDDEN], [0, 300, 0, EVEN]),
  thumbScale: track(0.6, [1.4, 400, 0, EVEN], [1, 200, 0, SOFT]),
  ringOpacity: track(0.4, [0, 300, 400, SOFT]),
  ringScale: track(0.01, [2.5, 600, 100, SOFT]),
  ringBorder: track(3, [4, 150, 400, EVEN], [1, 150, 0, SOFT]),
  rayOpacity: track(1, [0, 450, 550, SOFT]),
  rayHeight: track(0.01, [6, 150, 150, EVEN]),
  rayScale: track(1, [0.2, 200, 550, SOFT]),
  rayRise: track(4, [-2, 200, 100, SOFT], [-8, 600, 0, SOFT]),
})

/**
 * The index ties each angle to `rays[i]` of the chosen size, so this list and both `rays` lists
 * must keep the same length.
 */
const ANGLES = ['-60deg', '-30deg', '30deg', '60deg']

/** Measures are points. */
const SMALL = {
  box: { left: -6, bottom: -5, width: 32, height: 39 },
  ring: { left: 10, top: 15, width: 11, height: 11 },
  rays: [10, 12, 16, 18].map((left, i) => ({ left, top: [17, 15, 15, 17][i], width: 1.5 })),
}
/**
 * The percentages place the box relative to its host. `as const` keeps them as literal types,
 * which the style's type demands.
 */
const BIG = {
  box: { left: '42%', bottom: '60%', width: 84, height: 84 },
  ring: { left: 16, top: 16, width: 32, height: 32 },
  rays: [4, 12, 48, 56].map((left, i) => ({ left, top: [14, 9, 9, 14][i], width: 3 })),
} as const

/** Rays and a ring: with a "+1" over a like icon, or `big` with a thumb over a card. It plays once, as it mounts. */
export function Burst({ big, onEnd }: { big?: boolean; onEnd?(): void }) {
  const size = big ? BIG : SMALL
  const [tracks] = useState(createTracks)
  // Calls the newest `onEnd` without making it a dependency, so a host that passes a new function
  // on each render doesn't restart the animation.
  const end = useEffectEvent(() => onEnd?.())
  useEffect(() => {
    const all = Animated.parallel(Object.values(tracks).map(({ motion }) => motion))
    // Stopping on unmount also calls this back, but with `finished` false, so a burst that is cut
    // short reports no end.
    all.start(({ finished }) => finished && end())
    return () => all.stop()
  }, [tracks])

  const { textRise, textOpacity, ringOpacity, ringScale, ringBorder, rayOpacity, rayHeight, rayScale, rayRise } = tracks
  const ring = { opacity: ringOpacity.value, borderWidth: ringBorder.value, transform: [{ scale: ringScale.value }] }
  const ray = { opacity: rayOpacity.value, height: rayHeight.value }
  // Comes after `rotate` in the transform, so a ray travels along its own slanted axis: from 4 to
  // -8 is 12 points outwards. Scaling comes last and doesn't shorten that way.
  const shot = [{ translateY: rayRise.value }, { scaleY: rayScale.value }]
  // Values outside the input range are extrapolated, so 6 becomes 6deg and -6 becomes -6deg.
  const turn = tracks.thumbTurn.value.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '1deg'] })
  const thumb = {
    opacity: tracks.thumbOpacity.value,
    transform: [{ rotate: turn }, { scale: tracks.thumbScale.value }],
  }
  const plus = { opacity: textOpacity.value, transform: [{ translateY: textRise.value }] }
  return (
    <View aria-hidden style={[styles.layer, size.box]}>
      <Animated.View style={[styles.ring, size.ring, ring]} />
      {ANGLES.map((rotate, i) => (
        <Animated.View key={rotate} style={[styles.ray, size.rays[i], ray, { transform: [{ rotate }, ...shot] }]} />
      ))}
      <Animated.View style={[styles.sign, big ? thumb : plus]}>
        {big ? <Icon picture="/zorGroup/giveZan_ok.png" width={84} /> : <Text style={styles.text}>+1</Text>}
      </Animated.View>
    </View>
  )
}

const ORANGE = '#FD8C20'

const styles = StyleSheet.create({
  layer: { position: 'absolute', zIndex: 1, pointerEvents: 'none' },
  ring: { position: 'absolute', borderRadius: 16, borderColor: '#FBCB45' },
  ray: { position: 'absolute', borderRadius: 3, backgroundColor: ORANGE },
  sign: { position: 'absolute', left: 9, top: 9 },
  text: { fontSize: 12, color: ORANGE },
})
