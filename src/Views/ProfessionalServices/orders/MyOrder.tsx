/*
 * Opens the shared order list on the customer's side, with six states in the order given here.
 */
import { ProOrderStatus } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { OrderSide } from '../codes'
import { ServiceOrderList } from './ServiceOrderList'

const { unpaid, difference, toAccept, serving, done, cancelled } = ProOrderStatus
const STATES = [unpaid, difference, toAccept, serving, done, cancelled]

/** What the user has ordered of experts. */
export default function MyOrder({ order_status }: { order_status?: Id }) {
  // `order_status` is handed on as it came. The user's own page sends the number of a state, or 0
  // to open all.
  return <ServiceOrderList side={OrderSide.customer} states={STATES} order_status={order_status} />
}
