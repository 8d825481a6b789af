/*
 * Brings a view in on mount and takes it out once isLeaving is set, by running one value between 0
 * (away) and 1 (in place). Opacity or a shift is derived from that value, and Shield covers fresh
 * content for the same length of time.
 */
import { useEffect, useState } from 'react'
import { Animated, Dimensions, Easing, StyleSheet, View } from 'react-native'
import { TRANSITION_MS, type TransitionProps } from './types'

export function Transition({ way, isLeaving, style, children }: TransitionProps) {
  const [shown] = useState(() => new Animated.Value(0))
  const [{ width, height }, setSize] = useState<{ width: number; height: number }>(Dimensions.get('window')) // out of sight until it is measured
  useEffect(() => {
    // A view told to leave while still coming turns back from where it is, because the timing
    // starts at the current value.
    const move = Animated.timing(shown, {
      toValue: isLeaving ? 0 : 1,
      duration: TRANSITION_MS,
      easing: isLeaving ? Easing.in(Easing.quad) : Easing.out(Easing.cubic),
      useNativeDriver: true,
    })
    move.start()
    return move.stop
  }, [shown, isLeaving])

  // For fromRight and a width of 390, the shift runs from 390 at 0 to 0 at 1.
  const from = (away: number) => shown.interpolate({ inputRange: [0, 1], outputRange: [away, 0] })
  const shift =
    way === 'slide' ? { translateY: from(height) } : { translateX: from(way === 'fromLeft' ? -width : width) }
  return (
    <Animated.View
      style={[style, way === 'fade' ? { opacity: shown } : { transform: [shift] }]}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      {children}
    </Animated.View>
  )
}

/** Lies over what has just come, and takes the second press of two: that was meant for what has opened it. */
export function Shield() {
  // It covers from the first render; the timer then removes it, and unmounting earlier clears the
  // timer.
  const [isUp, setIsUp] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), TRANSITION_MS)
    return () => clearTimeout(timer)
  }, [])
  return isUp && <View style={StyleSheet.absoluteFill} />
}
