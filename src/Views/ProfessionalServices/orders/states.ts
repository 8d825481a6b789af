import { isDue, type Due } from '@/components/payment/paidOrders'
import { t } from '@/i18n'
import { ModuleType, ProOrderStatus, ProServiceType } from '@/utils/numberings'
import { int, isOne, isSame, type Id } from '@/utils/values'
import { AdvisoryType, OrderSide } from '../codes'
import type { ButtonName } from './buttons'
import type { ServiceOrderRecord } from './ServiceOrderRecord'

interface State {
  title: string
  /** What each side can do, from left to right. What only some orders have is told by `CONDITIONS`. */
  customer: ButtonName[]
  provider: ButtonName[]
}

const STATES: Record<number, State | undefined> = {
  [ProOrderStatus.unpaid]: { title: t('toBePaid'), customer: ['proofs', 'cancel', 'pay'], provider: ['cancel', 'pay'] },
  [ProOrderStatus.toAccept]: {
    title: t('professionalServicesOrderToBeReceived'),
    customer: ['proofs', 'cancel'],
    provider: ['cancel', 'accept'],
  },
  [ProOrderStatus.serving]: {
    title: t('professionalServicesInService'),
    customer: ['proofs', 'remind', 'chat'],
    provider: ['call', 'chat', 'complete'],
  },
  [ProOrderStatus.difference]: {
    title: '待支付差价',
    customer: ['proofs', 'refuseDifference', 'payDifference'],
    provider: [],
  },
  [ProOrderStatus.done]: {
    title: t('professionalServicesCompleted'),
    customer: ['proofs', 'remove', 'judge', 'seeJudgement'],
    provider: ['remove', 'seeJudgement'],
  },
  [ProOrderStatus.cancelled]: { title: t('professionalServicesCancelled'), customer: ['remove'], provider: ['remove'] },
}

const UNKNOWN: State = { title: '', customer: ['proofs'], provider: [] }

export function titleOf(status: number) {
  return (STATES[status] ?? UNKNOWN).title
}

/** Paid, but the server hasn't heard of it yet: what it would take for unpaid can't be cancelled or refused. */
const PAID: typeof STATES = {
  [ProOrderStatus.unpaid]: { title: titleOf(ProOrderStatus.toAccept), customer: ['proofs'], provider: [] },
  [ProOrderStatus.difference]: { title: titleOf(ProOrderStatus.serving), customer: ['proofs', 'chat'], provider: [] },
}

type Order = ServiceOrderRecord

/** Bought as it is. All else was ordered by describing a need. */
export const isConsulting = ({ order_type }: Partial<Order>) => isSame(order_type, ProServiceType.consulting)

const JUDGED = 2
const isJudged = (order: Order) => int(order.evaluate_status) === JUDGED
const owesDifference = (order: Order) => isOne(order.difference_price_pay_status)

const CONDITIONS: { [Name in ButtonName]?: (order: Order) => boolean } = {
  proofs: (order) => !isConsulting(order),
  remind: isConsulting,
  accept: isConsulting,
  call: ({ advisory_type }) => int(advisory_type) !== AdvisoryType.online,
  chat: ({ advisory_type }) => int(advisory_type) !== AdvisoryType.phone,
  refuseDifference: owesDifference,
  payDifference: owesDifference,
  judge: (order) => isConsulting(order) && !isJudged(order),
  seeJudgement: (order) => isConsulting(order) && isJudged(order),
}

/** Paid apart from the price that was due when the order was placed: the expert's work has become dearer. */
export type Part = 'difference'

export const dueOf = (order_id: Id, part?: Part): Due => ({ line: ModuleType.professional, order_id, part })

/** Links bring it as text, and may leave it out. */
export const sideOf = (type?: Id) => (int(type) === OrderSide.provider ? OrderSide.provider : OrderSide.customer)

/** What one side reads of an order and can do with it. */
export function viewOf(order: Order, type?: Id) {
  const status = int(order.order_status)
  const owesPrice = isDue(dueOf(order.id), status, ProOrderStatus.unpaid)
  const owesMore = isDue(dueOf(order.id, 'difference'), status, ProOrderStatus.difference)
  const state = (!owesPrice && !owesMore && PAID[status]) || STATES[status] || UNKNOWN
  const isCustomer = sideOf(type) === OrderSide.customer
  const can = isCustomer ? state.customer : state.provider
  return {
    title: state.title,
    buttons: can.filter((name) => CONDITIONS[name]?.(order) ?? true),
    /** Somebody still has something to do. */
    isRunning: status < ProOrderStatus.done,
    /** Its time runs. */
    isTimed: status === ProOrderStatus.serving && isConsulting(order),
    /** What the customer is asked for on top. */
    difference: isCustomer && owesMore && owesDifference(order) ? order.difference_price : undefined,
  }
}
