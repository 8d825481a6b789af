/*
 * Draws one customer's review of a service by passing it to the shared review item, tagged with
 * the service's level names. A missing or empty level name is left out and leaves no stray space
 * in the tag.
 */
import { ReviewItem, type ReviewRecord } from '@/components/orders/ReviewItem'
import type { Id } from '@/utils/values'

export interface ServiceEvaluation extends ReviewRecord {
  evaluate_id: Id
  level_one_name?: string
  level_two_name?: string
}

/** The kind of service that a customer has bought. */
export const levelsOf = (names: { level_one_name?: string; level_two_name?: string }) =>
  [names.level_one_name, names.level_two_name].filter(Boolean).join(' ')

export const EvaluationItem = ({ content }: { content: ServiceEvaluation }) => (
  <ReviewItem groupInfo={content} tag={`类型：${levelsOf(content)}`} seller="商家" />
)
