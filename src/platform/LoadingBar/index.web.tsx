import { StyleSheet, View } from 'react-native'
import { GROWTH_MS, type LoadingBarProps } from './types'

export const LoadingBar = ({ style }: LoadingBarProps) => <View style={[style, styles.grows]} />

const styles = StyleSheet.create({
  grows: {
    width: '87%',
    animationKeyframes: [{ from: { width: 0 }, '50%': { width: '16%' } }],
    animationDuration: `${GROWTH_MS}ms`,
    animationTimingFunction: 'ease',
  } as object,
})
