/*
 * Looks up a chosen address in the address book and returns it in its present form. It asks again
 * when the choice or type changes and when the user returns to the screen. Until an entry has
 * loaded, the address stays as it was chosen.
 */
import { quietly } from '../../../api/client/ApiClient'
import { DeliverOrderApi } from '../../../api/DeliverOrderApi'
import type { UserAddress } from '../../../components/addresses/UserAddress'
import { regionTextOf } from '../../../components/addresses/useAddressForm'
import type { Region } from '../../../components/pickers/RegionPicker'
import { useLoad } from '../../../hooks/useLoad'
import { GONE } from '../../../hooks/useScreen'
import type { Id } from '../../../utils/values'

type Entry = Pick<UserAddress, 'linkman' | 'phone'> & Partial<Region> & { detail?: string }

/** As the address book has it now: since it was chosen, it may have been changed there, or deleted. */
export function useChosenAddress(type: Id, chosen?: UserAddress): UserAddress | undefined {
  const { data, state, code } = useLoad(
    () => quietly(() => DeliverOrderApi.getAddressInfo<Entry>({ address_id: chosen!.address_id, type })),
    [chosen, type],
    { when: !!chosen, onReturn: true },
  )
  // A deleted entry counts as no choice, so its id can't be used further.
  if (!chosen || code === GONE) return undefined
  if (state !== 'ready') return chosen
  const { linkman, phone, detail = '' } = data
  // The id is kept from the choice; the address text is built anew from region and detail.
  return { address_id: chosen.address_id, linkman, phone, address_info: regionTextOf(data) + detail }
}
