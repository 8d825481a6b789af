import { Text } from '@/components/basics/Text'
import { color, look } from '@/styles'
import { Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'

/** What a company has asked for, after an order. */
export interface Invoice {
  order_sn: string
  /** A `Review`. */
  examine_status: Id
  create_time: string
  // Each 1 or 2, as `INVOICE_NAMES` has them.
  title_type: Id
  invoice_type: Id
  invoice_content: Id
}

export const INVOICE_NAMES = {
  title_type: ['个人', '单位'],
  invoice_type: ['增值税普通发票', '增值税专用发票'],
  invoice_content: ['商品明细', '商品内容'],
} as const

export const invoiceName = (kind: keyof typeof INVOICE_NAMES, value?: Id) => INVOICE_NAMES[kind][isOne(value) ? 0 : 1]

const REVIEWS = new Map([
  [Review.waiting, '审核中'],
  [Review.approved, '审核通过'],
  [Review.refused, '审核未通过'],
])

export const reviewName = (status?: Id) => REVIEWS.get(int(status))

/** Beside the order's number. */
export const ReviewMark = ({ status }: { status?: Id }) => (
  <Text style={[look.secondary, { color: int(status) === Review.refused ? color.orange : color.themeColor }]}>
    {reviewName(status)}
  </Text>
)
