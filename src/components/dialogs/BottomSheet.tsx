import { StyleSheet } from 'react-native'
import { bottomInset } from '@/platform/insets'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Sheet, type SheetProps } from './Sheet'

/** A white panel that comes up from the screen's lower edge. */
export const BottomSheet = ({ style, ...sheet }: SheetProps) => <Sheet {...sheet} style={[styles.sheet, style]} />

const styles = StyleSheet.create({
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
