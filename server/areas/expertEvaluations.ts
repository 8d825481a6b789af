// What customers say of the experts, and what these answer.
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { needed, pageOf, Refusal, said, serve, serveUser } from '../answers'
import { isNeed, mustBe, ownProOrder, proOrders, tell } from '../state/proOrders'
import { orderedRecord } from '../records/proOrderRecord'
import { evaluationOf, evaluationsAbout, proEvaluationRecord, proEvaluations } from '../records/proEvaluations'
import { proServices } from '../records/proServices'
import { atNow, byId, idsAfter } from '../region'

// Looks in `proServices()` and not in the listed ones, so the question does not hang on the
// service being on offer.
serve(ProfessionalServicesApi.getEvaluateList, ({ service_id, page, limit }) =>
  pageOf(evaluationsAbout(byId(proServices(), service_id)).map(proEvaluationRecord), page, limit),
)

serveUser(
  ProfessionalServicesApi.addEvaluate,
  ({ order_id, evaluate_content = '', evaluate_pic, service_score }, user) => {
    // Only the customer of the order may evaluate it, and only once it is done. Each refusal comes
    // before anything is stored.
    const order = ownProOrder(user, order_id, 'customer')
    mustBe(order, 'done')
    if (isNeed(order)) throw new Refusal(2000, '该订单不支持评价')
    if (evaluationOf(order)) throw new Refusal(2000, '您已评价过该订单')
    // Gives the number found and not the text sent: '5' becomes 5, while 0, 6 or 4.5 match nothing
    // and are refused.
    const stars = needed(
      [1, 2, 3, 4, 5].find((count) => count === Number(service_score)),
      '请为服务打分',
    )
    // The stored `order_id` ties the evaluation to its order. The check above finds it by that and
    // refuses a second one.
    proEvaluations().push({
      id: idsAfter(proEvaluations())(),
      order_id: order.id,
      service: order.service,
      person_id: user.id,
      at: atNow(),
      stars,
      text: evaluate_content,
      pictures: evaluate_pic ? evaluate_pic.split(',') : [],
      answer: '',
    })
    tell(order, 'provider', '客户评价了您的服务')
    return said('评价成功')
  },
)

serveUser(ProfessionalServicesApi.getEvaluateDetailInfo, ({ order_id }, user) => {
  const order = ownProOrder(user, order_id)
  // Where both records have a field of the same name, the evaluation's wins, as it is spread last.
  return { ...orderedRecord(order), ...proEvaluationRecord(needed(evaluationOf(order), '该订单还没有评价')) }
})

serveUser(ProfessionalServicesApi.replyEvaluate, ({ evaluate_id, reply_content }, user) => {
  // Narrowed to the user's own services first, so nobody can answer for another expert.
  const evaluation = byId(
    proEvaluations().filter(({ service }) => service.person_id === user.id),
    evaluate_id,
  )
  if (evaluation.answer) throw new Refusal(2000, '您已回复过该评价')
  // A blank reply throws before the assignment, so the evaluation stays open for an answer.
  evaluation.answer = needed(reply_content, '请填写回复内容')
  // The reply is already kept here. Without an order there is just nobody to tell.
  const order = proOrders().find(({ id }) => id === evaluation.order_id)
  if (order) tell(order, 'customer', '商家回复了您的评价')
  return said('回复成功')
})
