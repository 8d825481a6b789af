// WeChat's notice reaches the server late. Until it has, only the phone knows that an order is paid.
import { UserStatus } from '../../utils/numberings'
import type { Id } from '../../utils/values'

/** One payment that an order asks for. */
export interface Due {
  order_id: Id
  /** A `UserStatus`; the shops' if left out. */
  line?: number
  /** Where one order is paid for more than once, as by a fee and later a difference. */
  part?: string
}

const payTypes = new Map<string, number>()
const keyOf = ({ order_id, line = UserStatus.shops, part = '' }: Due) => `${line} ${order_id} ${part}`

export const notePaid = (due: Due, pay_type: number) => void payTypes.set(keyOf(due), pay_type)

/** The `PayType` by which it was paid in this run of the app, whatever the server says; nothing if it wasn't. */
export const paidBy = (due: Due) => payTypes.get(keyOf(due))
