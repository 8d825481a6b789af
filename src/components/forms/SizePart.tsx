import type { ComponentProps } from 'react'
import { FormPart, type PartProps } from './FormPart'
import { NumberFields } from './NumberFields'

interface Props extends Omit<PartProps, 'children'> {
  /** Each field by the name of its side. */
  sides: ComponentProps<typeof NumberFields>['fields']
}

/** How long, wide and high something is. */
export const SizePart = ({ sides, ...part }: Props) => (
  <FormPart {...part}>
    <NumberFields fields={sides} />
  </FormPart>
)
