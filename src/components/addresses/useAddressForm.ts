import type { Answer } from '@/api/client/operation'
import { useEditForm, type Rule } from '@/hooks/useEditForm'
import { int, type Id } from '@/utils/values'
import type { Region } from '../pickers/RegionPicker'
import { IsDefault, type UserAddress } from './UserAddress'

const LEVELS = ['province', 'city', 'region', 'street'] as const

export const regionTextOf = (place: Partial<Region>) => LEVELS.map((level) => place[`${level}_name`]).join('')

export interface AddressFields extends Partial<Region> {
  linkman: string
  phone: string
  detail: string
  is_default: Id
}

const NO_REGION: Partial<Region> = Object.fromEntries(
  LEVELS.flatMap((level) => [`${level}_id`, `${level}_name`]).map((field) => [field, '']),
)
const EMPTY: AddressFields = { linkman: '', phone: '', ...NO_REGION, detail: '', is_default: IsDefault.yes }

type Saved = Answer<{ address_id?: Id } | null>

/** What the line's server knows a region by: `province_id` and so on, or `province_name`, as the map gives it. */
type By = 'id' | 'name'
type Sent<Known extends By> = Pick<AddressFields, 'linkman' | 'phone' | 'detail' | 'is_default'> &
  Pick<Region, `${(typeof LEVELS)[number]}_${Known}`>

interface Calls<Known extends By> {
  /** What the line asks of an address before it is sent. */
  rules?: Rule<AddressFields>[]
  by: Known
  info(fields: { address_id: Id }): Promise<Answer<AddressFields>>
  add(fields: Sent<Known>): Promise<Saved>
  edit(fields: Sent<Known> & { address_id: Id }): Promise<Saved>
}

/**
 * For an `AddressForm`: adds an address to a line's book or, with an id above 0, edits that one. `onSaved` gets it as the
 * book will have it.
 */
export function useAddressForm<Known extends By>(
  id: Id,
  { rules, by, info, add, edit }: Calls<Known>,
  onSaved?: (address: UserAddress) => void,
) {
  const isEdit = int(id) > 0
  return useEditForm(
    {
      empty: EMPTY,
      load: isEdit ? () => info({ address_id: id }) : undefined,
      toForm: (address) => address,
      rules,
      save({ linkman, phone, detail, is_default, ...place }) {
        const region = Object.fromEntries(LEVELS.map((level) => [`${level}_${by}`, place[`${level}_${by}`] ?? '']))
        const fields = { linkman, phone, ...region, detail, is_default } as Sent<Known>
        return isEdit ? edit({ ...fields, address_id: id }) : add(fields)
      },
      after({ data }, leave, form) {
        onSaved?.({ ...form, address_id: data?.address_id ?? id, address_info: regionTextOf(form) + form.detail })
        leave()
      },
    },
    [id],
  )
}
