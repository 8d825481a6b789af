/*
 * Cancels a goods order for either of its sides, by giving `CancelForm` the reasons to offer and
 * the request to send. One `userStatus` goes into both calls, so the reasons offered belong to the
 * side that cancels.
 */
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { needsText } from '@/components/forms/ReasonChoice'
import { CancelForm } from '@/components/orders/CancelForm'
import type { Id } from '@/utils/values'
import { Side } from './GoodsOrderRecord'

interface Params {
  order_id: Id
  /** The `Side` that cancels. */
  userStatus?: Id
}

/**
 * Typed text is sent where the chosen reason needs it; otherwise the reason's own wording goes, or
 * an empty string when nothing is chosen.
 */
export default function LocalECommerceCancelOrder({ order_id, userStatus = Side.buyer }: Params) {
  return (
    <CancelForm
      order_id={order_id}
      loadReasons={() => GoodsOrderApi.userCancelOrderReason({ type: userStatus })}
      placeholder="请输入取消订单原因"
      cancel={({ chosen, text }) =>
        GoodsOrderApi.userCancelOrder({
          order_id,
          cancel_reason: needsText(chosen) ? text : (chosen?.reason ?? ''),
          cancel_type: userStatus,
        })
      }
    />
  )
}
