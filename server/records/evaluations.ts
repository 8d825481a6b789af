import { photo } from '../pictures/photo'
import { byId, region, timeOf, timeText, type Fact } from '../region'
import { authorRecord } from './people'

/** The town's own reviews name their `photos`, those written in the app bring `uploads`. */
export type Review = Fact<'goodsReviews'> & { uploads?: string[] }

/** 1 good, 2 medium, 3 bad. */
export const evaluateTypeOf = (stars: number) => (stars > 3 ? 1 : stars === 3 ? 2 : 3)

/** Whether it is one of this type, or any will do. */
export const isOfType = ({ stars }: Pick<Review, 'stars'>, evaluate_type: string) =>
  !Number(evaluate_type) || evaluateTypeOf(stars) === Number(evaluate_type)

/** Of goods or of a home service. */
export const evaluationOf = (review: Omit<Review, 'goods_id'>, goods_name: string) => ({
  ...authorRecord(review.person_id),
  evaluate_id: review.id,
  evaluate_time: timeText(timeOf(review.at)).slice(0, 16),
  goods_name,
  goods_score: review.stars,
  evaluate_content: review.text,
  evaluate_pic: review.uploads ?? review.photos?.map((name) => photo(name, review.id)),
  is_reply: review.answer ? 1 : 2,
  reply_content: review.answer ?? '',
})

export const evaluationRecord = (review: Review) => evaluationOf(review, byId(region.goods, review.goods_id).name)
