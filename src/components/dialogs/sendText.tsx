import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '../../api/client/operation'
import { present } from '../../hooks/present'
import { SH } from '../../utils/ScreenUtils'
import { CountedTextArea } from '../forms/CountedTextArea'
import { SendingDialog } from './SendingDialog'

type Send = (text: string) => Promise<Answer>

/** Within a deed: asks for a text and sends it. Ends with the server's good answer, or with none after "否". */
export const sendText = (heading: string, send: Send, first?: string, maxLength = 200) =>
  present<Answer | undefined>(
    (answer) => (
      <TextDialog heading={heading} first={String(first ?? '')} maxLength={maxLength} send={send} onEnd={answer} />
    ),
    undefined,
  )

interface Props {
  heading: string
  first: string
  maxLength: number
  send: Send
  onEnd(answer?: Answer): void
}

function TextDialog({ heading, first, maxLength, send, onEnd }: Props) {
  const [text, setText] = useState(first)
  return (
    <SendingDialog name={heading} send={() => send(text)} onEnd={onEnd}>
      <View style={styles.field}>
        <CountedTextArea
          title="输入内容......"
          value={text}
          maxLength={maxLength}
          getText={({ nativeEvent }) => setText(nativeEvent.text)}
        />
      </View>
    </SendingDialog>
  )
}

const styles = StyleSheet.create({ field: { marginBottom: SH(16) } })
