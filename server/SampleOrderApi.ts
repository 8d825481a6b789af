import { post, postOnce } from '../src/api/client/operation'

/** Not part of the platform: orders of any id, for the gallery to pay. */
export const SampleOrderApi = {
  toPay: postOnce('sample/toPay', 'order_id', 'pay_type'),
  orderInfo: post('sample/orderInfo', 'order_id'),
}
