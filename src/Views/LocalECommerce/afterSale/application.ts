import { Distribution } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** A `refund_type`. */
export const EXCHANGE = 3

/** What a buyer can ask for. */
const KINDS = [
  { refund_type: 1, label: '仅退款' },
  { refund_type: 2, label: '退货退款' },
  { refund_type: EXCHANGE, label: '换货' },
]

const WHOLE_ORDER = 2
const AFTER_RECEIPT = 1
const NOT_SHIPPED = 2

export interface Occasion {
  /** 2: for the whole order. */
  order_refund?: Id
  /** 1: the whole order has been received. */
  afterSalesState?: Id
}

/** What the form is called and offers. Only goods that have been sent can be returned or exchanged. */
export function applicationFor(facts: Occasion & { is_shipping?: Id; distribution_type?: Id }) {
  const isWhole = int(facts.order_refund) === WHOLE_ORDER
  const isRefund = isWhole && int(facts.afterSalesState) !== AFTER_RECEIPT
  const isUnsent = int(facts.is_shipping) === NOT_SHIPPED || int(facts.distribution_type) === Distribution.writeOff
  return {
    isWhole,
    title: isRefund ? '申请退款' : isWhole ? '申请售后' : '服务',
    kinds: isRefund || isUnsent ? KINDS.slice(0, 1) : KINDS,
  }
}
