import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { GROWTH_MS, type LoadingBarProps } from './types'

export function LoadingBar({ style }: LoadingBarProps) {
  const [grown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const growth = Animated.timing(grown, {
      toValue: 1,
      duration: GROWTH_MS,
      easing: Easing.ease,
      useNativeDriver: false, // widths are beyond it
    })
    growth.start()
    return () => growth.stop()
  }, [grown])
  const width = grown.interpolate({ inputRange: [0, 0.5, 1], outputRange: ['0%', '16%', '87%'] })
  return <Animated.View style={[style, { width }]} />
}
