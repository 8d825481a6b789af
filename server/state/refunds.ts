import { GoodsOrderStatus, RefundStatus } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now, schedule } from '../clock'
import {
  expire,
  isIn,
  keptLines,
  lastUseOf,
  moveOrder,
  settleOrder,
  takeBack,
  totalsOf,
  type GoodsOrder,
  type OrderLine,
  type Refund,
} from './orders'

/** A `refund_type`: the buyer wants the same goods once more, not the money. */
const EXCHANGE = 3

const TIME_TO_ANSWER = 3 * 24 * 3_600_000

let lastId = 8800

export const answerDeadlineOf = ({ askedAt }: Refund) => askedAt + TIME_TO_ANSWER

/** What was paid for some of an order's lines: coupons are shared out by price. */
export function paidFor(order: GoodsOrder, some: OrderLine[]) {
  const { net, coupon, voucher } = totalsOf(order)
  const totals = totalsOf({ lines: some })
  return Math.round((totals.net * net) / (net + coupon + voucher || 1)) + totals.freight
}

/** What was paid, less what the rest would cost by itself: so freight comes back only where it is saved. */
export function refundableCents(order: GoodsOrder, lines: OrderLine[]) {
  const kept = keptLines(order)
  return (
    paidFor(order, kept) -
    paidFor(
      order,
      kept.filter((line) => !lines.includes(line)),
    )
  )
}

type Wish = Pick<Refund, 'lines' | 'refund_type' | 'refund_reason' | 'user_refund_reason' | 'pic'>

/** An order has one open application at most. A shop that doesn't answer in time has agreed. */
export function applyForRefund(order: GoodsOrder, wish: Wish, time = now()) {
  if (isIn(order, 'afterSale') || wish.lines.some((line) => line.isRefunded))
    throw new Refusal(2000, '该商品已申请售后')
  if (isIn(order, 'unpaid', 'cancelled', 'expired')) throw new Refusal(2000, '该订单当前不能申请售后')
  const refund: Refund = {
    ...wish,
    id: ++lastId,
    cents: wish.refund_type === EXCHANGE ? 0 : refundableCents(order, wish.lines),
    status: RefundStatus.underWay,
    formerStatus: order.status,
    shop_deny_reason: '',
    askedAt: time,
    deletedBy: new Set(),
  }
  order.refunds.push(refund)
  for (const line of wish.lines) line.refund = refund
  order.status = GoodsOrderStatus.afterSale
  schedule(answerDeadlineOf(refund), () => {
    if (refund.status === RefundStatus.underWay) closeRefund(order, RefundStatus.refunded, '', answerDeadlineOf(refund))
  })
}

/** For an exchange. Once the new goods have come, their buyer can apply again. */
function sendAgain(order: GoodsOrder, lines: OrderLine[], time: number) {
  for (const line of lines) line.refund = undefined
  order.shipment = undefined
  order.deletedBy.clear() // its shop has something to do again
  moveOrder(order, GoodsOrderStatus.toShip, '换货时间', time)
}

/** Ends the order's open application in a `RefundStatus`. With whatever isn't refunded the order goes on. */
export function closeRefund(order: GoodsOrder, status: number, shop_deny_reason = '', time = now()) {
  const refund = order.refunds.find((one) => one.status === RefundStatus.underWay)
  if (!refund) throw new Refusal(2000, '该申请已处理')
  Object.assign(refund, { status, shop_deny_reason, closedAt: time })
  if (status === RefundStatus.refunded) {
    if (refund.refund_type === EXCHANGE) return sendAgain(order, refund.lines, time)
    takeBack(order, refund.lines)
  }
  if (!keptLines(order).length) return moveOrder(order, GoodsOrderStatus.afterSale, '退款时间', time)
  order.status = refund.formerStatus
  if (!isIn(order, 'done')) settleOrder(order, time)
  if (time >= lastUseOf(order)) expire(order)
}
