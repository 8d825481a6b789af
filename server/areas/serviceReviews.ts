// What customers say of a home service.
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { pageOf, serve } from '../answers'
import { evaluationOf, isOfType } from '../records/evaluations'
import { newestFirst } from '../records/lists'
import { homeServices } from '../records/services'
import { byId } from '../region'

// Answers one page of a service's reviews, narrowed to the type asked for and with the newest
// first.
serve(FamilyShopApi.getGoodsEvaluateList, ({ page, limit, service_id, evaluate_type }) => {
  // A service without a reviews field gets an empty list, so the filter below still works.
  const { reviews = [], name } = byId(homeServices(), service_id)
  const rows = newestFirst(reviews.filter((review) => isOfType(review, evaluate_type)))
  return pageOf(
    rows.map((review) => evaluationOf(review, name)),
    page,
    limit,
  )
})
