import { isOne } from '../../utils/values'
import type { ShopEntry } from '../../utils/shopEntry'
import { isDue, type Due } from './paidOrders'

/** What a seller of a line leaves with the platform. */
export const depositOf = (line: Due['line']): Due => ({ line, part: 'deposit' })

const UNPAID = 2

/** Whether a shop still has to pay it: the server may not have heard yet of what was paid here. */
export function owesDeposit(line: Due['line'], { is_margin, is_pay_margin }: ShopEntry) {
  const isUnpaid = isDue(depositOf(line), is_pay_margin, UNPAID)
  return isUnpaid && isOne(is_margin)
}
