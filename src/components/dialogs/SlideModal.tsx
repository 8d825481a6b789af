import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Sheet } from './Sheet'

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
    <Sheet style={styles.place} onBack={clickCancel} onOutside={clickCancel}>
      {children}
    </Sheet>
  )
}

const styles = StyleSheet.create({
  // As large as the screen, so that a panel may also dock at an edge.
  place: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
})
