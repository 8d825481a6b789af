/*
 * Asks for a quantity in a dialog and hands it back as a promise. Typing and confirming go through
 * the same check, and a refused text leaves the dialog open.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { TextField } from '@/components/forms/TextField'
import { present } from '@/hooks/present'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/** Ends with a whole number above 0, or with nothing. */
export const askQuantity = (current: Id) =>
  present<number | undefined>((answer) => <QuantityDialog current={current} answer={answer} />, undefined)

function isAccepted(text: string) {
  // Needs a digit other than 0 and allows zeros before it: '007' passes and becomes 7, while '',
  // '0', '1.5' and '-3' are refused.
  const isQuantity = /^0*[1-9]\d*$/.test(text)
  if (!isQuantity) toast('请填写正整数')
  return isQuantity
}

function QuantityDialog({ current, answer }: { current: Id; answer(quantity?: number): void }) {
  const [text, setText] = useState(String(current))
  // Serves the button and the keyboard's submit key alike. `answer` is reached only with an
  // accepted text.
  const sure = () => isAccepted(text) && answer(int(text))
  return (
    <ConfirmDialog
      modalVisible
      customMsg
      name="请输入数量"
      cancleText="取消"
      sureText="确定"
      clickSure={sure}
      clickCancel={() => answer()}
    >
      <TextField
        aria-label="数量"
        inputMode="numeric"
        maxLength={9}
        selectTextOnFocus
        value={text}
        style={styles.field}
        onChangeText={(typed) => {
          // Stored even when refused, or the field could not be emptied to type another number.
          // The check here only warns.
          setText(typed)
          isAccepted(typed)
        }}
        onSubmitEditing={sure}
      />
    </ConfirmDialog>
  )
}

const styles = StyleSheet.create({
  field: {
    height: SH(76),
    marginBottom: SH(20),
    borderRadius: SW(8),
    textAlign: 'center',
    backgroundColor: color.inputBackground,
  },
})
