import type { ComponentProps } from 'react'
import { PhoneField } from '@/components/forms/PhoneField'
import { TextField } from '@/components/forms/TextField'

type Props = ComponentProps<typeof TextField>

export const OwnPhoneField = (props: Props) => <PhoneField placeholder="手机号" autoComplete="tel" {...props} />

/** The phone offers the code of the SMS that has just come. */
export const CodeField = (props: Props) => (
  <TextField placeholder="请输入验证码" keyboardType="numeric" autoComplete="one-time-code" {...props} />
)
