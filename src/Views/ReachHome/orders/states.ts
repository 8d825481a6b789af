import { HomeOrderStatus, RefundStatus } from '@/utils/numberings'
import { int } from '@/utils/values'
import { REFUND_NAMES } from '../codes'
import { owes } from '../components/parts'
import { isNeed, type HomeServiceOrder } from './HomeServiceOrder'

/** What an order shows as, its `oStatus`. Up to 7 it is the `HomeOrderStatus`. */
export const DisplayState = { ...HomeOrderStatus, evaluated: 8, refunding: 10, refundEnded: 11 } as const

const EVALUATED = 2

const TIPS = new Map<number, string>([
  [DisplayState.unpaid, '待支付'],
  [DisplayState.open, '待接单'],
  [DisplayState.agreed, '待服务'],
  [DisplayState.offered, '待确认价格'],
  [DisplayState.begun, '服务中'],
  [DisplayState.done, '已完成-待评价'],
  [DisplayState.evaluated, '已完成-已评价'],
  [DisplayState.cancelled, '已取消'],
])

type Order = Partial<HomeServiceOrder>

function stepOf({ order_status, evaluate_status }: Order) {
  const status = int(order_status)
  if (status > HomeOrderStatus.cancelled) return 0 // the platform may come to know more
  return status === HomeOrderStatus.done && int(evaluate_status) === EVALUATED ? DisplayState.evaluated : status
}

/** How an order shows: its `DisplayState`, and its texts on a page and on a card. */
export function oStatus(order: Order) {
  const refund = int(order.refund_status)
  const name = REFUND_NAMES.get(refund)
  if (name) {
    const oStatus = refund === RefundStatus.underWay ? DisplayState.refunding : DisplayState.refundEnded
    return { oStatus, userTip: refund === RefundStatus.refused ? '申请失败' : name, smallTip: name }
  }
  const step = stepOf(order)
  const tip = TIPS.get(step)
  return { oStatus: step, userTip: tip, smallTip: tip }
}

const DENIED: number[] = [RefundStatus.refused, RefundStatus.failed]
const PAID: number[] = [HomeOrderStatus.open, HomeOrderStatus.agreed, HomeOrderStatus.offered, HomeOrderStatus.begun]

/** The `DisplayState` that decides what can be done. A paid order whose refund was refused or has failed goes on. */
export const stateOf = (order: Order) =>
  DENIED.includes(int(order.refund_status)) && PAID.includes(int(order.order_status))
    ? stepOf(order)
    : oStatus(order).oStatus

/**
 * What an order is called while only this phone knows that it is paid: then it can neither be paid again, nor refused or
 * cancelled as if it hadn't been.
 */
export function paidLate(order: Order) {
  const parts = isNeed(order) ? (['bounty', 'offer'] as const) : (['price', 'difference'] as const)
  const owed = parts.filter((part) => owes(part, order.order_id, order.order_status))
  if (owed.length) return
  const status = int(order.order_status)
  if (status === HomeOrderStatus.unpaid) return '待接单'
  if (status === HomeOrderStatus.offered || (isNeed(order) && status === HomeOrderStatus.open)) return '待服务'
}

const AT_REST: number[] = [DisplayState.done, DisplayState.evaluated, DisplayState.cancelled, DisplayState.refundEnded]

/** Whether somebody still has something to do. */
export const isRunning = (order: Order) => !AT_REST.includes(stateOf(order))
