// What buyers say of a shop's goods or home services, as the shop reads and answers it.
import { FamilyShopManageApi as Services } from '@/api/FamilyShopManageApi'
import { ShopManageApi as Goods } from '@/api/ShopManageApi'
import { needed, pageOf, Refusal, said, serveUser } from '../answers'
import { evaluationOf, isOfType } from '../records/evaluations'
import { newestFirst } from '../records/lists'
import { lines, workplaceOf } from '../records/offers'
import { worksAt } from '../records/shops'
import { byId } from '../region'

/**
 * The loop registers the same two handlers for goods and for home services, and a pair supplies
 * what differs: the line with its records, and the operations. The list is narrowed to the shop
 * where the user works. A reply finds its review by id, checks that the user belongs to that shop,
 * and writes the answer onto the review itself.
 */
const pairs = [
  { line: lines.goods, list: Goods.getShopEvaluateList, reply: Goods.addShopEvaluateReply },
  { line: lines.services, list: Services.getShopEvaluateList, reply: Services.addShopEvaluateReply },
]

for (const { line, list, reply } of pairs) {
  // This is a function, so each request sees the present reviews. The id and time are lifted to
  // the top of the row for byId and newestFirst.
  const reviews = () =>
    line
      .offers()
      .flatMap((offer) => line.reviewsOf(offer).map((review) => ({ id: review.id, at: review.at, review, offer })))

  serveUser(list, ({ page, limit, evaluate_type, ...about }, user) => {
    const shop = workplaceOf(line, user)
    // The field that names the offer differs by line; without it the whole shop's reviews stay.
    const id = about[line.fields.id]
    const rows = reviews()
      .filter(({ offer }) => offer.shop_id === shop.id && (!id || String(offer.id) === id))
      .filter(({ review }) => isOfType(review, evaluate_type))
    return pageOf(
      newestFirst(rows).map(({ review, offer }) => evaluationOf(review, offer.name)),
      page,
      limit,
    ).asData
  })

  // Home services name the evaluation `order_id`.
  serveUser(reply, ({ reply_content, ...about }, user) => {
    const { review, offer } = byId(reviews(), about.evaluate_id ?? about.order_id)
    if (!worksAt(user, byId(line.shops(), offer.shop_id))) throw new Refusal(2000, '只有本店人员才能回复')
    if (review.answer) throw new Refusal(2000, '该评价已经回复过了')
    // If needed throws, nothing is assigned, and the review can still be answered later.
    review.answer = needed(reply_content, '请输入回复内容')
    return said('回复成功')
  })
}
