import { StyleSheet, View } from 'react-native'
import { GLIDE_MS, type GlideProps } from './types'

export const Glide = ({ shift, vertical, isHeld, style, ...view }: GlideProps) => (
  <View
    {...view}
    style={[style, !isHeld && styles.glides, { transform: [vertical ? { translateY: shift } : { translateX: shift }] }]}
  />
)

const styles = StyleSheet.create({
  glides: {
    transitionProperty: 'transform',
    transitionDuration: `${GLIDE_MS}ms`,
    transitionTimingFunction: 'cubic-bezier(0.2, 0.8, 0.4, 1)',
  } as object,
})
