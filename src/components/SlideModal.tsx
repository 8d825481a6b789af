import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Overlay } from './Overlay'
import { SlideIn } from './SlideIn'

interface Props {
  modalVisible: boolean
  /** A press on nothing that takes it, or the back key. */
  clickCancel?(): void
  children?: ReactNode
}

/** Puts a panel of the screen's own in the middle of the darkened screen. */
export function SlideModal({ modalVisible, clickCancel, children }: Props) {
  if (!modalVisible) return null
  return (
    <Overlay onBack={clickCancel}>
      <Pressable style={styles.backdrop} accessible={false} tabIndex={-1} onPress={clickCancel}>
        <SlideIn>{children}</SlideIn>
      </Pressable>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
})
