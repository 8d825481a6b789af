/*
 * Shows a goods' reviews by adding its `goods_id` to each request that `ReviewList` makes through
 * `load`.
 */
import { GoodsApi } from '@/api/GoodsApi'
import type { Evaluation } from '@/components/orders/EvaluationItem'
import { ReviewList } from '@/components/orders/ReviewList'
import type { Id } from '@/utils/values'

export default function GoodsEvaluate({ goods_id }: { goods_id: Id }) {
  return <ReviewList load={(asked) => GoodsApi.goodsEvaluateList<Evaluation[]>({ ...asked, goods_id })} />
}
