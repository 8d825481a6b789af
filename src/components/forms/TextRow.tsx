import type { ReactNode } from 'react'
import type { TextInputProps } from 'react-native'
import { FormRow } from './FormRow'
import { TextField } from './TextField'

interface Props extends TextInputProps {
  title: string
  /** What stands at the row's end. */
  right?: ReactNode
}

/** A form's row to type in. */
export const TextRow = ({ title, right, placeholder = '请填写', ...field }: Props) => (
  <FormRow title={title} right={right}>
    <TextField placeholder={placeholder} {...field} />
  </FormRow>
)
