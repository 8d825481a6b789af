import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { needsText } from '@/components/forms/ReasonChoice'
import { CancelForm } from '@/components/orders/CancelForm'
import type { Id } from '@/utils/values'

interface Params {
  order_id: Id
  /** The `Side` that cancels. Where needs are cancelled it is left out. */
  userStatus?: Id
  /** "need" for one that its customer cancels. */
  type?: string
}

export default function ReachHomeCancelOrder({ order_id, userStatus, type }: Params) {
  return (
    <CancelForm
      order_id={order_id}
      loadReasons={() => FamilyOrderApi.userCancelOrderReason({ type: userStatus })}
      placeholder="请填写原因："
      cancel={({ chosen, text }) => {
        const reason = needsText(chosen) && text ? text : (chosen?.reason ?? '')
        return type === 'need'
          ? FamilyOrderApi.cancelOrder({ order_id, reason })
          : FamilyOrderApi.userCancelOrder({ order_id, cancel_reason: reason, cancel_type: userStatus })
      }}
    />
  )
}
