import { useEffect, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View, type StyleProp, type TextInput, type ViewStyle } from 'react-native'
import { useOwnWaits } from '@/hooks/present'
import { useIosKeyboardHeight } from '@/hooks/useIosKeyboardHeight'
import { useKept, useScreen } from '@/hooks/useScreen'
import { color } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { SEND_HEIGHT, SendButton } from '../buttons/SendButton'
import { TextField } from '../forms/TextField'

interface Props {
  inputShow: boolean
  /** What is answered, if anything. Each has a text of its own, so that none goes to another, or to all. */
  answered?: Id
  placeholderText?: string
  style?: StyleProp<ViewStyle>
  /** The user has left the field, or his text was taken: the host hides the bar. */
  closeFocus(): void
  /** Gets an empty text too. The text stays in the field until the host calls `cleanText`. */
  submitText(text: string, cleanText: () => void): void
}

/** The bar for a comment, the last child of its page. Hidden, it keeps what was typed; while that is sent, it stays. */
export function CommentInput({ inputShow, answered = '', placeholderText, style, closeFocus, submitText }: Props) {
  const [texts, setTexts] = useState<Record<Id, string>>({})
  const text = texts[answered] ?? ''
  useKept(Object.values(texts).some(Boolean))
  const setText = (typed: string) => setTexts((all) => ({ ...all, [answered]: typed }))
  const keyboardHeight = useIosKeyboardHeight()
  const { isOnTop } = useScreen()
  const field = useRef<TextInput>(null)
  const hasSent = useRef(false)
  const isWaiting = useOwnWaits().length > 0
  // On a slow line the waiting mark has taken the keyboard away.
  useEffect(() => {
    if (isWaiting || !hasSent.current) return
    hasSent.current = false
    const refocus = setTimeout(() => isOnTop() && field.current?.focus())
    return () => clearTimeout(refocus)
  }, [isWaiting, isOnTop])
  if (!inputShow) return null

  function send() {
    hasSent.current = true
    submitText(text, () => {
      setText('')
      Keyboard.dismiss()
      closeFocus()
    })
  }
  return (
    <View style={[styles.box, style]}>
      <View style={styles.bar}>
        <TextField
          ref={field}
          autoFocus
          aria-label={placeholderText}
          placeholder={placeholderText}
          value={text}
          returnKeyType="send"
          blurOnSubmit={false}
          style={styles.field}
          onChangeText={setText}
          onSubmitEditing={send}
          onBlur={() => isOnTop() && !(isWaiting && hasSent.current) && closeFocus()}
        />
        <View {...leavesFocus}>
          <SendButton onPress={send} />
        </View>
      </View>
      <View style={{ height: keyboardHeight }} />
    </View>
  )
}

// A browser would take the focus from the field, and the bar would be gone before the press arrives.
const leavesFocus: object = { onMouseDown: (event: Event) => event.preventDefault() }

const styles = StyleSheet.create({
  box: { backgroundColor: color.white, borderTopWidth: 1, borderColor: color.borderBottomColor },
  bar: { flexDirection: 'row', alignItems: 'center', gap: SW(20), paddingHorizontal: SW(30), paddingVertical: SH(16) },
  field: {
    height: SEND_HEIGHT,
    paddingHorizontal: SW(30),
    borderRadius: SEND_HEIGHT,
    backgroundColor: color.inputBackground,
  },
})
