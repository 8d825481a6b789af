import { notePaid, paidBy } from '../../../components/payment/paidOrders'
import { ModuleType, PayType } from '../../../utils/numberings'
import { int, type Id } from '../../../utils/values'

/** Whether a shop may sell live, its `opening_or_renewal`. By the same numbers the right is bought or renewed. */
export const Right = { missing: 1, held: 2 } as const

const DUE = { line: ModuleType.shops, part: 'live' }

/** The shop has bought the right here. */
export const noteRight = () => notePaid(DUE, PayType.wechat)

/** Also while the server still has to hear of the money: nobody asks for it twice. */
export const hasRight = (opening_or_renewal?: Id) =>
  !!paidBy(DUE, opening_or_renewal, Right.missing) || int(opening_or_renewal) === Right.held
