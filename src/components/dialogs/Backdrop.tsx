import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'

interface Props {
  /** How dark the screen gets, from 0 to 1. */
  opacity?: number | string
  /** A press on nothing that takes it. */
  onPress?(): void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Darkens the screen behind what an overlay shows. It lies beside its content, which could not scroll within it. */
export const Backdrop = ({ opacity = 0.5, onPress, style, children }: Props) => (
  <>
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, { backgroundColor: `rgba(0, 0, 0, ${opacity})` }]}
      onPress={() => onPress?.()}
    />
    <View style={[styles.place, style]}>{children}</View>
  </>
)

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
})
