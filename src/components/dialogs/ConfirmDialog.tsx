import { StyleSheet } from 'react-native'
import { color, size } from '@/styles'
import { lineOf, SH, ST, SW } from '@/utils/ScreenUtils'
import { DialogFrame, type DialogProps } from './DialogFrame'
import { Text } from '../basics/Text'

interface Props extends DialogProps {
  sureBgColor?: string
  sureTextColor?: string
  /** Of each button, in design units. */
  Surewidth?: number
}

/** The app's question to the user, and its notice. */
export function ConfirmDialog({
  sureBgColor = color.themeColor,
  sureTextColor = color.white,
  Surewidth = 184,
  ...dialog
}: Props) {
  const width = SW(Surewidth)
  const sure = { width, backgroundColor: sureBgColor, borderColor: sureBgColor, color: sureTextColor }
  return (
    <DialogFrame
      {...dialog}
      skin={{
        inside: styles.inside,
        cancel: (text) => <Text style={[styles.button, { width }]}>{text}</Text>,
        sure: (text) => <Text style={[styles.button, sure]}>{text}</Text>,
      }}
    />
  )
}

const styles = StyleSheet.create({
  inside: { paddingTop: SH(40), paddingBottom: SH(20), paddingHorizontal: SW(42) },
  button: {
    height: SH(52),
    lineHeight: lineOf(SH(52) - 2),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(26),
    overflow: 'hidden',
    fontSize: ST(32),
    fontWeight: size.sevenWeight,
    color: color.themeColor,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
})
