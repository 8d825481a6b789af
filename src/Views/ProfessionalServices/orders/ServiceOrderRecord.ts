import type { Id } from '@/utils/values'
import type { OrderedService } from './ServiceOrderSummary'

/** An order, as its customer and its expert get it. */
export interface ServiceOrderRecord extends OrderedService {
  id: Id
  order_sn?: string
  /** A `ProOrderStatus`. */
  order_status?: Id
  /** A `ProServiceType`. */
  order_type?: Id
  /** An `AdvisoryType`. */
  advisory_type?: Id
  /** The seconds for which it is still served, and for which its two sides can still talk by phone. */
  surplus_time?: Id
  surplus_conversation_time?: Id
  evaluate_status?: Id
  /** What the expert asks for on top; 1 while that waits for the customer. */
  difference_price?: Id
  difference_price_pay_status?: Id
  /** The customer. */
  user_name?: string
  user_pic?: string
  time_list?: { name?: string; time_info?: string }[]
  /** A `NeedType`. */
  need_type?: Id
  shop_name?: string
  need_user_name?: string
  need_user_phone?: Id
  need_desc?: string
  need_pic?: string[]
}
