/*
 * Shows the reviews of one home service by giving ReviewList a loader that adds the service id to
 * whatever it asks for.
 */
import { FamilyShopApi } from '@/api/FamilyShopApi'
import type { Evaluation } from '@/components/orders/EvaluationItem'
import { ReviewList } from '@/components/orders/ReviewList'
import type { Id } from '@/utils/values'

export default function ReachGoodEvaluate({ service_id }: { service_id: Id }) {
  return <ReviewList load={(asked) => FamilyShopApi.getGoodsEvaluateList<Evaluation[]>({ ...asked, service_id })} />
}
