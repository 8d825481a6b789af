import { isDue, type Due } from '@/components/payment/paidOrders'
import { ModuleType, PostingFee, PostWithdrawal, Review, SecondhandFilter, Shelf } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'

/** Each has lists, labels and a form of its own. */
export const GoodsType = { goods: 1, cars: 2 } as const

export const PublishType = { sale: 1, wanted: 2 } as const

export const CarType = { motor: 1, light: 2 } as const

/** What is reported: the post, or a comment or reply below it. */
export const SecondhandReportKind = { post: 1, remark: 2 } as const

/** `order` of the market's list. `wanted` and `sale` narrow it in place of sorting it. */
export const ListOrder = {
  all: 0,
  newest: 1,
  hottest: 2,
  wanted: 3,
  sale: 4,
  cheapest: 5,
  dearest: 6,
  nearest: 7,
} as const

export const statusNames = new Map<number, string>([
  [SecondhandFilter.unpaid, '待支付'],
  [SecondhandFilter.inReview, '待审核'],
  [SecondhandFilter.refused, '审核未通过'],
  [SecondhandFilter.offShelf, '已下架'],
  [SecondhandFilter.onShelf, '已上架'],
  [SecondhandFilter.cancelled, '已取消'],
])

/** How a post stands, as its owner is told. */
export interface Standing {
  goods_id?: Id
  pay_status?: Id
  /** A `Review`. */
  examine_status?: Id
  examine_reason?: string
  cancel_status?: Id
  /** 1 on the shelf, 2 off it. */
  status?: Id
  is_deal?: Id
  /** 1 shows the button, 2 hides it, else it depends on the rest. */
  is_cancel?: Id
}

/** What is paid once to publish a post. */
export const feeOf = (order_id: Id): Due => ({ line: ModuleType.secondHand, order_id })

/** With the fee as this phone knows it, which can be earlier than the server. */
function known({ goods_id = '', pay_status, examine_status, cancel_status, status, is_deal }: Standing) {
  const isUnpaid = isDue(feeOf(goods_id), pay_status, PostingFee.due)
  const pay = int(pay_status) === PostingFee.due && !isUnpaid ? PostingFee.settled : int(pay_status)
  return {
    pay,
    isSettled: pay === PostingFee.settled || pay === PostingFee.settledToo,
    review: int(examine_status),
    isCancelled: int(cancel_status) !== PostWithdrawal.none,
    shelf: int(status),
    isSold: isOne(is_deal),
  }
}

/** The word for a post in its owner's list. Where that shows one status alone, all read so. */
export function statusOf(post: Standing, filter?: Id) {
  const { pay, isSettled, review, isCancelled, shelf, isSold } = known(post)
  const asked = int(filter)
  if (statusNames.has(asked) && !(asked === SecondhandFilter.unpaid && isSettled)) return statusNames.get(asked)
  if (isSold) return '已成交'
  if (isSettled && review === Review.waiting) return isCancelled ? '已取消' : '待审核'
  if (isSettled && review === Review.refused) return '审核未通过'
  if (pay === PostingFee.due) return '待支付'
  if (pay === PostingFee.late) return '超时未支付'
  if (shelf === Shelf.off) return '已下架'
  if (shelf === Shelf.on) return review === Review.approved ? '已上架' : '待审核'
  return undefined
}

export type PostAction = 'pay' | 'withdraw' | 'takeDown'

const cancelMarks = new Map<number, string>([
  [PostWithdrawal.byUser, '(用户取消)'],
  [PostWithdrawal.unpaid, '(超时未支付取消)'],
])

interface Stage {
  title?: string
  reason?: string
  action?: PostAction
  /** The state has the action, but not now. */
  isHidden?: boolean
}

function stageOf(post: Standing): Stage {
  const { pay, isSettled, review, isCancelled, shelf, isSold } = known(post)
  if (pay === PostingFee.due) return { title: '待支付', action: 'pay' }
  if (pay === PostingFee.late) return { title: '超时未支付' }
  if (pay === PostingFee.cancelled) return { title: '已取消' }
  if (!isSettled) return {}
  if (review === Review.waiting) return { title: '待审核', action: 'withdraw', isHidden: isCancelled }
  if (review === Review.refused) return { title: '审核未通过', reason: post.examine_reason }
  if (review !== Review.approved) return {}
  if (shelf === Shelf.on) return { title: '已上架', action: 'takeDown' }
  if (shelf === Shelf.off) return { title: '已下架' }
  return isSold ? { title: '已成交' } : {}
}

/** What the owner's page of a post says, and the one thing that can be done there. The lists name some states otherwise. */
export function standingOf(post: Standing) {
  const { title = '', reason, action, isHidden } = stageOf(post)
  const shown = int(post.is_cancel)
  return {
    title: title + (cancelMarks.get(int(post.cancel_status)) ?? ''),
    reason: reason && `(${reason})`,
    action: shown === 1 || (shown !== 2 && !isHidden) ? action : undefined,
  }
}
