import { useEffect, useState, type ReactNode } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { hasNativeAnimations } from '../../platform/system'
import { screenH } from '../../utils/ScreenUtils'

/** Its children come in from the bottom edge. */
export function SlideIn({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const [down] = useState(() => new Animated.Value(screenH))
  useEffect(() => {
    Animated.timing(down, { toValue: 0, duration: 250, useNativeDriver: hasNativeAnimations }).start()
  }, [down])
  return <Animated.View style={[style, { transform: [{ translateY: down }] }]}>{children}</Animated.View>
}
