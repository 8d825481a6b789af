import { post, postOnce } from '@/api/client/operation'

/** Not part of the platform: orders of any id, for the gallery to pay. */
export const SampleOrderApi = {
  toPay: postOnce<'order_id' | 'pay_type'>('sample/toPay'),
  orderInfo: post<'order_id'>('sample/orderInfo'),
}
