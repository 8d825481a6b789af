import type { Id } from '@/utils/values'
import type { Receiver } from '../orders/ReceiverCard'

/** An entry of a line's address book. */
export interface UserAddress extends Receiver {
  address_id: Id
  is_default?: Id
}

/** An address's `is_default`. */
export const IsDefault = { yes: 1, no: 2 } as const

/** An address book's `comeType`. */
export const BookMode = { pick: 1, manage: 2 } as const
