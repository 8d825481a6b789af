import { errandTypeOf } from '@/components/cards/errandTypeOf'
import { isDue, type Due } from '@/components/payment/paidOrders'
import { ErrandStatus, ModuleType, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import type { ButtonName } from './buttons'
import type { ErrandOrderRecord } from './ErrandOrderRecord'

/** What one side finds on the order's page, and what it can do there. */
interface Side {
  shows?: ('steps' | 'courier' | 'photos' | 'code')[]
  can: ButtonName[]
}

interface State {
  /** On the order's page. */
  title: string
  /** In a list, where that says something else. */
  word?: string
  publisher: Side
  courier: Side
}

const both = (...can: ButtonName[]) => ({ publisher: { can }, courier: { can } })

const STATES = {
  unpaid: { title: '待支付', ...both('cancel', 'pay') },
  /** The server hasn't heard of it yet, and would cancel it as if it weren't. */
  paid: { title: '待审核', ...both() },
  inReview: { title: '待审核', ...both('cancel') },
  refused: { title: '未通过审核', word: '审核未通过', ...both('cancel', 'seeReason') },
  open: { title: '待接单', publisher: { shows: ['steps'], can: ['cancel'] }, courier: { can: ['grab'] } },
  taken: {
    title: '待取货',
    publisher: { shows: ['steps', 'courier'], can: ['cancelTaken', 'callCourier'] },
    courier: { shows: ['steps'], can: ['cancelTaken', 'callUser', 'confirmGoods'] },
  },
  changed: {
    title: '待确认',
    publisher: { shows: ['steps', 'courier', 'photos'], can: ['cancelTaken', 'callCourier', 'settle'] },
    courier: { shows: ['steps', 'photos'], can: ['cancelTaken', 'callUser'] },
  },
  onItsWay: {
    title: '待送达',
    word: '待送货',
    publisher: { shows: ['steps', 'courier', 'photos', 'code'], can: ['callCourier'] },
    courier: { shows: ['steps', 'photos'], can: ['callUser', 'enterCode'] },
  },
  delivered: {
    title: '已送达',
    publisher: { shows: ['steps', 'photos', 'code'], can: ['judgeCourier', 'seeJudgement', 'remove'] },
    courier: { shows: ['steps', 'photos'], can: ['judgeUser', 'seeJudgement'] },
  },
  cancelled: { title: '已取消', publisher: { can: ['publishAgain', 'remove'] }, courier: { can: [] } },
} satisfies Record<string, State>

const PUBLISHED: Record<number, State | undefined> = {
  [Review.waiting]: STATES.inReview,
  [Review.approved]: STATES.open,
  [Review.refused]: STATES.refused,
}

const BY_STATUS: Record<number, State | undefined> = {
  [ErrandStatus.taken]: STATES.taken,
  [ErrandStatus.onItsWay]: STATES.onItsWay,
  [ErrandStatus.delivered]: STATES.delivered,
  [ErrandStatus.cancelled]: STATES.cancelled,
}

/** An errand is paid for when it is published, and again when its goods turn out dearer. */
export const feeOf = (order_id: Id): Due => ({ line: ModuleType.errands, order_id, part: 'fee' })
export const differenceOf = (order_id: Id): Due => ({ line: ModuleType.errands, order_id, part: 'difference' })

/** Where it stands, also when the server hasn't heard yet of what was paid. */
function stateOf({ order_id, order_status, examine_status }: ErrandOrderRecord): State | undefined {
  const status = int(order_status)
  const owesFee = isDue(feeOf(order_id), status, ErrandStatus.unpaid)
  const owesDifference = isDue(differenceOf(order_id), status, ErrandStatus.changed)
  if (status === ErrandStatus.unpaid) return owesFee ? STATES.unpaid : STATES.paid
  if (status === ErrandStatus.changed) return owesDifference ? STATES.changed : STATES.onItsWay
  return status === ErrandStatus.published ? PUBLISHED[int(examine_status)] : BY_STATUS[status]
}

const wordFor = ({ word, title }: State) => word ?? title

/** In a list. */
export function wordOf(order: ErrandOrderRecord) {
  const state = stateOf(order)
  if (state) return wordFor(state)
  return int(order.order_status) === ErrandStatus.published ? STATES.open.title : undefined
}

/** The way of what is bought. What is sent has no price to confirm. */
const WAY: State[] = [STATES.open, STATES.taken, STATES.changed, STATES.onItsWay, STATES.delivered]

const JUDGING: ButtonName[] = ['judgeCourier', 'judgeUser']
const Judged = { notYet: 1, done: 2 }

/** What the page of an order shows and offers to who looks at it. */
export function viewOf(order: ErrandOrderRecord) {
  const state = stateOf(order)
  const isBuying = isOne(order.type)
  const isCourier = isOne(order.is_cargo_man)
  const { shows = [], can }: Side = state?.[isCourier ? 'courier' : 'publisher'] ?? { can: [] }

  const judged = int(isCourier ? order.cargo_man_evaluate_status : order.user_evaluate_status)
  const canJudge = judged === Judged.notYet
  const canSee = isCourier ? !canJudge : judged === Judged.done
  const isOffered = (name: ButtonName) => (name === 'seeJudgement' ? canSee : canJudge || !JUDGING.includes(name))

  const way = isBuying ? WAY : WAY.filter((one) => one !== STATES.changed)
  return {
    isUnpaid: state === STATES.unpaid,
    title: state && `${errandTypeOf(order)}-${state.title}`,
    has: (piece: (typeof shows)[number]) => shows.includes(piece),
    buttons: can.filter(isOffered),
    steps: { names: way.map((one) => (isBuying ? wordFor(one) : one.title)), step: state ? way.indexOf(state) : -1 },
  }
}
