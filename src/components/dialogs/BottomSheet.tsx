import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { bottomInset } from '../../platform/system'
import { color } from '../../styles'
import { SW } from '../../utils/ScreenUtils'
import { Backdrop } from './Backdrop'
import { Overlay } from './Overlay'
import { SlideIn } from './SlideIn'

interface Props {
  onBack?(): void
  /** A press above the sheet. */
  onOutside?(): void
  /** How dark the screen gets. */
  opacity?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A panel that comes up from the screen's lower edge. */
export const BottomSheet = ({ onBack, onOutside, opacity, style, children }: Props) => (
  <Overlay onBack={onBack}>
    <Backdrop opacity={opacity} style={styles.bottom} onPress={onOutside}>
      <SlideIn style={[styles.sheet, style]}>{children}</SlideIn>
    </Backdrop>
  </Overlay>
)

const styles = StyleSheet.create({
  bottom: { alignItems: 'stretch', justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '80%',
    borderTopLeftRadius: SW(24),
    borderTopRightRadius: SW(24),
    borderBottomWidth: bottomInset, // below the system's own bar
    borderColor: color.white,
    overflow: 'hidden',
    backgroundColor: color.white,
  },
})
