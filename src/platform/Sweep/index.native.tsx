/*
 * Moves a childless view down by the given distance and back at an even speed, each way taking
 * half of SWEEP_MS. A new distance stops the loop and starts another.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { SWEEP_MS, type SweepProps } from './types'

export function Sweep({ distance, style }: SweepProps) {
  const [translateY] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(translateY, { toValue, duration: SWEEP_MS / 2, easing: Easing.linear, useNativeDriver: true })
    const sweep = Animated.loop(Animated.sequence([to(distance), to(0)]))
    sweep.start()
    return () => sweep.stop()
  }, [translateY, distance])
  return <Animated.View style={[style, { transform: [{ translateY }] }]} />
}
