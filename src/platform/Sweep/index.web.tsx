import { StyleSheet, View } from 'react-native'
import { SWEEP_MS, type SweepProps } from './types'

/** By CSS, which knows a box's own height: keyframes can't be told another. */
export const Sweep = ({ distance, style }: SweepProps) => (
  <View style={[{ height: distance }, styles.sweeps]}>
    <View style={style} />
  </View>
)

const styles = StyleSheet.create({
  sweeps: {
    animationKeyframes: [{ '50%': { transform: 'translateY(100%)' } }],
    animationDuration: `${SWEEP_MS}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as object,
})
