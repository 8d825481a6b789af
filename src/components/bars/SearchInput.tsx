import { useImperativeHandle, useRef, type Ref } from 'react'
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native'
import { t } from '@/i18n'
import { TextField } from '../forms/TextField'

/** What the owner of a search field reaches it by. */
export interface SearchField {
  input: TextInput | null
}

interface Props extends TextInputProps {
  /** Gets the whole text after every change. */
  getText(text: string): void
  ref?: Ref<SearchField>
}

export function SearchInput({ getText, ref, ...field }: Props) {
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => ({ input: input.current }), [])
  return (
    <TextField
      ref={input}
      placeholder={t('searchPlaceholder')}
      maxLength={80}
      {...field}
      style={styles.input}
      onChangeText={getText}
    />
  )
}

const styles = StyleSheet.create({ input: { width: '96%', height: '100%' } })
