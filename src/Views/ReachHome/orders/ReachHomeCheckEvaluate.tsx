/*
 * Shows the judgement already given on an order, together with the service it is about.
 */
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { OrderReview, type Judgement } from '@/components/orders/OrderReview'
import { useLoad } from '@/hooks/useLoad'
import type { Id } from '@/utils/values'
import { ServiceOrderGoodsRow, type OrderedService } from '../components/ServiceOrderGoodsRow'

interface Evaluated extends Judgement, OrderedService {
  shop_name?: string
}

export default function ReachHomeCheckEvaluate({ order_id }: { order_id: Id }) {
  // One answer holds both judgement and service, so `data` is passed twice: as the review and as
  // its only piece of goods.
  const { data, ...review } = useLoad(() => FamilyOrderApi.getEvaluateDetailInfo<Evaluated>({ order_id }), [order_id])
  return (
    <OrderReview
      {...review}
      review={data}
      goods={[data]}
      draw={(service) => <ServiceOrderGoodsRow serviceInfo={service} />}
    />
  )
}
