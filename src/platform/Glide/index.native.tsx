import { useLayoutEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { GLIDE_MS, type GlideProps } from './types'

export function Glide({ shift, vertical, isHeld, style, ...view }: GlideProps) {
  const [now] = useState(() => new Animated.Value(shift))
  useLayoutEffect(() => {
    if (isHeld) return now.setValue(shift)
    const easing = Easing.out(Easing.cubic)
    const move = Animated.timing(now, { toValue: shift, duration: GLIDE_MS, easing, useNativeDriver: true })
    move.start()
    return move.stop
  }, [now, shift, isHeld])
  return (
    <Animated.View {...view} style={[style, { transform: [vertical ? { translateY: now } : { translateX: now }] }]} />
  )
}
