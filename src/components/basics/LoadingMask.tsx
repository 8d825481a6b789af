import { StyleSheet, View } from 'react-native'
import { color } from '@/styles'
import { LoadingIndicator } from './LoadingIndicator'

/** Covers what must wait: white for type 1, black for the dark screens' 2. */
export const LoadingMask = ({ type }: { type?: number }) => (
  <View style={[styles.mask, { backgroundColor: type === 1 ? color.white : color.black }]}>
    <LoadingIndicator type={type} />
  </View>
)

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, zIndex: 99, justifyContent: 'center' },
})
