/*
 * Asks for a number in a dialog and passes what was typed to the caller's `send`. `sendNumber`
 * presents `NumberDialog`, which holds the typed text as state and leaves it to `SendingDialog` to
 * call `send` with it. Whatever reaches `onEnd` becomes the result of `present`.
 */
import { useState, type ComponentProps } from 'react'
import { StyleSheet, type TextInputProps } from 'react-native'
import type { Answer } from '../../api/client/operation'
import { present } from '../../hooks/present'
import { color } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { TextField } from '../forms/TextField'
import { SendingDialog } from './SendingDialog'

/**
 * The digits stay a string, so leading zeros survive: "0123" is sent as "0123".
 */
type Send = (digits: string) => Promise<Answer>
/**
 * `send` and `onEnd` are supplied here. A `name` may still be given, but the heading is set after
 * the spread and wins.
 */
type Dialog = Omit<ComponentProps<typeof SendingDialog>, 'send' | 'onEnd'>

/** Within a deed: as `sendText`, for a number that names somebody, as that of their phone. */
export const sendNumber = (heading: string, placeholder: string, send: Send, dialog?: Dialog) =>
  present<Answer | undefined>(
    (answer) => <NumberDialog {...dialog} name={heading} placeholder={placeholder} send={send} onEnd={answer} />,
    undefined,
  )

interface Props extends Dialog {
  placeholder: string
  send: Send
  onEnd(answer?: Answer): void
}

function NumberDialog({ placeholder, send, ...dialog }: Props) {
  // Lives as long as the dialog, so each opening begins empty. The numeric keyboard does not
  // restrict the value, so `send` has to accept whatever text it gets.
  const [digits, setDigits] = useState('')
  return (
    <SendingDialog {...dialog} send={() => send(digits)}>
      <DialogField keyboardType="numeric" placeholder={placeholder} value={digits} onChangeText={setDigits} />
    </SendingDialog>
  )
}

/** Within a dialog. */
export const DialogField = (props: TextInputProps) => <TextField {...props} style={styles.field} />

/**
 * `DialogField` sets this after spreading its props, so a `style` passed to it is replaced, not
 * merged.
 */
const styles = StyleSheet.create({
  field: {
    height: SH(80),
    marginBottom: SH(16),
    paddingHorizontal: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
})
