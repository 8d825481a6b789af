import { createContext, useContext, useState, type Ref, type RefObject } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { system } from '@/platform/system'
import { color, look } from '@/styles'

interface Row {
  title?: string
  field?: RefObject<TextInput | null>
  /** The presses of its `RowButton`s. */
  buttons?: Set<() => void>
}

/** The form row around a field: it names the field and hands it the focus. */
export const RowOfField = createContext<Row>({})

/** The letters of the longest word that people compose at once. */
const MOST_COMPOSED = 20

/**
 * An iPhone's own limit counts the letters of a word that is still being composed, so that it couldn't be written. Here
 * what is too long stays in the field until that is left, and goes no further.
 */
function useOwnLimit(props: TextInputProps): TextInputProps | undefined {
  const { value, maxLength, inputMode, onChange, onChangeText, onBlur } = props
  const [typed, setTyped] = useState('')
  if (system !== 'ios' || !maxLength || inputMode === 'numeric') return
  const cut = (text: string) => text.slice(0, maxLength).replace(/[\ud800-\udbff]$/, '') // not through an emoji
  return {
    maxLength: maxLength + MOST_COMPOSED,
    value: cut(typed) === value ? typed : value,
    onChange(event) {
      const { text } = event.nativeEvent
      setTyped(text)
      onChange?.({ ...event, nativeEvent: { ...event.nativeEvent, text: cut(text) } })
    },
    onChangeText: (text) => onChangeText?.(cut(text)),
    onBlur(event) {
      setTyped('')
      onBlur?.(event)
    },
  }
}

/** Every field to type in, without a border of its own. It fills what its container leaves free. */
export function TextField({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const { title, field } = useContext(RowOfField)
  return (
    <TextInput
      ref={props.editable === false ? undefined : field}
      aria-label={title}
      placeholderTextColor={color.textGrayColorTwo}
      {...props}
      {...useOwnLimit(props)}
      style={[look.body, styles.field, style]}
    />
  )
}

const styles = StyleSheet.create({
  field: { flexGrow: 1, flexShrink: 1, minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
})
