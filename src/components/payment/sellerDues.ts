// What a seller pays the platform. The server may not have heard yet of what was paid here.
import { owesFee, ownsShop, type ShopEntry } from '@/utils/shopEntry'
import { isOne } from '@/utils/values'
import { isDue, type Due } from './paidOrders'

type Line = Due['line']

export const entryFeeOf = (line: Line): Due => ({ line, part: 'entryFee' })
/** Left with the platform for as long as somebody sells. */
export const depositOf = (line: Line): Due => ({ line, part: 'deposit' })

const UNPAID = 2

/** As `owesFee`, for what offers a shop to pay. */
export function isFeeDue(line: Line, entry: ShopEntry) {
  const isUnpaid = isDue(entryFeeOf(line), entry.shop_is_pay_entry_fee, UNPAID)
  return isUnpaid && owesFee(entry)
}

/** Whether the owner of a shop still has to pay it; its staff never do. */
export function owesDeposit(line: Line, entry: ShopEntry) {
  const isUnpaid = isDue(depositOf(line), entry.is_pay_margin, UNPAID)
  return isUnpaid && isOne(entry.is_margin) && ownsShop(entry)
}
