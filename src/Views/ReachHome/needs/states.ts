import { quietly } from '../../../api/client/ApiClient'
import { FamilyClassifyApi } from '../../../api/FamilyClassifyApi'
import { isDue, type Due } from '../../../components/payment/paidOrders'
import { ModuleType } from '../../../utils/numberings'
import { int, type Id } from '../../../utils/values'
import { OrderStatus } from '../codes'
import type { ButtonName } from './buttons'
import type { Need, NeedOrder } from './NeedOrder'

/** A need is paid for twice: its bounty when it is posted, and what the chosen shop asks for on top. */
type Part = 'bounty' | 'offer'

const UNPAID = { bounty: OrderStatus.unpaid, offer: OrderStatus.offered }

/** For `payOrder`: what is due, and how to tell that it has been paid. */
export const partOf = (order_id: Id, part: Part): Due & { askPaid(): Promise<boolean | undefined> } => ({
  ...{ line: ModuleType.homeServices, order_id, part },
  async askPaid() {
    const answer = await quietly(() => FamilyClassifyApi.getOrderInfo<NeedOrder>({ order_id }))
    if (answer?.code !== 200) return undefined
    const status = int(answer.data.order_status)
    return status === OrderStatus.cancelled ? undefined : status !== UNPAID[part]
  },
})

interface State {
  /** In place of the server's. */
  title?: string
  /** Its price is still what the customer offers. */
  isOffer?: boolean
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
  [OrderStatus.offered]: { title: '待服务', isOffer: true, buttons: [] },
}

/** What the customer reads of their need and can do with it. */
export function viewOf({ id, order_status }: Partial<NeedOrder>) {
  const status = int(order_status)
  const owes = (part: Part) => id !== undefined && isDue(partOf(id, part), status, UNPAID[part])
  const [owesBounty, canChoose] = [owes('bounty'), owes('offer')]
  const state = (!owesBounty && !canChoose && PAID[status]) || STATES[status] || { buttons: [] }
  return { ...state, canChoose }
}

/** What the shop asks for at the door. */
export function codeOf({ order_status, start_write_off_code, end_write_off_code }: Partial<Need>) {
  if (int(order_status) === OrderStatus.agreed) return start_write_off_code
  if (int(order_status) === OrderStatus.begun) return end_write_off_code
}
