import { isOne } from '../../utils/values'
import { ownsShop, type ShopEntry } from '../../utils/shopEntry'
import { isDue, type Due } from './paidOrders'

/** What a seller of a line leaves with the platform. */
export const depositOf = (line: Due['line']): Due => ({ line, part: 'deposit' })

const UNPAID = 2

/**
 * Whether the owner of a shop still has to pay it; its staff never do. The server may not have heard yet of what was
 * paid here.
 */
export function owesDeposit(line: Due['line'], entry: ShopEntry) {
  const isUnpaid = isDue(depositOf(line), entry.is_pay_margin, UNPAID)
  return isUnpaid && isOne(entry.is_margin) && ownsShop(entry)
}
