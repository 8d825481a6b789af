import type { Operation } from '@/api/client/operation'
import { useAction } from '@/hooks/useAction'
import { useDoublePress } from '@/hooks/useDoublePress'
import { toast } from '@/platform/overlays'
import { int, type Id } from '@/utils/values'
import type { Due } from '../payment/paidOrders'
import { wasFree } from '../payment/payBy'
import { useOrderPayment } from '../payment/useOrderPayment'
import type { CouponRecord } from './CouponRecord'

/** A coupon box's `is_fee`. */
export const BoxFee = { sold: 1, free: 2 } as const

/** Coupons and vouchers that are offered as a whole. */
export interface CouponBoxRecord {
  coupon_box_id?: Id
  box_name?: string
  box_desc?: string
  coupon_num?: Id
  cash_coupon_num?: Id
  /** Its worth, as the list gives it. */
  count_price?: Id
  /** Its worth, as the detail gives it. */
  coupon_count_price?: Id
  /** A `BoxFee`. */
  is_fee?: Id
  box_price?: Id
  box_coupon_list?: CouponRecord[]
}

/** Gives what takes a free box, or buys one that has a price. Who has paid reads the `thanks`, or else the server's text. */
export function useTakeBox(
  line: Due['line'],
  send: Operation<'pay_type' | 'coupon_box_id'>,
  { thanks = '', alipay }: { thanks?: string; alipay?: boolean },
) {
  const act = useAction()
  const payOrder = useOrderPayment()
  const isDouble = useDoublePress()

  return function take({ coupon_box_id, is_fee, box_price }: CouponBoxRecord) {
    if (isDouble()) return // its end would be told that the box has been taken already
    const ask = (pay_type?: number) => send({ pay_type, coupon_box_id })
    if (int(is_fee) === BoxFee.free || parseFloat(String(box_price)) === 0) return act(ask, ({ msg }) => toast(msg))

    act(async () => {
      let words = thanks
      const order = async (pay_type: number) => {
        const answer = await ask(pay_type)
        if (!thanks || wasFree(answer)) words = answer.msg
        return answer
      }
      const due = { line, order_id: coupon_box_id, part: 'box', canRepeat: true }
      if ((await payOrder({ ...due, amount: box_price, order, alipay })) !== 'paid') return
      toast(words)
    })
  }
}
