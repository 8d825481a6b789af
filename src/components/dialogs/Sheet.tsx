import { useContext, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Transition } from '@/platform/Transition'
import type { TransitionProps } from '@/platform/Transition/types'
import { Backdrop } from './Backdrop'
import { IsLeaving, Overlay } from './Overlay'

export interface SheetProps {
  onBack?(): void
  /** A press beside the sheet. */
  onOutside?(): void
  /** How dark the screen gets. */
  opacity?: number
  way?: TransitionProps['way']
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A bare panel that comes in while the screen darkens, and leaves the same way once it is no longer rendered. */
export const Sheet = ({ onBack, onOutside, opacity, way = 'slide', style, children }: SheetProps) => (
  <Overlay lingers onBack={onBack}>
    <Moving way="fade" style={StyleSheet.absoluteFill}>
      <Backdrop opacity={opacity} onPress={onOutside} />
    </Moving>
    <View style={styles.place}>
      <Moving way={way} style={style}>
        {children}
      </Moving>
    </View>
  </Overlay>
)

const Moving = (props: Omit<TransitionProps, 'isLeaving'>) => (
  <Transition {...props} isLeaving={useContext(IsLeaving)} />
)

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', pointerEvents: 'box-none' },
})
