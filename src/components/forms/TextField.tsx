import { createContext, useContext, type Ref, type RefObject } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { color, look } from '../../styles'

interface Row {
  title?: string
  field?: RefObject<TextInput | null>
  /** The presses of its `RowButton`s. */
  buttons?: Set<() => void>
}

/** The form row around a field: it names the field and hands it the focus. */
export const RowOfField = createContext<Row>({})

/** Every field to type in, without a border of its own. It fills what its container leaves free. */
export function TextField({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const { title, field } = useContext(RowOfField)
  return (
    <TextInput
      ref={props.editable === false ? undefined : field}
      aria-label={title}
      placeholderTextColor={color.textGrayColorTwo}
      {...props}
      style={[look.body, styles.field, style]}
    />
  )
}

const styles = StyleSheet.create({
  field: { flexGrow: 1, flexShrink: 1, minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
})
