import { photo } from '../pictures/photo'
import { byId, region, timeOf, timeText, type Fact } from '../region'
import { authorRecord } from './people'

/** The town's own reviews name their `photos`, those written in the app bring `uploads`. */
export type Review = Fact<'goodsReviews'> & { uploads?: string[] }

/** 1 good, 2 medium, 3 bad. */
export const evaluateTypeOf = (stars: number) => (stars > 3 ? 1 : stars === 3 ? 2 : 3)

export const evaluationRecord = (review: Review) => ({
  ...authorRecord(review.person_id),
  evaluate_id: review.id,
  evaluate_time: timeText(timeOf(review.at)).slice(0, 16),
  goods_name: byId(region.goods, review.goods_id).name,
  goods_score: review.stars,
  evaluate_content: review.text,
  evaluate_pic: review.uploads ?? review.photos?.map((name) => photo(name, review.id)),
  is_reply: review.answer ? 1 : 2,
  reply_content: review.answer ?? '',
})
