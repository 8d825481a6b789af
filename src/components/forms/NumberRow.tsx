import type { ComponentProps } from 'react'
import { FormRow } from './FormRow'
import { PriceField } from './PriceField'

/** A form's row for a sum or another number. */
export const NumberRow = ({
  title,
  placeholder = '请填写',
  ...field
}: { title: string } & ComponentProps<typeof PriceField>) => (
  <FormRow title={title}>
    <PriceField placeholder={placeholder} {...field} />
  </FormRow>
)
