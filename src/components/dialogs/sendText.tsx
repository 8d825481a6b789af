/*
 * Asks for a longer text in a dialog and passes it to the caller's `send`. `sendText` presents
 * `TextDialog`, whose state follows the text area, while `SendingDialog` draws the frame and
 * triggers the sending. The value given to `onEnd` is what the caller finally receives.
 */
import { useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { present } from '@/hooks/present'
import type { Deed } from '@/hooks/useAction'
import { look } from '@/styles'
import { SH, ST } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { CountedTextArea } from '../forms/CountedTextArea'
import { SendingDialog } from './SendingDialog'

/**
 * Returns what a `Deed` returns, so a deed's own result can be handed on as it is.
 */
type Send = (text: string) => ReturnType<Deed<Answer>>

/**
 * Of the dialog's own props only the two button labels can be changed; the other fields concern
 * the text.
 */
interface Field extends Pick<ComponentProps<typeof SendingDialog>, 'cancleText' | 'sureText'> {
  /**
   * The text that the area begins with, empty if left out.
   */
  first?: string
  /**
   * 200 if left out.
   */
  maxLength?: number
  placeholder?: string
  /** Above it. */
  about?: string
}

/** Within a deed: asks for a text and sends it. Ends with the server's good answer, or with none after "否". */
export const sendText = (heading: string, send: Send, field?: Field) =>
  present<Answer | undefined>(
    (answer) => <TextDialog {...field} heading={heading} send={send} onEnd={answer} />,
    undefined,
  )

interface Props extends Field {
  heading: string
  send: Send
  onEnd(answer?: Answer): void
}

/**
 * The defaults step in only for `undefined`, so an empty `placeholder` stays empty. What is not
 * named here, the button labels, goes on to `SendingDialog`.
 */
function TextDialog({
  heading,
  first = '',
  maxLength = 200,
  placeholder = '输入内容......',
  about,
  send,
  ...dialog
}: Props) {
  // `String` turns a number that arrives at run time into text, so 12 becomes "12". The state
  // reads `first` once, so a later change of it does not overwrite what was typed.
  const [text, setText] = useState(String(first))
  return (
    <SendingDialog {...dialog} name={heading} send={() => send(text)}>
      {!!about && <Text style={[look.body, styles.about]}>{about}</Text>}
      <View style={styles.field}>
        <CountedTextArea
          title={placeholder}
          value={text}
          maxLength={maxLength}
          getText={({ nativeEvent }) => setText(nativeEvent.text)}
        />
      </View>
    </SendingDialog>
  )
}

const styles = StyleSheet.create({
  about: { marginBottom: SH(20), lineHeight: ST(40) },
  field: { marginBottom: SH(16) },
})
