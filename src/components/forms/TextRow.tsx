import type { TextInputProps } from 'react-native'
import { FormRow } from './FormRow'
import { TextField } from './TextField'

/** A form's row to type in. */
export const TextRow = ({ title, placeholder = '请填写', ...field }: { title: string } & TextInputProps) => (
  <FormRow title={title}>
    <TextField placeholder={placeholder} {...field} />
  </FormRow>
)
