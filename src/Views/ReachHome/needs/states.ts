import { int } from '@/utils/values'
import { OrderStatus, REFUND_NAMES, RefundStatus } from '../codes'
import { owes } from '../components/parts'
import type { ButtonName } from './buttons'
import type { Need, NeedOrder } from './NeedOrder'

interface State {
  /** In place of the server's. */
  title?: string
  /** Its price is still what the customer offers. */
  isOffer?: boolean
  /** One of the shops can be chosen. */
  canChoose?: boolean
  /** From left to right. */
  buttons: ButtonName[]
}

const OVER: State = { buttons: ['remove'] }

const STATES: Record<number, State | undefined> = {
  [OrderStatus.unpaid]: { buttons: ['pay'] },
  [OrderStatus.open]: { isOffer: true, buttons: ['cancel'] },
  [OrderStatus.agreed]: { buttons: ['contact', 'cancel'] },
  [OrderStatus.offered]: { isOffer: true, buttons: ['cancel'] },
  [OrderStatus.begun]: { buttons: ['contact', 'cancel'] },
  [OrderStatus.done]: OVER,
  [OrderStatus.cancelled]: OVER,
}

/** Paid, but the server hasn't heard of it yet: nothing can be paid again, nor cancelled as if it hadn't been. */
const PAID: typeof STATES = {
  [OrderStatus.unpaid]: { title: '待接单', isOffer: true, buttons: [] },
  [OrderStatus.open]: { title: '待服务', isOffer: true, buttons: [] },
  [OrderStatus.offered]: { title: '待服务', isOffer: true, buttons: [] },
}

/** What the customer reads of their need and can do with it. */
export function viewOf({ id, order_status, refund_status }: Partial<NeedOrder>): State {
  const title = REFUND_NAMES.get(int(refund_status))
  if (int(refund_status) === RefundStatus.underWay) return { title, buttons: [] }
  const [owesBounty, owesOffer] = [owes('bounty', id, order_status), owes('offer', id, order_status)]
  const state = (!owesBounty && !owesOffer && PAID[int(order_status)]) || STATES[int(order_status)] || { buttons: [] }
  return { title, ...state, canChoose: owesOffer && int(order_status) === OrderStatus.offered }
}

type Coded = Partial<Pick<Need, 'order_status' | 'refund_status' | 'start_write_off_code' | 'end_write_off_code'>>

const GIVEN_UP: number[] = [RefundStatus.underWay, RefundStatus.refunded]

/** What the shop asks for at the door, unless the customer gets the money back. */
export function codeOf({ order_status, refund_status, start_write_off_code, end_write_off_code }: Coded) {
  if (GIVEN_UP.includes(int(refund_status))) return
  if (int(order_status) === OrderStatus.agreed) return start_write_off_code
  if (int(order_status) === OrderStatus.begun) return end_write_off_code
}
