// What customers say of what was done at their homes.
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { Refusal, said, serveUser } from '../answers'
import { homeOrdersOf, ownNeed, ownServiceOrder } from '../state/homeOrderBook'
import { mustBe, type HomeOrder } from '../state/homeOrders'
import { evaluateTypeOf, evaluationOf } from '../records/evaluations'
import { homeOrderRow } from '../records/homeOrders'
import { allHomeServices } from '../records/services'
import { atNow, byId, idsAfter, region } from '../region'

const newReviewId = idsAfter(region.services.flatMap(({ reviews = [] }) => reviews))

function starsFor(order: HomeOrder, score?: string) {
  mustBe(order, 'done')
  if (order.review || order.stars) throw new Refusal(2000, '该订单已评价')
  const stars = Number(score)
  if (![1, 2, 3, 4, 5].includes(stars)) throw new Refusal(2000, '请为服务打分')
  return stars
}

serveUser(FamilyOrderApi.getEvaluateGoodsInfo, ({ order_id }, user) => {
  const order = ownServiceOrder(user, order_id)
  const { service, goods_spec_id } = order.bought
  return { ...homeOrderRow(order), service_id: service.id, goods_spec: goods_spec_id ? 2 : 1, goods_spec_id }
})
serveUser(FamilyOrderApi.getEvaluateNeedInfo, ({ order_id }, user) => homeOrderRow(ownNeed(user, order_id)))

serveUser(FamilyOrderApi.addEvaluateGoods, (fields, user) => {
  const order = ownServiceOrder(user, fields.order_id)
  const stars = starsFor(order, fields.goods_score)
  const review = {
    id: newReviewId(),
    person_id: user.id,
    at: atNow(),
    stars,
    text: fields.evaluate_content ?? '',
    uploads: (fields.evaluate_pic ?? '').split(',').filter(Boolean),
  }
  order.review = review
  const service = allHomeServices().find(({ id }) => id === order.bought.service.id)
  if (service) service.reviews = [...(service.reviews ?? []), review]
  return said('评价成功')
})

serveUser(FamilyOrderApi.addNeedEvaluate, ({ order_id, evaluate_score }, user) => {
  const order = ownNeed(user, order_id)
  order.stars = starsFor(order, evaluate_score)
  return said('评价成功')
})

serveUser(FamilyOrderApi.getEvaluateDetailInfo, ({ order_id }, user) => {
  const order = byId(homeOrdersOf(user), order_id)
  if (!order.review) throw new Refusal(2000, '该订单还没有评价')
  const row = homeOrderRow(order)
  return { ...row, ...evaluationOf(order.review, row.service_name), evaluate_type: evaluateTypeOf(order.review.stars) }
})
