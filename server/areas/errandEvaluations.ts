// What publisher and courier say of each other once an errand is delivered.
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import type { Operation } from '@/api/client/operation'
import { needed, Refusal, serve, serveUser, TopLevel } from '../answers'
import { errandsCarriedBy, errandsOf, type ErrandOrder } from '../state/errandBook'
import { mustBe } from '../state/errandSteps'
import { errandReviews, reviewLabels } from '../records/errandReviews'
import { byId } from '../region'
import type { User } from '../region/users'

serve(DeliverOrderApi.getLabelList, () => new TopLevel({ list: reviewLabels }))

/**
 * What differs between the two sides: the slot a review is kept in, the errands a user may judge,
 * the names of the scores and the two operations.
 */
interface Side {
  by: 'byPublisher' | 'byCourier'
  ordersOf(user: User): ErrandOrder[]
  scores: string[]
  add: Operation<'order_id' | 'evaluate_content' | 'label_ids'>
  info: Operation<'order_id'>
}

function serveSide({ by, ordersOf, scores, add, info }: Side) {
  // The scores arrive under names that differ by side, so they are collected in given. Text and
  // labels may be missing and then count as empty.
  serveUser(add, ({ order_id, evaluate_content = '', label_ids = '', ...given }: Record<string, string>, user) => {
    // Searching only the user's own errands is also the check of permission: somebody else's id is
    // simply not found.
    const order = byId(ordersOf(user), order_id)
    mustBe(order, 'delivered')
    const reviews = errandReviews(order.id)
    if (reviews[by]) throw new Refusal(2000, '您已评价过该订单')
    // A score that wasn't sent becomes NaN, which isn't in the list below, so a missing star is
    // refused just like 0, 6 or 4.5.
    const stars = scores.map((name) => Number(given[name]))
    if (!stars.every((count) => [1, 2, 3, 4, 5].includes(count))) throw new Refusal(2000, '请为每一项打分')
    // Ids that match no label are dropped. The names are kept in the order of reviewLabels,
    // whatever order they were ticked in.
    const ticked = label_ids.split(',').map(Number)
    reviews[by] = {
      scores: Object.fromEntries(scores.map((name, i) => [name, stars[i]])),
      text: evaluate_content,
      labels: reviewLabels.filter(({ id }) => ticked.includes(id)).map(({ label_name }) => label_name),
    }
    return new TopLevel({ msg: '评价成功' })
  })

  serveUser(info, ({ order_id }, user) => {
    // Reads the same slot that add writes, so a user gets back their own judgement, not the one
    // about them.
    const review = errandReviews(byId(ordersOf(user), order_id).id)[by]
    const { scores: given, text, labels } = needed(review, '您还没有评价该订单')
    return { ...given, evaluate_content: text, label_name: labels }
  })
}

serveSide({
  by: 'byPublisher',
  ordersOf: errandsOf,
  scores: ['service_score', 'integrity_score', 'speed_score'],
  add: DeliverOrderApi.addCargoManEvaluate,
  info: DeliverOrderApi.getUserEvaluateInfo,
})

serveSide({
  by: 'byCourier',
  ordersOf: errandsCarriedBy,
  scores: ['user_score'],
  add: DeliverOrderApi.addUserEvaluate,
  info: DeliverOrderApi.getCargoManEvaluateInfo,
})
