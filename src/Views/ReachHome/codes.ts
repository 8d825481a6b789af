/** What the line's home lists. */
export const ListKind = { services: 1, firms: 2, people: 3 }

/** By the `entry_type` of its shops. */
export const SHOP_KINDS = [
  { type_id: 1, type_name: '企业工商户' },
  { type_id: 2, type_name: '个人商家' },
]

/** The `order_status` of what was ordered: of needs here, and of services alike. */
export const OrderStatus = { unpaid: 1, open: 2, agreed: 3, offered: 4, begun: 5, done: 6, cancelled: 7 }

/** The `refund_status` of the same. */
export const RefundStatus = { underWay: 1, refunded: 2, refused: 3, failed: 4 }

/** What an order is called from then on that its customer wants the money back. */
export const REFUND_NAMES = new Map([
  [RefundStatus.underWay, '退款中'],
  [RefundStatus.refunded, '退款成功'],
  [RefundStatus.refused, '申请被拒绝'],
  [RefundStatus.failed, '退款失败'],
])
