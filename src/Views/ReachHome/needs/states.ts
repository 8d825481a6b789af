import { HomeOrderStatus, RefundStatus } from '@/utils/numberings'
import { int } from '@/utils/values'
import { REFUND_NAMES } from '../codes'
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
  [HomeOrderStatus.unpaid]: { buttons: ['pay'] },
  [HomeOrderStatus.open]: { isOffer: true, buttons: ['cancel'] },
  [HomeOrderStatus.agreed]: { buttons: ['contact', 'cancel'] },
  [HomeOrderStatus.offered]: { isOffer: true, buttons: ['cancel'] },
  [HomeOrderStatus.begun]: { buttons: ['contact', 'cancel'] },
  [HomeOrderStatus.done]: OVER,
  [HomeOrderStatus.cancelled]: OVER,
}

/** Paid, but the server hasn't heard of it yet: nothing can be paid again, nor cancelled as if it hadn't been. */
const PAID: typeof STATES = {
  [HomeOrderStatus.unpaid]: { title: '待接单', isOffer: true, buttons: [] },
  [HomeOrderStatus.open]: { title: '待服务', isOffer: true, buttons: [] },
  [HomeOrderStatus.offered]: { title: '待服务', isOffer: true, buttons: [] },
}

/** What the customer reads of their need and can do with it. */
export function viewOf({ id, order_status, refund_status }: Partial<NeedOrder>): State {
  const title = REFUND_NAMES.get(int(refund_status))
  if (int(refund_status) === RefundStatus.underWay) return { title, buttons: [] }
  const [owesBounty, owesOffer] = [owes('bounty', id, order_status), owes('offer', id, order_status)]
  const state = (!owesBounty && !owesOffer && PAID[int(order_status)]) || STATES[int(order_status)] || { buttons: [] }
  return { title, ...state, canChoose: owesOffer && int(order_status) === HomeOrderStatus.offered }
}

type Coded = Partial<Pick<Need, 'order_status' | 'refund_status' | 'start_write_off_code' | 'end_write_off_code'>>

const GIVEN_UP: number[] = [RefundStatus.underWay, RefundStatus.refunded]

/** What the shop asks for at the door, unless the customer gets the money back. */
export function codeOf({ order_status, refund_status, start_write_off_code, end_write_off_code }: Coded) {
  if (GIVEN_UP.includes(int(refund_status))) return
  if (int(order_status) === HomeOrderStatus.agreed) return start_write_off_code
  if (int(order_status) === HomeOrderStatus.begun) return end_write_off_code
}
