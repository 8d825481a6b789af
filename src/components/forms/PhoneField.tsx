import type { ComponentProps } from 'react'
import { FormRow } from './FormRow'
import { TextField } from './TextField'

type Props = ComponentProps<typeof TextField>

/** Of what contacts and keyboards fill in, as "+86 138-0000-1234", the server takes only the number itself. */
export const phoneIn = (text: string) => text.replace(/[\s()-]/g, '').replace(/^\+?86(?=1[3-9])/, '')

export const PhoneField = ({ onChangeText, ...props }: Props) => (
  <TextField keyboardType="numeric" {...props} onChangeText={(text) => onChangeText?.(phoneIn(text))} />
)

/** A form's row for a phone number. */
export const PhoneRow = ({ title, placeholder = '请填写', ...field }: Props & { title: string }) => (
  <FormRow title={title}>
    <PhoneField placeholder={placeholder} {...field} />
  </FormRow>
)
