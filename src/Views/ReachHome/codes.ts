import { RefundStatus } from '@/utils/numberings'

/** What the line's home lists. */
export const ListKind = { services: 1, firms: 2, people: 3 }

/** By the `entry_type` of its shops. */
export const SHOP_KINDS = [
  { type_id: 1, type_name: '企业工商户' },
  { type_id: 2, type_name: '个人商家' },
]

/** What an order is called from then on that its customer wants the money back. */
export const REFUND_NAMES = new Map<number, string>([
  [RefundStatus.underWay, '退款中'],
  [RefundStatus.refunded, '退款成功'],
  [RefundStatus.refused, '申请被拒绝'],
  [RefundStatus.failed, '退款失败'],
])
