import { StyleSheet, type TextInputChangeEvent } from 'react-native'
import { TextField } from './TextField'

interface Props<Index> {
  /** The placeholder. */
  title?: string
  /** The text, if its owner keeps it. */
  value?: string
  /** The first text, if not. */
  text?: string
  maxLength?: number
  /** Comes back with every change, so that one function can serve many fields. */
  index?: Index
  getText(event: TextInputChangeEvent, index?: Index): void
}

/** A field for several lines. It is as high as its container. */
export const TextAreaField = <Index,>({ title, value, text, maxLength, index, getText }: Props<Index>) => (
  <TextField
    multiline
    placeholder={title}
    value={value}
    defaultValue={value === undefined ? text : undefined}
    maxLength={maxLength || undefined}
    style={styles.field}
    onChange={(event) => (index === '' ? getText(event) : getText(event, index))}
  />
)

const styles = StyleSheet.create({ field: { textAlignVertical: 'top' } })
