/*
 * Fades its children to half opacity and back, 700 ms each way, in a loop on the native driver
 * that starts on mount and stops on unmount.
 */
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import type { Pulsing } from './types'

export function Pulse({ style, children }: Pulsing) {
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true })
    const pulse = Animated.loop(Animated.sequence([to(0.5), to(1)]))
    pulse.start()
    return () => pulse.stop()
  }, [opacity])
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}
