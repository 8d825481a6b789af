import { FormRow } from '../forms/FormRow'
import { Radio, Radios } from '../forms/Radio'
import { RetryLink } from '../forms/RowButton'
import type { Choice } from './ChoiceChip'
import { useOptionRows } from './useOptions'
import type { Id } from '@/utils/values'

interface Props extends Choice {
  choice(id: Id): { isChosen: boolean; onPress(): void }
}

/** With longer names two options don't fit side by side. */
const SHORT = 5

/** A form's row with a short list of the server. */
export function RadioRow({ label, load, idKey, nameKey, choice }: Props) {
  const options = useOptionRows(load)
  const isColumn = options.data.some((option) => String(option[nameKey]).length > SHORT)
  return (
    <FormRow title={label}>
      {options.state === 'failed' ? (
        <RetryLink {...options} />
      ) : (
        <Radios isColumn={isColumn}>
          {options.data.map((option) => (
            <Radio key={option[idKey]} label={String(option[nameKey] ?? '')} {...choice(option[idKey])} />
          ))}
        </Radios>
      )}
    </FormRow>
  )
}
