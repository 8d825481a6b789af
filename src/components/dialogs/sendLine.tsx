import { useState, type ComponentProps } from 'react'
import { StyleSheet, type TextInputProps } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { present } from '@/hooks/present'
import type { Deed } from '@/hooks/useAction'
import { color } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { TextField } from '../forms/TextField'
import { SendingDialog } from './SendingDialog'

type Send = (text: string) => ReturnType<Deed<Answer>>
type Dialog = Omit<ComponentProps<typeof SendingDialog>, 'send' | 'onEnd'>

/** Within a deed: as `sendText`, for one line, such as a name or the number of somebody's phone. */
export const sendLine = (heading: string, field: TextInputProps, send: Send, dialog?: Dialog) =>
  present<Answer | undefined>(
    (answer) => <LineDialog {...dialog} name={heading} field={field} send={send} onEnd={answer} />,
    undefined,
  )

interface Props extends Dialog {
  field: TextInputProps
  send: Send
  onEnd(answer?: Answer): void
}

function LineDialog({ field: { defaultValue = '', ...field }, send, ...dialog }: Props) {
  const [text, setText] = useState(defaultValue)
  return (
    <SendingDialog {...dialog} send={() => send(text)}>
      <DialogField {...field} value={text} onChangeText={setText} />
    </SendingDialog>
  )
}

/** The only one of its dialog. */
export const DialogField = (props: TextInputProps) => <TextField autoFocus {...props} style={styles.field} />

const styles = StyleSheet.create({
  field: {
    height: SH(80),
    marginBottom: SH(16),
    paddingHorizontal: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
})
