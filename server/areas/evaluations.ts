// What a buyer says of a completed order. It shows among the reviews of the goods.
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import { ordersOf, ordersOpenTo } from '../state/orderBook'
import { isIn, keptLines, sellerOf, type OrderLine } from '../state/orders'
import { evaluateTypeOf, evaluationRecord } from '../records/evaluations'
import { lineRecord } from '../records/orders'
import { atNow, byId, idsAfter, region } from '../region'

/**
 * Numbers arrive as text, so they are converted before they are compared.
 */
interface Verdict {
  goods_id: string
  goods_score: string
  evaluate_content?: string
  evaluate_pic?: string[]
}

const newReviewId = idsAfter(region.goodsReviews)

/** A suit is judged goods by goods. */
const goodsAmong = (lines: OrderLine[]) => lines.flatMap((line) => (line.members.length ? line.members : line))

// Lists the goods in the order in which addEvaluateGoods expects the verdicts, as both build it
// with goodsAmong and keptLines. Change one and the other must follow.
serveUser(
  GoodsOrderApi.getEvaluateGoodsInfo,
  ({ order_id }, user) => new TopLevel({ list: goodsAmong(keptLines(byId(ordersOf(user), order_id))).map(lineRecord) }),
)

serveUser(GoodsOrderApi.addEvaluateGoods, ({ order_id, evaluate_info }, user) => {
  const order = byId(ordersOf(user), order_id)
  if (!isIn(order, 'done')) throw new Refusal(2000, '订单完成后才能评价')
  if (order.reviews) throw new Refusal(2000, '该订单已评价')
  const verdicts = Object.values<Verdict>((evaluate_info as unknown as Verdict[] | undefined) ?? [])
  // The reviews are assigned only once all goods have passed. If one verdict is refused, the order
  // stays without reviews and can be judged again.
  order.reviews = goodsAmong(keptLines(order)).map(({ ware, order_goods_id }, place) => {
    // Verdicts are matched by their place, since the same goods may stand in two lines. The
    // goods_id then confirms that the places agree.
    const verdict = verdicts.at(place)
    const stars = Number(verdict?.goods_score)
    // A missing verdict gives NaN and fails here too. Stars are whole numbers from 1 to 5, so
    // "4.5" is refused.
    if (Number(verdict?.goods_id) !== ware.id || ![1, 2, 3, 4, 5].includes(stars))
      throw new Refusal(2000, '请为每件商品打分')
    const said = { stars, text: verdict?.evaluate_content ?? '', uploads: verdict?.evaluate_pic }
    return { ...said, id: newReviewId(), order_goods_id, goods_id: ware.id, person_id: user.id, at: atNow() }
  })
  // The order and the region share the same review objects, so a change to one shows in both
  // places.
  region.goodsReviews.push(...order.reviews)
  return new TopLevel({ msg: '评价成功' })
})

serveUser(GoodsOrderApi.getEvaluateDetailInfo, ({ order_id }, user) => {
  const { reviews, lines } = byId(ordersOpenTo(user), order_id)
  if (!reviews) throw new Refusal(2000, '该订单还没有评价')
  // Built from all lines, though reviews exist just for the kept ones. That does no harm, as goods
  // are picked by the order_goods_id of a review.
  const goods = goodsAmong(lines).map((line) => ({ id: line.order_goods_id, ...lineRecord(line) }))
  // The reviews of an order are written together by one person, so the first can speak for all.
  const { user_name, user_pic, evaluate_time } = evaluationRecord(reviews[0])
  return {
    user_name,
    user_pic,
    evaluate_time,
    shop_name: sellerOf(lines[0]).name,
    goods_evaluate_list: reviews.map((review) => ({
      ...byId(goods, review.order_goods_id),
      ...evaluationRecord(review),
      evaluate_type: evaluateTypeOf(review.stars),
    })),
  }
})
