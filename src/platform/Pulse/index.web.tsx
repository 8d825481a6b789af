import { StyleSheet, View } from 'react-native'
import type { Pulsing } from './types'

/** By CSS: `Animated` would weigh 74 KB here, and run script for every frame. */
export const Pulse = ({ style, children }: Pulsing) => <View style={[style, styles.pulse]}>{children}</View>

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: [{ '50%': { opacity: 0.5 } }],
    animationDuration: '1400ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as object,
})
