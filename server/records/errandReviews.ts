interface ErrandReview {
  /** From 1 to 5, by their names on the wire. */
  scores: Record<string, number>
  text: string
  labels: string[]
}

/** What each side of an errand says of the other. */
interface Reviews {
  byPublisher?: ErrandReview
  byCourier?: ErrandReview
}

export const reviewLabels = ['准时送达', '轻拿轻放', '态度友好', '沟通及时', '穿戴整洁', '帮忙送上楼'].map(
  (label_name, i) => ({ id: i + 1, label_name }),
)

const reviews = new Map<number, Reviews>()

export function errandReviews(order_id: number) {
  if (!reviews.has(order_id)) reviews.set(order_id, {})
  return reviews.get(order_id)!
}
