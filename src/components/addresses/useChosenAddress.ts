import { quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { useLoad } from '@/hooks/useLoad'
import { GONE } from '@/hooks/useScreen'
import type { Id } from '@/utils/values'
import type { Region } from '../pickers/RegionPicker'
import type { UserAddress } from './UserAddress'
import { regionTextOf } from './useAddressForm'

type Entry = Pick<UserAddress, 'linkman' | 'phone'> & Partial<Region> & { detail?: string }
/** The line's call for one entry of its book. */
export type AskEntry = (fields: { address_id: Id }) => Promise<Answer<Entry>>

/** As the address book has it now: since it was chosen, it may have been changed there, or deleted. */
export function useChosenAddress(chosen: UserAddress | undefined, ask: AskEntry): UserAddress | undefined {
  const { data, state, code } = useLoad(
    () => quietly(() => ask({ address_id: chosen!.address_id })),
    [chosen, ask], // another function is no change
    { when: !!chosen, onReturn: true },
  )
  if (!chosen || code === GONE) return undefined
  if (state !== 'ready') return chosen
  const { linkman, phone, detail = '' } = data
  return { address_id: chosen.address_id, linkman, phone, address_info: regionTextOf(data) + detail }
}
