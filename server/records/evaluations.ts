import { photo } from '../pictures/photo'
import { byId, region, timeOf, timeText, type Fact } from '../region'
import { authorRecord } from './people'

export const evaluationRecord = (review: Fact<'goodsReviews'>) => ({
  ...authorRecord(review.person_id),
  evaluate_id: review.id,
  evaluate_time: timeText(timeOf(review.at)).slice(0, 16),
  goods_name: byId(region.goods, review.goods_id).name,
  goods_score: review.stars,
  evaluate_content: review.text,
  evaluate_pic: review.photos?.map((name) => photo(name, review.id)),
  is_reply: review.answer ? 1 : 2,
  reply_content: review.answer ?? '',
})
