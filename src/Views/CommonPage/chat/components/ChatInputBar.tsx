import { useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { SEND_HEIGHT, SendButton } from '@/components/buttons/SendButton'
import { SmallButton } from '@/components/buttons/small'
import { TextField } from '@/components/forms/TextField'
import { REST_TIME } from '@/hooks/rows'
import { useIosKeyboardHeight } from '@/hooks/useIosKeyboardHeight'
import { useKept } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { ChatPicture } from '../message'
import { pickChatPictures } from './ChatImagePicker'

interface Props {
  /** Shows the buttons of the recruitment tools. */
  moreFunction?: boolean
  placeholderText?: string
  /** The field is emptied at once. `putBack` returns the text to it, behind whatever has been typed since. */
  submitText(text: string, putBack: () => void): void
  /** Pictures go to the callback that stood here when they were picked, however late their upload ends. */
  submitPicture(picture: ChatPicture): void
  focusText?(): void
  /** A press on "+". */
  isShowClick?(): void
  /** A press on "常". */
  sendTextClick?(): void
}

/** The last child of the chat page. */
export function ChatInputBar(props: Props) {
  const { moreFunction, placeholderText, submitText, submitPicture, focusText, isShowClick, sendTextClick } = props
  const [value, setValue] = useState('')
  useKept(!!value)
  const keyboardHeight = useIosKeyboardHeight()

  const sentAt = useRef(0)

  function send() {
    const isSecondPress = Date.now() - sentAt.current < REST_TIME
    if (!value) return isSecondPress || toast('不能发送空内容哦~')
    sentAt.current = Date.now()
    setValue('')
    Keyboard.dismiss()
    submitText(value, () => setValue((typed) => (typed ? `${typed} ${value}` : value)))
  }

  return (
    <View style={[styles.bar, { paddingBottom: SH(16) + keyboardHeight }]}>
      <View style={styles.box}>
        <TextField
          aria-label="消息"
          placeholder={placeholderText}
          value={value}
          returnKeyType="send"
          blurOnSubmit={false}
          style={styles.field}
          onChangeText={setValue}
          onFocus={() => focusText?.()}
          onSubmitEditing={send}
        />
        <PictureButton
          label="选择图片"
          picture="/LocalECommerce/home/zhaopian.png"
          style={styles.picture}
          onPress={() => pickChatPictures(submitPicture)}
        />
      </View>
      {moreFunction && (
        <SmallButton label="常用语" style={styles.phrases} onPress={() => sendTextClick?.()}>
          <Text style={look.secondary}>常</Text>
        </SmallButton>
      )}
      {moreFunction && !value ? (
        <PictureButton
          label="更多功能"
          picture="/MoxAdvertise/home/jiahao.png"
          width={60}
          onPress={() => isShowClick?.()}
        />
      ) : (
        <SendButton onPress={send} />
      )}
    </View>
  )
}

const CIRCLE = SW(54)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    paddingHorizontal: SW(30),
    paddingTop: SH(16),
    borderTopWidth: 1,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
  box: { flex: 1, flexDirection: 'row', borderRadius: SEND_HEIGHT, backgroundColor: color.inputBackground },
  field: { height: SEND_HEIGHT, paddingLeft: SW(30) },
  picture: { width: SW(84), height: SEND_HEIGHT },
  phrases: {
    width: CIRCLE,
    height: CIRCLE,
    minHeight: CIRCLE,
    justifyContent: 'center',
    borderWidth: SW(3),
    borderRadius: CIRCLE,
    borderColor: color.textGrayColorFirst,
  },
})
