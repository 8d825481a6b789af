import { useEffect, useState } from 'react'
import { Animated, Dimensions, Easing } from 'react-native'
import { TRANSITION_MS, type TransitionProps } from './types'

export function Transition({ way, isLeaving, style, children }: TransitionProps) {
  const [shown] = useState(() => new Animated.Value(0))
  const [height, setHeight] = useState(Dimensions.get('window').height) // out of sight until it is measured
  useEffect(() => {
    const move = Animated.timing(shown, {
      toValue: isLeaving ? 0 : 1,
      duration: TRANSITION_MS,
      easing: isLeaving ? Easing.in(Easing.quad) : Easing.out(Easing.cubic),
      useNativeDriver: true,
    })
    move.start()
    return move.stop
  }, [shown, isLeaving])

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })
  return (
    <Animated.View
      style={[style, way === 'fade' ? { opacity: shown } : { transform: [{ translateY }] }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  )
}
