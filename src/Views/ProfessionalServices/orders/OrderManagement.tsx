import { ProOrderStatus } from '@/utils/numberings'
import { OrderSide } from '../codes'
import { ServiceOrderList } from './ServiceOrderList'

const { toAccept, serving, done, cancelled } = ProOrderStatus
const STATES = [toAccept, serving, done, cancelled]

/** What was ordered of the user, who is an expert. */
export default function OrderManagement() {
  return <ServiceOrderList side={OrderSide.provider} states={STATES} />
}
